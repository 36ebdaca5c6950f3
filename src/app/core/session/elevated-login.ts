import { DOCUMENT, inject, Injectable, Injector } from '@angular/core';
import { authCallback, type PermissionsHandled } from '../common/app/auth-callback';
import { BrxToastService } from '../feedback/brx-toast-service';
import { AlertController } from '../feedback/overlay-controllers';
import { InAppBrowser } from '../navigation/in-app-browser';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { logAuthentication } from './authentication-log';
import { BxAuthService } from './bx-auth-service';
import type { OAuthScope } from './oauth-scope';
import { randomUnreservedText } from './pkce';

/** A second login, in a window of its own, before a sensitive action. */
@Injectable({ providedIn: 'root' })
export class ElevatedLogin {
  private readonly alertCtrl = inject(AlertController);
  private readonly brxPlatformService = inject(BrxPlatformService);
  private readonly bxAuthService = inject(BxAuthService);
  private readonly injector = inject(Injector);
  private readonly toastService = inject(BrxToastService);
  private readonly translateService = inject(AppTranslateService);
  private readonly window = inject(DOCUMENT).defaultView;

  async open(scopes: readonly OAuthScope[], action: string, language: string): Promise<boolean> {
    // Other tabs may wait for a login, too: each goes by a state of its own.
    const state = `${action}.${randomUnreservedText(16)}`;
    const address = this.bxAuthService.getElevatedScopeLoginUrl(scopes, state, language);
    logAuthentication('Elevated permissions requested');
    if (this.brxPlatformService.isNative() || this.brxPlatformService.isRavola()) {
      await this.injector.get(InAppBrowser).open({ url: await address, windowName: '_popup' });
      return this.waitWithAlert(this.bxAuthService.getElevatedScopeResult(state));
    }

    // Browsers only let a window open right after a press, so its address follows.
    const popup = this.openPopup() ?? (await this.askForPopup());
    if (!popup) return this.tellFailure();
    popup.location.href = await address;
    const channel = new BroadcastChannel(authCallback);
    try {
      return await this.waitWithAlert(this.getResultOfPopup(channel, state));
    } finally {
      channel.close();
      popup.close();
    }
  }

  private openPopup(): Window | null | undefined {
    return this.window?.open('', 'elevatedAuthenticationPopup', 'popup,width=400,height=600');
  }

  /** The browser has blocked the window: answers took too long after the press, or it blocks all. A new press helps. */
  private async askForPopup(): Promise<Window | null | undefined> {
    const translate = (key: string) => this.translateService.translate(key);
    let popup: Window | null | undefined;
    const alert = await this.alertCtrl.create({
      header: translate('authentication.elevated.ongoing.title'),
      message: translate('authentication.elevated.blocked'),
      cssClass: 'brellix-alert',
      buttons: [
        { text: translate('tk.cancel'), cssClass: 'alert-button-outline' },
        { text: translate('login.login'), handler: () => void (popup = this.openPopup()) },
      ],
      backdropDismiss: false,
    });
    await alert.present();
    await alert.onDidDismiss();
    return popup;
  }

  /** The popup's own side: the provider has sent it back to the app with a code. */
  handOverCode(code: string, state: string): void {
    const answer: PermissionsHandled = { code, state };
    new BroadcastChannel(authCallback).postMessage(answer);
    this.window?.close();
  }

  private async getResultOfPopup(channel: BroadcastChannel, state: string): Promise<boolean> {
    const code = await new Promise<string>((hear) => {
      channel.onmessage = ({ data }: MessageEvent<PermissionsHandled>) => data.state === state && hear(data.code);
    });
    return this.bxAuthService.setElevatedCode(code);
  }

  private async waitWithAlert(result: Promise<boolean>): Promise<boolean> {
    let cancel = () => {};
    const cancelled = new Promise<never>((_, fail) => (cancel = () => fail(new Error('Cancelled'))));
    const decision = Promise.race([result, cancelled]);
    // It can fail before the alert is on screen.
    decision.catch(() => undefined);
    const alert = await this.alertCtrl.create({
      header: this.translateService.translate('authentication.elevated.ongoing.title'),
      message: `<ion-spinner></ion-spinner><p>${this.translateService.translate('authentication.elevated.ongoing.msg')}</p>`,
      cssClass: 'brellix-alert',
      buttons: [{ text: this.translateService.translate('tk.cancel'), handler: () => cancel() }],
      backdropDismiss: false,
    });
    await alert.present();
    try {
      if (!(await decision.catch(() => false))) return await this.tellFailure();
      logAuthentication('Elevated permissions granted');
      return true;
    } finally {
      await alert.dismiss();
    }
  }

  private async tellFailure(): Promise<false> {
    this.bxAuthService.clearElevatedAccessToken();
    await this.toastService.showToast(this.translateService.translate('authentication.elevated.failed'), 'error');
    return false;
  }
}
