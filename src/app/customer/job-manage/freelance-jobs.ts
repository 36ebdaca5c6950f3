import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiFreelanceSubfunction } from '#api/core/models/references';
import type { ApiFreelanceApplication } from '#api/fr/models/freelance-vacancies';
import type { Customer } from '#core/models/customer';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import type { FreelanceComponent } from '#domain/contracts/freelance-component';
import { SharedCustomerContractsShiftsService } from '#domain/contracts/shared-customer-contracts-shifts-service';
import { SharedCustomerUnifiedContractsService } from '#domain/contracts/shared-customer-unified-contracts-service';
import type { Job } from '#domain/jobs/job';
import { SharedSubfunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';
import {
  type FixedFreelanceVacancy,
  SharedVacancyFixedFreelanceService,
} from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { mapToJob } from './map-to-job';

export interface FreelanceVacancyData {
  readonly vacancyDetails: FixedFreelanceVacancy;
  readonly vacancyApplications: readonly ApiFreelanceApplication[];
  readonly contracts: readonly (FreelanceComponent & { readonly workInfo?: string })[];
  /** Contract days that the customer wants to call off, and the freelancer has yet to answer. */
  readonly daysAskedOff: readonly number[];
  /** The same, but with other hours. */
  readonly daysAskedAnew: readonly number[];
  readonly candidates: readonly ApiCandidate[];
  readonly customerPool: readonly ApiPoolMember[];
  readonly subfunction?: ApiFreelanceSubfunction;
}

/** Reads freelance vacancies with everybody who has to do with them. */
@Injectable({ providedIn: 'root' })
export class FreelanceJobs {
  private readonly candidateService = inject(SharedCandidateService);
  private readonly contractShifts = inject(SharedCustomerContractsShiftsService);
  private readonly poolService = inject(SharedCustomerPoolService);
  private readonly subfunctions = inject(SharedSubfunctionsFreelanceService);
  private readonly unifiedContracts = inject(SharedCustomerUnifiedContractsService);
  private readonly vacancies = inject(SharedVacancyFixedFreelanceService);

  async read(vacancyId: number, customer: Customer): Promise<Job> {
    const [vacancyDetails, vacancyApplications, components, cancellations, changes, customerPool] = await Promise.all([
      firstValueFrom(this.vacancies.fetchFixedFreelanceVacancyInfoById(vacancyId)),
      firstValueFrom(this.vacancies.fetchFixedFreelanceVacancyApplications(vacancyId)),
      firstValueFrom(this.vacancies.fetchFixedFreelanceVacancyContracts(vacancyId)),
      firstValueFrom(this.unifiedContracts.getCustomerCancelRequests(customer.id)),
      firstValueFrom(this.unifiedContracts.getCustomerEditRequests(customer.id)),
      firstValueFrom(this.poolService.getCustomerPoolMembers()),
    ]);
    const ids = [...vacancyApplications, ...components.map(({ contract }) => contract)].map((one) => one.candidateId);
    const [contracts, candidates, [subfunction]] = await Promise.all([
      Promise.all(components.map((component) => this.withWorkInfo(component))),
      firstValueFrom(this.candidateService.getCandidatesBasicInformation([...new Set(ids)])),
      firstValueFrom(this.subfunctions.getFreelanceSubfunctionsById([vacancyDetails.subfunctionId])),
    ]);
    const daysAskedOff = cancellations.flatMap(({ contractDayIds }) => contractDayIds);
    const daysAskedAnew = changes.flatMap((one) => (one.status === 'Pending' ? one.contractDayId : []));
    const people = { vacancyApplications, contracts, daysAskedOff, daysAskedAnew, candidates, customerPool };
    return mapToJob({ vacancyDetails, ...people, subfunction }, customer);
  }

  /** Who called off the contract, or days of it. */
  private async withWorkInfo(component: FreelanceComponent) {
    const isOff = ({ status }: { readonly status: string }) =>
      component.status === 'Declined' || status === 'NotWorked';
    const days = component.contractDays.filter(isOff).map(({ id }) => id);
    if (!days.length) return component;
    const info: Observable<readonly { readonly type: string }[]> = this.contractShifts.fetchContractNotWorkedInfo(days);
    const [first] = await firstValueFrom(info);
    return { ...component, workInfo: first?.type };
  }
}
