import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import type { ApiApplication } from '#api/core/models/vacancies';
import type { ApiCandidateComponent } from '#api/core/models/contracts';
import type { ApiBlanketVacancyForCandidate } from '#api/fr/models/blanket-invites';
import { parseApiDate } from '#core/common/dates/dates';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { isDefined } from '#core/common/values/values';
import { quietly } from '#core/errors/quietly';
import { BaseController } from '#core/pages/base-controller';
import { CandidateBlanketContractService } from '#domain/contracts/candidate-blanket-contract-service';
import { SharedCandidateUnifiedContractsService } from '#domain/contracts/shared-candidate-unified-contracts-service';
import type { BlanketContract } from '#domain/contracts/shared-blanket-contract-customer-service';
import { CandidateCustomerSubfunctionService } from '#domain/customers/candidate-customer-subfunction-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import { CandidateBlanketVacancyService } from '#domain/vacancies/candidate-blanket-vacancy-service';
import { SharedCandidateUnifiedVacanciesService } from '#domain/vacancies/shared-candidate-unified-vacancies-service';
import {
  type BlanketApplicationCard,
  type BlanketCardSource,
  byJob,
  type FixedFreelanceCard,
  type FixedInterimCard,
  mapBlanketOfferCard,
  mapFreelanceApplicationCard,
  mapFreelanceOfferCard,
  mapOfferReceivedInterimCard,
  mapWaitingForOfferInterimCard,
} from './cards/application-cards';

const {
  BlanketInterim,
  FixedFreelance,
  LegacyAvailabilityVacancy,
  LegacyBlanketInterim,
  LegacyFixedInterim,
  LegacyJobDay,
} = ApiContractType;

export interface ApplicationCards {
  readonly offeredBlanketContracts: readonly BlanketApplicationCard[];
  readonly fixedInterimOffers: readonly FixedInterimCard[];
  readonly fixedFreelanceOffers: readonly FixedFreelanceCard[];
  readonly fixedInterimJobdayOffers: readonly FixedInterimCard[];
  readonly blanketApplications: readonly BlanketApplicationCard[];
  readonly fixedInterimApplications: readonly FixedInterimCard[];
  readonly fixedFreelanceApplications: readonly FixedFreelanceCard[];
  readonly fixedInterimJobdayApplications: readonly FixedInterimCard[];
}

/** All that a candidate has applied for or is offered. */
@Injectable({ providedIn: 'root' })
export class CandidateApplicationsController extends BaseController {
  private readonly blanketContractService = inject(CandidateBlanketContractService);
  private readonly vacanciesService = inject(SharedCandidateUnifiedVacanciesService);
  private readonly contractsService = inject(SharedCandidateUnifiedContractsService);
  private readonly customers = inject(SharedCustomerService);
  private readonly customerSubfunctions = inject(CandidateCustomerSubfunctionService);
  private readonly freelanceSubfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly regularWork = inject(CandidateBlanketVacancyService);
  private readonly interimSubfunctions = inject(SharedSubFunctionsInterimService);

  getOfferedBlanketContracts(candidateId: number): Observable<BlanketContract[]> {
    return this.blanketContractService
      .getAllBlanketContractOffers(candidateId)
      .pipe(map((offers) => offers.filter(({ status }) => status === 'Offered')));
  }

  async getCards(): Promise<ApplicationCards> {
    const { id } = this.candidate;
    const [blanketOffers, applications, components] = await Promise.all([
      firstValueFrom(this.getOfferedBlanketContracts(id)),
      firstValueFrom(this.vacanciesService.getUnifiedCandidateApplications(id)),
      firstValueFrom(this.contractsService.getOfferedContractComponents(id)),
    ]);
    const applied = (...types: ApiContractType[]) =>
      applications.filter(({ vacancyType, days }) => types.includes(vacancyType) && days?.length !== 0);
    const offered = (type: ApiContractType) => components.filter(({ contractType }) => contractType === type);
    const [freelanceApplications, freelanceOffers] = [applied(FixedFreelance), offered(FixedFreelance)];
    const interimApplications = applied(LegacyFixedInterim, LegacyAvailabilityVacancy);
    const [jobDayApplications, interimOffers] = [applied(LegacyJobDay), offered(LegacyFixedInterim)];
    const jobDayOffers = offered(LegacyJobDay);

    const regular = (
      await Promise.all(
        applied(LegacyBlanketInterim, BlanketInterim).map(async (application) => {
          const found = await quietly(firstValueFrom(this.regularWork.getByApplication(application.id)));
          return found && toRegularApplication(application.id, found[1]);
        }),
      )
    ).filter(isDefined);

    const temps = [...interimApplications, ...jobDayApplications];
    const offers = [...blanketOffers, ...interimOffers, ...jobDayOffers];
    const contracts = freelanceOffers.map(({ contract }) => contract);
    const customerIds = [...regular, ...freelanceApplications, ...temps, ...contracts, ...offers].map(
      (one) => one?.customerId,
    );
    const ofCustomerIds = [...regular, ...offers].map(({ customerSubfunctionId }) => customerSubfunctionId);
    const freelanceIds = [...freelanceApplications, ...contracts].map((one) => one?.subfunctionId);
    const interimIds = temps.map(({ subfunctionId }) => subfunctionId);
    const [customers, ofCustomers, freelance, interim] = await Promise.all([
      firstValueFrom(this.customers.getList(customerIds.filter(isDefined))),
      firstValueFrom(this.customerSubfunctions.getCustomerSubfunctions(ofCustomerIds.filter(isDefined))),
      firstValueFrom(this.freelanceSubfunctions.getFreelanceSubfunctionsById(freelanceIds.filter(isDefined))),
      firstValueFrom(this.interimSubfunctions.getInterimSubFunctionsById(interimIds)),
    ]);

    const waiting = (group: readonly ApiApplication[]) => mapWaitingForOfferInterimCard(group, customers, interim);
    const received = (group: readonly ApiCandidateComponent[]) =>
      mapOfferReceivedInterimCard(group, customers, ofCustomers);
    return {
      offeredBlanketContracts: blanketOffers
        .map((offer) => mapBlanketOfferCard(offer, customers, ofCustomers))
        .filter(isDefined),
      fixedInterimOffers: byJob(interimOffers).map(received).filter(isDefined),
      fixedFreelanceOffers: freelanceOffers.map((offer) => mapFreelanceOfferCard(offer, customers, freelance)),
      // Each of these is a day of its own.
      fixedInterimJobdayOffers: jobDayOffers.map((offer) => received([offer])).filter(isDefined),
      blanketApplications: regular
        .map((one) => mapBlanketOfferCard(one, customers, ofCustomers, 'waitingForOffer'))
        .filter(isDefined),
      fixedInterimApplications: byJob(interimApplications).map(waiting).filter(isDefined),
      fixedFreelanceApplications: freelanceApplications.map((application) =>
        mapFreelanceApplicationCard(application, customers, freelance),
      ),
      fixedInterimJobdayApplications: byJob(jobDayApplications).map(waiting).filter(isDefined),
    };
  }
}

function toRegularApplication(id: number, work: ApiBlanketVacancyForCandidate): BlanketCardSource {
  const { customerId, customerSubfunctionId, from, to, grossPerHour } = work;
  return { id, customerId, customerSubfunctionId, grossPerHour, from: parseApiDate(from), to: parseApiDate(to) };
}
