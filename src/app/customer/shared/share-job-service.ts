import { inject, Injectable } from '@angular/core';
import { type DateValue, parseApiDate } from '../../core/common/dates';
import { escapeMarkup } from '../../core/errors/escape-markup';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { AppController } from '../../core/pages/app-controller';
import { BrxPlatformService } from '../../core/platform/brx-platform-service';
import { AuthenticationService } from '../../core/session/authentication-service';
import { ClipboardService } from '../../shared/phone/clipboard-service';
import { SocialSharingService } from '../../shared/phone/social-sharing-service';

export interface JobToShare {
  readonly id: number;
  readonly isFreelance: boolean;
  readonly isJobday?: boolean;
  /** The first day. */
  readonly at: DateValue;
}

/** Lets customers tell others of a job. Whoever follows the link finds it among their vacancies. */
@Injectable({ providedIn: 'root' })
export class ShareJobService {
  private readonly alertService = inject(BrxAlertService);
  private readonly app = inject(AppController);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly clipboardService = inject(ClipboardService);
  private readonly platformService = inject(BrxPlatformService);
  private readonly sharingService = inject(SocialSharingService);

  /** Fails when the customer's name can't be read. */
  async shareJob({ id, isFreelance, isJobday, at }: JobToShare): Promise<void> {
    await this.app.getCustomer();
    const { brxApp, customer } = this.app;
    const day = parseApiDate(at);
    const text = this.app.translateService.translate(`jobdetail.shareMessage${isJobday ? '.jobday' : ''}`, {
      company: customer.commercialname,
      date: [day.getDate(), day.getMonth() + 1, day.getFullYear()].join('-'),
    });
    const slug = [isFreelance ? 'vacancy' : 'job', id, this.authenticationService.getUserId()].join('-');
    const url = `${brxApp.getHost()}/${brxApp.getTranslationLanguage()}/appurl/${slug}`;
    if (this.platformService.isEmbeddedWebView()) return this.sharingService.share({ text, url });
    return this.showLink(text, url);
  }

  private async showLink(text: string, url: string): Promise<void> {
    await this.alertService.alertOk({
      header: this.app._('tk.share'),
      message: `${escapeMarkup(text)} <br/><br/><b>Link:</b> ${escapeMarkup(url)}`,
      cssClass: 'alert-enable-copy-text',
      buttons: [
        {
          text: this.app._('general.copy'),
          cssClass: 'alert-button-outline',
          handler: () => void this.clipboardService.writeString(url),
        },
        this.app._('tk.ok'),
      ],
    });
  }
}
