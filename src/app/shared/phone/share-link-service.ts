import { inject, Injectable } from '@angular/core';
import { escapeMarkup } from '#core/errors/escape-markup';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { ClipboardService } from './clipboard-service';
import { type SharedMessage, SocialSharingService } from './social-sharing-service';

export interface LinkToShare {
  readonly url: string;
  /** What a phone hands to another app. */
  readonly message: SharedMessage;
  /** What a browser says above the link, as markup. */
  readonly intro: string;
  readonly header?: string;
}

/** Sends a link by an app of the phone. A browser shows it, to be copied. */
@Injectable({ providedIn: 'root' })
export class ShareLinkService {
  private readonly alertService = inject(BrxAlertService);
  private readonly clipboardService = inject(ClipboardService);
  private readonly platformService = inject(BrxPlatformService);
  private readonly sharingService = inject(SocialSharingService);
  private readonly texts = inject(AppTranslateService);

  async share({ url, message, intro, header }: LinkToShare): Promise<void> {
    if (this.platformService.isEmbeddedWebView()) return this.sharingService.share(message);
    await this.alertService.alertOk({
      header,
      message: `${intro}<br/><br/><b>Link:</b> ${escapeMarkup(url)}`,
      cssClass: 'alert-enable-copy-text',
      buttons: [
        {
          text: this.texts.translate('general.copy'),
          cssClass: 'alert-button-outline',
          handler: () => void this.clipboardService.writeString(url),
        },
        this.texts.translate('tk.ok'),
      ],
    });
  }

  /** The address in a text, with values in its places that may hold any name. */
  linkFrom(key: string, values: Readonly<Record<string, string | undefined>>): string {
    const written = Object.entries(values).map(([name, value = '']) => [name, escapeInAddress(value)]);
    return this.texts.translate(key, Object.fromEntries(written) as Record<string, string>);
  }
}

/** Letters stay as they are: people read the link. */
export function escapeInAddress(text: string): string {
  return text.trim().replace(/[\s&#%+?=/"<>]/g, encodeURIComponent);
}
