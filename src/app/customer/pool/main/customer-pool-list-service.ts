import { inject, Injectable } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { BrxApp } from '#core/app-context/brx-app';
import { Country } from '#core/common/places/country';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { AppTranslateService } from '#core/texts/app-translate-service';
import {
  type CandidateCardConfig,
  defaultCandidateCardConfig,
} from '#design-system/candidate-card/candidate-card-config';
import type { CustomerPoolMember } from '#domain/pool/customer-pool-member';
import { isPoolMemberBlocked } from '#domain/pool/is-pool-member-blocked';
import { Formats } from '#shared/formats/formats';
import { badgeOfStatute, badgesOfCategories } from '../statute-badges';

/** Turns people of the pool into cards. */
@Injectable({ providedIn: 'root' })
export class CustomerPoolListService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly brxApp = inject(BrxApp);
  private readonly formats = inject(Formats);
  private readonly texts = inject(AppTranslateService);

  mapCustomerPoolMemberToCandidateCardConfig(member: CustomerPoolMember): CandidateCardConfig {
    const { icon, pictureUrl, name, studentHours, hasMissingItems, missingSettingsNumber: nrmissing } = member;
    const missing = 'tk.customerpool.missinginfo.label.missingelements';
    return {
      ...defaultCandidateCardConfig,
      componentSize: 'medium',
      avatarType: icon,
      avatarUrl: pictureUrl ?? defaultAvatar,
      cardTitle: name,
      cardSubtitles: studentHours
        ? [[this.texts.translate('candidate.studenthoursleft', { hours: this.formats.number(studentHours, 1) })]]
        : [],
      dangers: [
        ...(hasMissingItems ? [this.texts.translate(missing, { nrmissing })] : []),
        ...(isPoolMemberBlocked(member) ? [this.texts.translate('peoplemanage.notthrustworty')] : []),
      ],
      ...(this.activeUser.country === Country.France
        ? badgesOfCategories(member)
        : badgeOfStatute(member.statute, member.interim.contractReady, this.brxApp.customer?.canflex)),
    };
  }
}
