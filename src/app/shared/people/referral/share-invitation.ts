import { inject, Injectable } from '@angular/core';
import { escapeMarkup } from '#core/errors/escape-markup';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { ShareLinkService } from '#shared/phone/share-link-service';

/** Sends friends and companies a code to register with. It tells whom to thank for them. */
@Injectable({ providedIn: 'root' })
export class ShareInvitation {
  private readonly colon = inject(ColonPipe);
  private readonly shareLinkService = inject(ShareLinkService);
  private readonly texts = inject(AppTranslateService);

  share(link: string, name: string, code = ''): Promise<void> {
    const values = { name, link, rocket: '\u{1F680}', moneyicon: '\u{1F4B0}' };
    return this.shareLinkService.share({
      url: link,
      message: {
        text: this.texts.translate('People.share.messageInviteCompanies', {
          ...values,
          code: code || 'no referral code',
        }),
        title: this.texts.translate('People.share.subjectInviteFriend'),
        dialogTitle: this.texts.translate('People.share.chooseAppToShare'),
      },
      intro: `<b>${this.colon.transform(this.texts.translate('People.referralcode'))}</b> ${escapeMarkup(code)}`,
    });
  }
}
