import { DOCUMENT, inject, Injectable, Injector } from '@angular/core';
import { authCallback, permissionsHandled } from '../common/app/auth-callback';
import { StorageKey } from '../common/app/storage-keys';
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
    const url = this.bxAuthService.getElevatedScopeLoginUrl(scopes, state, language);
    logAuthentication('Elevated permissions requested');
    if (this.brxPlatformService.isNative() || this.brxPlatformService.isRavola()) {
      await this.injector.get(InAppBrowser).open({ url, windowName: '_popup' });
      return this.waitWithAlert(this.bxAuthService.getElevatedScopeResult(state));
    }

    const popup = this.window?.open(url, 'elevatedAuthenticationPopup', 'popup,width=400,height=600');
    if (!popup) return false;
    const channel = new BroadcastChannel(authCallback);
    try {
      return await this.waitWithAlert(this.getResultOfPopup(channel, state));
    } finally {
      channel.close();
      popup.close();
    }
  }

  /** The popup's own side: the provider has sent it back to the app with a code. */
  handOverCode(code: string, state: string): void {
    if (this.bxAuthService.isElevatedState(state)) localStorage.setItem(StorageKey.elevationCode, code);
    new BroadcastChannel(authCallback).postMessage(permissionsHandled);
    this.window?.close();
  }

  private async getResultOfPopup(channel: BroadcastChannel, state: string): Promise<boolean> {
    const message = await new Promise((hear) => {
      channel.onmessage = ({ data }) => this.bxAuthService.isElevatedState(state) && hear(data);
    });
    const code = localStorage.getItem(StorageKey.elevationCode);
    if (message !== permissionsHandled || !code) throw new Error('The login brought no code');
    localStorage.removeItem(StorageKey.elevationCode);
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
      const granted = await decision;
      if (granted) logAuthentication('Elevated permissions granted');
      return granted;
    } catch {
      await this.toastService.showToast(this.translateService.translate('authentication.elevated.failed'), 'error');
      return false;
    } finally {
      await alert.dismiss();
    }
  }
}
