import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { sum } from '#core/common/values/values';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { quietly } from '#core/errors/quietly';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BasePage } from '#core/pages/base-page';
import { getContractIntention } from '#core/user/contract-intention';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CandidateApplicationsController, type ApplicationCards } from './candidate-applications-controller';
import { CandidateBlanketApplicationCard } from './cards/candidate-blanket-application-card';
import { CandidateFixedFreelanceCard } from './cards/candidate-fixed-freelance-card';
import { CandidateFixedInterimCard } from './cards/candidate-fixed-interim-card';

/** Everything that a candidate waits for, and all that waits for them: what they have to answer comes first. */
@Component({
  selector: 'brx-candidate-applications',
  imports: [
    Button,
    CandidateBlanketApplicationCard,
    CandidateFixedFreelanceCard,
    CandidateFixedInterimCard,
    Picture,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './candidate-applications-page.html',
})
export class CandidateApplicationsPage extends BasePage {
  readonly screenName = 'candidate-applications';
  override readonly route = CandidateRoutes.applications;
  override readonly ctrl = inject(CandidateApplicationsController);
  protected readonly navManager = inject(NavigationManager);
  private readonly profileService = inject(SharedCandidateProfileService);

  readonly cards = signal<ApplicationCards | undefined>(undefined);
  readonly showInterimFreelanceBadge = signal(false);
  /** Offers, invitations, and what waits for either. */
  protected readonly counts = computed(() => {
    const count = (...names: (keyof ApplicationCards)[]) => sum(names, (name) => this.cards()?.[name].length ?? 0);
    return {
      offers: count('offeredBlanketContracts', 'fixedInterimOffers', 'fixedFreelanceOffers'),
      invitations: count('fixedInterimJobdayOffers'),
      waitingForOffer: count('blanketApplications', 'fixedInterimApplications', 'fixedFreelanceApplications'),
      waitingForInvitation: count('fixedInterimJobdayApplications'),
    };
  });
  readonly isEmptyScreen = computed(() => Object.values(this.counts()).every((count) => !count));

  protected override async brxGetData(): Promise<void> {
    const status$ = this.profileService.getProfileStatus(this.ctrl.candidate.id);
    const [cards, status] = await Promise.all([this.ctrl.getCards(), quietly(firstValueFrom(status$))]);
    this.cards.set(cards);
    this.showInterimFreelanceBadge.set(
      !!status && getContractIntention(status) === CustomerContractType.InterimAndFreelance,
    );
  }

  goToBlanketContractDetail(contractId: number): void {
    void this.navManager.candidate.goToJobDetail({ type: 'blanketContract', contractId, originView: 'applications' });
  }

  goToBlanketApplicationDetail(applicationId: number): void {
    void this.navManager.candidate.goToJobDetail({
      type: 'blanketVacancyViaApplication',
      applicationId,
      originView: 'applications',
    });
  }

  goToFixedApplicationDetail(negoId: number): void {
    void this.navManager.candidate.goToJobDetail({ type: 'fixedContract', negoId, originView: 'applications' });
  }
}
