import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { filter, forkJoin, map, type Observable, of, switchMap, take, tap, throwIfEmpty } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { isDefined } from '#core/common/values/values';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { CandidateAccountAddressService } from '#shared/places/geolocation/locations/candidate-account-address-service';
import {
  CandidateMissingInformationService,
  type MissingRequirement,
} from '#shared/account/missing-information/candidate-missing-information-service';
import { MissingInformation } from '#shared/account/missing-information/missing-information';
import {
  MissingInformationBasePage,
  type MissingInformationState,
} from '#shared/account/missing-information/missing-information-base-page';

/** The kinds of offer that are contracts already. */
const contracts = ['fixedContract', 'FixedFreelanceContract'];

/** What candidates still have to fill in before they can work, or take the job they wanted. */
@Component({
  selector: 'brx-candidate-missing-information',
  imports: [MissingInformation],
  template: `<brx-missing-information [page]="this" />`,
})
export class CandidateMissingInformationPage extends MissingInformationBasePage {
  override readonly ctrl = inject(CandidateJobsController);
  private readonly addressService = inject(CandidateAccountAddressService);
  private readonly profileService = inject(SharedCandidateProfileService);
  protected override readonly service = inject(CandidateMissingInformationService);
  private readonly activeUser = inject(BX_ACTIVE_USER);

  readonly titleText = 'tk.misp.profilecomplete.title';
  readonly subtitleText = 'tk.misp.profilecomplete.subtitle';
  readonly pendingTitleText = 'tk.misp.pending.title';
  readonly pendingSubtitleText = 'tk.misp.pending.subtitle';
  override readonly pendingButtonText = 'tk.general.close.enhanceMyProfile';
  readonly finalTitleText = 'tk.misp.congratulations.title';
  readonly finalTitleSubtext = 'tk.misp.congratulations.subtitle';
  override readonly finalActionButtonText = 'tk.general.browseVacancy.button';

  readonly initialMissingItemReferer = this.service.initialReferer;
  /** The button leads to the vacancies, past the one from which this page was opened. */
  override readonly showFinalAction = this.initialMissingItemReferer !== 'vacancy';
  /** The company hasn't heard of the interest yet. */
  override readonly finalBackText = this.showFinalAction ? 'tk.close' : 'tk.misp.backToJob';
  private readonly jobDetailsStrategy = this.service.jobDetailsStrategy;
  private readonly inviteId = this.service.inviteId;
  private readonly isVacancyAsOffer = this.service.isVacancyAsOffer;

  readonly missingItems = toSignal(this.service.missingItems$, { requireSync: true });
  private readonly workingStatute = toSignal(this.service.workingStatute$, { requireSync: true });
  readonly state = computed<MissingInformationState>(() => {
    if (this.missingItems().length) return 'todo';
    const { interim, freelance } = this.workingStatute() ?? {};
    const wanted = [interim, freelance].filter((profile) => profile?.hasIntention);
    if (!wanted.length) return 'todo';
    // What no screen can put right is being checked.
    return wanted.find((profile) => profile?.contractReady || profile?.profileComplete)?.contractReady
      ? 'done'
      : 'pending';
  });

  protected override readStatus(): Observable<unknown> {
    return forkJoin([this.getProfileStatus(), this.getMissingRequirements()]).pipe(
      tap(([status, requirements]) => this.service.setWorkingStatute(status, requirements)),
    );
  }

  navigateToPage(route: string): void {
    const isFrench = this.activeUser.country === Country.France;
    if (route === CandidateRoutes.address) this.goToOfficalLocation();
    else if (route === CandidateRoutes.statute && isFrench) this.openScreen(CandidateRoutes.statuteFr);
    else this.openScreen(route === 'ProgrammingLanguage' ? CandidateRoutes.educationAndSkillHardSkills : route);
  }

  override finalAction(): void {
    this.openScreen(CandidateRoutes.vacancies);
  }

  override goToSettings(): void {
    this.openScreen(CandidateRoutes.settingsLandingPage);
  }

  goToOfficalLocation(): void {
    const title = 'tk.candidateaccount.address.updateofficiallocation.title';
    const edited$ = this.addressService.getOfficiallocation().pipe(
      take(1),
      switchMap((current) =>
        this.addressService
          .openOfficiallocationWidget(title, current ?? undefined)
          .pipe(map((result) => ({ result, current }))),
      ),
    );
    this.saveLocation(CandidateRoutes.address, edited$, ({ result, current }) =>
      this.addressService.saveOfficiallocation(result, current?.radius, current?.id),
    );
  }

  private openScreen(route: string): void {
    void this.ctrl.navManager.candidate.goTo(route as CandidateRoutes);
  }

  private getProfileStatus() {
    return this.profileService.getProfileStatus(this.activeUser.id).pipe(filter(isDefined), throwIfEmpty());
  }

  private getMissingRequirements(): Observable<readonly MissingRequirement[]> {
    const { jobDetailsStrategy: offer, inviteId } = this;
    if (!offer || !inviteId) return of([]);
    const isContract = contracts.includes(offer.type);
    return offer.getMissingRequirements(this.activeUser.id, inviteId, this.isVacancyAsOffer, isContract);
  }
}
