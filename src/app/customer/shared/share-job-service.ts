import { inject, Injectable } from '@angular/core';
import type { DateValue } from '#core/common/dates/dates';
import { escapeMarkup } from '#core/errors/escape-markup';
import { AppController } from '#core/pages/app-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { Formats } from '#shared/formats/formats';
import { ShareLinkService } from '#shared/phone/share-link-service';

export interface JobToShare {
  readonly id: number;
  readonly isFreelance: boolean;
  readonly isJobday?: boolean;
  /** Those for which people are looked for. */
  readonly days: readonly DateValue[];
}

/** Lets customers send others a link to a job. */
@Injectable({ providedIn: 'root' })
export class ShareJobService {
  private readonly app = inject(AppController);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly formats = inject(Formats);
  private readonly shareLinkService = inject(ShareLinkService);

  /** Fails when the customer's name can't be read. */
  async shareJob({ id, isFreelance, isJobday, days }: JobToShare): Promise<void> {
    await this.app.getCustomer();
    const { brxApp, customer } = this.app;
    const text = this.app.translateService.translate(`jobdetail.shareMessage${isJobday ? '.jobday' : ''}`, {
      company: customer.commercialname,
      date: this.formats.days(days, 'long'),
    });
    const slug = [isFreelance ? 'vacancy' : 'job', id, this.authenticationService.getUserId()].join('-');
    const url = `${brxApp.getHost()}/${brxApp.getTranslationLanguage()}/appurl/${slug}`;
    const header = this.app._('tk.share');
    return this.shareLinkService.share({ url, message: { text, url }, intro: escapeMarkup(text), header });
  }
}
