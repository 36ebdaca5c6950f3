import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { joinName } from '#core/common/identity/join-name';
import { UserDomain } from '#core/common/identity/user-domain';
import { AuthenticationService } from '#core/session/authentication-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { Segments } from '#design-system/segments/segments';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ReferralCard } from './referral-card';
import {
  creditAmountEarned,
  firstJobState,
  FirstJobState,
  type InvitedCompany,
  type InvitedFriend,
} from './referral-records';

export type ReferralSegment = 'friends' | 'customers';

/** What somebody has earned by inviting others, and how these are doing. */
@Component({
  selector: 'brx-referral',
  imports: [AmountPipe, Button, Picture, ReferralCard, Segments, TranslatePipe],
  templateUrl: './referral.html',
  styleUrl: './referral.scss',
})
export class ReferralComponent {
  readonly segment = input<ReferralSegment>('friends');
  readonly invitedFriends = input<readonly InvitedFriend[]>();
  readonly invitedCompanies = input<readonly InvitedCompany[]>();
  readonly inviteButtonTapped = output();

  private readonly texts = inject(AppTranslateService);
  private readonly features = inject(BrxApp).features;
  private readonly isCandidate = inject(AuthenticationService).userState === UserDomain.candidate;

  readonly shownSegment = linkedSignal(() => this.segment());
  readonly creditAmountEarned = computed(() =>
    creditAmountEarned(this.invitedFriends() ?? [], this.invitedCompanies() ?? []),
  );
  readonly tabs = computed(() => {
    const { isCandidate } = this;
    const lists = { friends: this.invitedFriends(), customers: this.invitedCompanies() };
    return Object.entries(lists).flatMap(([id, list]) =>
      isCandidate && list?.length ? [{ id, text: this.texts.translate(`referral.tab.${id}`) }] : [],
    );
  });
  readonly explanations = this.explain();

  readonly friends = computed(() =>
    (this.invitedFriends() ?? []).map((friend) => ({
      picture: friend.aboutpicturl || defaultAvatar,
      name: joinName(friend.firstname, friend.lastname),
      created: friend.created,
      credit: friend.firstJobPassed ? (friend.amount ?? 0) : undefined,
      steps: this.stepsOfFriend(friend),
    })),
  );
  readonly companies = computed(() =>
    (this.invitedCompanies() ?? []).map((company) => {
      const state = firstJobState(company);
      return {
        picture: company.storypict1url || defaultAvatar,
        name: company.commercialname,
        created: company.created,
        credit: state === FirstJobState.done ? (company.amount ?? 0) : undefined,
        steps: [
          { text: 'invitecompanies.jobPlanned', isDone: state !== FirstJobState.notPlannedYet },
          { text: 'invitecompanies.jobDone', isDone: state === FirstJobState.done },
        ],
      };
    }),
  );

  inviteButtonText(): string {
    const { c2c, c2b, b2b } = this.features;
    if (this.isCandidate && c2c) return c2b ? 'invitecompaniesandfriends.invite' : 'invitefriends.invite';
    return c2b || b2b ? 'invitecompanies.invite' : '';
  }

  refreshData(segment: string): void {
    this.shownSegment.set(segment as ReferralSegment);
  }

  private explain(): string[] {
    const { c2c, c2b, b2b } = this.features;
    const isOffered = [this.isCandidate ? c2b : b2b, this.isCandidate && c2c && c2b, this.isCandidate && c2c];
    const texts = ['referral.explain.companies', 'referral.explain.both', 'referral.explain.friends'];
    return texts.filter((_, index) => isOffered[index]);
  }

  private stepsOfFriend({ acceptedjob, firstJobPassed, userhire }: InvitedFriend) {
    return [
      { text: firstJobPassed ? 'invitefriends.jobAccepted' : 'invitefriends.jobPlanned', isDone: !!acceptedjob },
      firstJobPassed
        ? { text: 'invitefriends.hired', isDone: !!userhire }
        : { text: 'invitefriends.firstJob', isDone: false },
    ];
  }
}
