import { inject, Injectable, Injector } from '@angular/core';
import { Share } from '@capacitor/share';
import { AppPlatform } from '#core/common/app/app-platform';
import { escapeMarkup } from '#core/errors/escape-markup';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';
import { writePhoneFile } from '#core/native/phone-files';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { ClipboardService } from './clipboard-service';

export interface SharedMessage {
  readonly title?: string;
  readonly text?: string;
  readonly url?: string;
  /** What Android asks above the apps to choose from. */
  readonly dialogTitle?: string;
}

export interface SharedFile {
  readonly base64Data: string;
  readonly contentType: string;
  readonly filename: string;
  readonly title?: string;
  readonly android?: { readonly chooserTitle?: string };
}

/** Hands a message or a file to another app of the person's choice; in a browser there is a link to copy. */
@Injectable({ providedIn: 'root' })
export class SocialSharingService extends NativePluginService {
  private readonly _ravolaSender = inject(RavolaSenderService);
  private readonly clipboardService = inject(ClipboardService);

  constructor() {
    const { ios, android, web, ravolaMobile, ravolaTouch } = AppPlatform;
    super(inject(Injector), 'SocialSharing', [ios, android, web, ravolaMobile, ravolaTouch]);
  }

  async share(message: SharedMessage): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.alert)) return;
    if (this.brxPlatformService.isNative())
      void this.attempt(() =>
        Share.share({ dialogTitle: this.translate.translate('People.share.chooseAppToShare'), ...message }),
      );
    else if (this.brxPlatformService.isRavolaMobile()) this.shareRavola(message);
    else await this.shareWeb(message);
  }

  async shareWeb({ text = '', url = '' }: SharedMessage): Promise<void> {
    const alert = await this.alertCtrl.create({
      message: escapeMarkup(`${text}\n\n ${url}`),
      cssClass: 'brellix-alert',
      buttons: [{ text: this.translate.translate('general.copy'), handler: () => void this.copyToClipBoard(url) }],
    });
    await alert.present();
  }

  shareRavola({ title = '', text = '', url = '' }: SharedMessage): void {
    this._ravolaSender.share(title, `${text}\n\n${url}`);
  }

  /** Shares any file, not only pictures. */
  async shareWithImage({ base64Data, filename, title, android }: SharedFile): Promise<void> {
    if (!this.brxPlatformService.isNative()) return this.handleError('not supported', PluginErrorLevel.alert);
    await this.attempt(async () => {
      const uri = await writePhoneFile(filename, base64Data);
      await Share.share({ title, files: [uri], dialogTitle: android?.chooserTitle ?? title });
    });
  }

  copyToClipBoard(text: string): Promise<void> {
    return this.clipboardService.writeString(text);
  }
}
