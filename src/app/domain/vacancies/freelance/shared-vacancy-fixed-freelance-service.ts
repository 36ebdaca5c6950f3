import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, shareReplay, type Observable } from 'rxjs';
import type { ParametersOf } from '#api/runtime/endpoint';
import type { Endpoints } from '#api/endpoints';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { FixedFreelanceVacanciesFRApi } from '#api/fr/fixed-freelance-vacancies-fr-api';
import type {
  ApiFixedVacancy,
  ApiFixedVacancyRequest,
  ApiFixedVacancyUpdate,
  ApiFreelanceApplication,
  ApiSlotLimits,
  ApiVacancyForCandidates,
} from '#api/fr/models/freelance-vacancies';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { toFreelanceComponent, type FreelanceComponent } from '#domain/contracts/freelance-component';
import { onlyInFrance } from '#domain/country/only-in';
import { SharedVacancyUnifiedCustomerService } from '../shared-vacancy-unified-customer-service';
import { withDates, type WithDates } from '#domain/with-dates';

type ComponentParameters = ParametersOf<
  Endpoints['candidateFixedFreelanceContractComponentsFRAcceptOfferForFixedFreelanceContractComponent']
>;
type OfferParameters = ParametersOf<
  Endpoints['customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication']
>;

export interface FixedFreelanceVacancy extends Omit<WithDates<ApiFixedVacancy, 'expiry'>, 'days'> {
  readonly days: readonly WithDates<ApiFixedVacancy['days'][number], 'at' | 'expiry'>[];
}

/** Freelance work on certain days. Only France has it: elsewhere each stream ends without a value. */
@Injectable({ providedIn: 'root' })
export class SharedVacancyFixedFreelanceService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly apiService = inject(FixedFreelanceVacanciesFRApi);
  private readonly contractService = inject(FixedFreelanceContractsFRApi);
  private readonly once = inject(Once);
  private readonly vacancies = inject(SharedVacancyUnifiedCustomerService);
  private readonly inFrance = onlyInFrance();
  private configCache$?: Observable<ApiSlotLimits>;

  private vacancy(vacancyid: number) {
    return { customerid: this.activeUser.id, vacancyid };
  }

  // For customers

  fetchFixedFreelanceVacancyInfoById(vacancyId: number): Observable<FixedFreelanceVacancy> {
    return this.inFrance(
      this.apiService.customerFixedFreelanceVacancyFRGetFixedFreelanceVacancy(this.vacancy(vacancyId)),
    ).pipe(
      map((vacancy) => ({
        ...withDates(vacancy, 'expiry'),
        days: vacancy.days.map((day) => withDates(day, 'at', 'expiry')),
      })),
    );
  }

  fetchFixedFreelanceVacancyRequirementsById(vacancyId: number): Observable<unknown> {
    return this.inFrance(this.apiService.customerFixedFreelanceVacancyFRGetRequirements(this.vacancy(vacancyId)));
  }

  /** What the backend accepts as hours; asked once. */
  fetchFixedFreelanceVacancyConfig(): Observable<ApiSlotLimits> {
    const customerid = this.activeUser.id;
    this.configCache$ ??= this.inFrance(
      this.apiService.customerFixedFreelanceVacancyCreatorFRGetValidationConfig({ customerid }),
    ).pipe(shareReplay(1));
    return this.configCache$;
  }

  closeFixedVacancy(vacancyId: number): Promise<unknown> {
    return this.once.change(
      ['freelance vacancy', vacancyId],
      () =>
        this.inFrance(
          this.apiService.customerFixedFreelanceVacancyFRCloseFixedFreelanceVacancy(this.vacancy(vacancyId)),
        ),
      () => this.vacancies.areClosed([vacancyId]),
    );
  }

  updateFreelanceVacancy(
    vacancyId: number,
    fixedFreelanceVacancyUpdateData: ApiFixedVacancyUpdate,
  ): Observable<unknown> {
    return this.inFrance(
      this.apiService.customerFixedFreelanceVacancyFRUpdateVacancy({
        ...this.vacancy(vacancyId),
        fixedFreelanceVacancyUpdateData,
      }),
    );
  }

  disableApplyToAllDays(customerid: number, vacancyid: number): Observable<void> {
    return this.inFrance(
      this.apiService.customerFixedFreelanceVacancyFRDisableApplyToAllDays({ customerid, vacancyid }),
    ).pipe(done);
  }

  validateFixedFreelanceVacancyForCandidates(
    fixedFreelanceVacancyForCandidatesCreationData: ApiVacancyForCandidates<ApiFixedVacancyRequest>,
  ) {
    return this.inFrance(
      this.apiService.customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForCandidates({
        customerid: this.activeUser.id,
        fixedFreelanceVacancyForCandidatesCreationData,
      }),
    );
  }

  inviteAllFreelance(vacancyId: number): Observable<unknown> {
    return this.inFrance(
      this.apiService.customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForAll(this.vacancy(vacancyId)),
    );
  }

  inviteCandidateById(vacancyId: number, candidateId: number): Observable<void> {
    return this.inFrance(
      this.apiService.customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForCandidate({
        ...this.vacancy(vacancyId),
        customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: { candidateId },
      }),
    ).pipe(done);
  }

  fetchFixedFreelanceVacancyApplications(vacancyId: number): Observable<ApiFreelanceApplication[]> {
    return this.inFrance(
      this.apiService.customerFixedFreelanceApplicationFRGetInterestedCandidatesForFixedFreelance(
        this.vacancy(vacancyId),
      ),
    );
  }

  fetchFixedFreelanceVacancyContracts(vacancyId: number): Observable<FreelanceComponent[]> {
    const request =
      this.contractService.customerFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCustomer(
        this.vacancy(vacancyId),
      );
    return this.inFrance(request).pipe(map((components) => components.map(toFreelanceComponent)));
  }

  makeFixedFreelanceOffer(parameters: OfferParameters) {
    return this.inFrance(
      this.apiService.customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication(parameters),
    );
  }

  customerRejectFixedFreelanceApplication(
    customerid: number,
    applicationid: number,
    { vacancyId, candidateId }: { readonly vacancyId: number; readonly candidateId: number },
  ): Promise<unknown> {
    return this.once.change(
      ['freelance application', applicationid],
      () =>
        this.inFrance(
          this.apiService.customerFixedFreelanceApplicationFRCustomerRejectFixedFreelanceApplication({
            customerid,
            applicationid,
          }),
        ),
      async () => {
        const [open, contracts] = await Promise.all([
          firstValueFrom(this.fetchFixedFreelanceVacancyApplications(vacancyId)),
          firstValueFrom(this.fetchFixedFreelanceVacancyContracts(vacancyId)),
        ]);
        // Somebody may have made an offer instead.
        const offers = contracts.filter(({ status }) => status === 'Offered' || status === 'Accepted');
        return ![...open, ...offers.map(({ contract }) => contract)].some((one) => one.candidateId === candidateId);
      },
    );
  }

  // For candidates

  applyFixedFreelanceInvite(candidateid: number, inviteid: number, vacancyDayIds: readonly number[]) {
    const fixedVacancyApplyOrAcceptRequest = { vacancyDayIds };
    return this.inFrance(
      this.apiService.candidateFixedFreelanceInvitesFRApply({
        candidateid,
        inviteid,
        fixedVacancyApplyOrAcceptRequest,
      }),
    );
  }

  acceptFixedFreelanceOfferInvite(candidateid: number, inviteid: number, vacancyDayIds: readonly number[]) {
    const fixedVacancyApplyOrAcceptRequest = { vacancyDayIds };
    return this.inFrance(
      this.apiService.candidateFixedFreelanceInvitesFRAccept({
        candidateid,
        inviteid,
        fixedVacancyApplyOrAcceptRequest,
      }),
    );
  }

  rejectFixedFreelanceInvite(candidateid: number, inviteid: number): Observable<unknown> {
    return this.inFrance(this.apiService.candidateFixedFreelanceInvitesFRReject({ candidateid, inviteid }));
  }

  rejectGroupedFixedFreelanceOffer(candidateid: number, inviteIds: readonly number[]): Observable<void> {
    return this.inFrance(
      this.apiService.candidateFixedFreelanceInvitesFRRejectMultiple({ candidateid, requestBody: inviteIds }),
    ).pipe(done);
  }

  inviteCandidateSelfForFixedFreelanceVacancy(vacancyid: number, candidateid: number) {
    return this.inFrance(this.apiService.candidateFixedFreelanceInvitesFRInviteSelf({ candidateid, vacancyid }));
  }

  revokeFixedFreelanceApplication(candidateid: number, applicationid: number): Observable<unknown> {
    return this.inFrance(
      this.apiService.candidateFixedFreelanceApplicationFRCandidateRevokeFixedFreelanceApplication({
        applicationid,
        candidateid,
      }),
    );
  }

  acceptFixedFreelanceOfferContract(parameters: ComponentParameters): Observable<unknown> {
    return this.inFrance(
      this.contractService.candidateFixedFreelanceContractComponentsFRAcceptOfferForFixedFreelanceContractComponent(
        parameters,
      ),
    );
  }

  rejectFixedFreelanceOffer(parameters: ComponentParameters): Observable<unknown> {
    return this.inFrance(
      this.contractService.candidateFixedFreelanceContractComponentsFRDeclineOfferForFixedFreelanceContractComponent(
        parameters,
      ),
    );
  }
}

const done = map((): void => undefined);
