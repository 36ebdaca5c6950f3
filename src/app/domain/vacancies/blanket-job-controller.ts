import { inject, Injectable } from '@angular/core';
import { addDays, startOfToday } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiCreated, ApiValidation, ApiValidationMessage } from '#api/core/models/shared';
import { parseApiDate, type DateValue } from '#core/common/dates/dates';
import { Refusal } from '#core/transport/refusal';
import { SharedCustomerRelatedCandidatesService } from '../candidates/shared-customer-related-candidates-service';
import { BlanketContractService } from '../contracts/blanket-contract-service';
import type { Job } from '../jobs/job';
import { JobDraft } from '../jobs/job-draft';
import { SharedCustomerPoolService } from '../pool/shared-customer-pool-service';
import { isBlanketJobInfoComplete, type BlanketJobInfo } from './blanket-job';
import { BlanketVacancyFrService } from './blanket-vacancy-fr-service';
import { BlanketVacancyService } from './blanket-vacancy-service';

export type BlanketPoolMember = ApiCandidate & ApiValidation & Pick<ApiPoolMember, 'type' | 'labelIds'>;

/** Either nobody can take the job, or who of the pool can. */
export type BlanketPoolMembersResult =
  | { readonly type: 'job'; readonly isValid: false; readonly errors: readonly ApiValidationMessage[] }
  | { readonly type: 'candidates'; readonly candidates: readonly BlanketPoolMember[] };

const longestPeriod = 365;
const incomplete = () => Promise.reject(new Error('Blanket Job Info is not fully created'));

/** Jobs over a period, which have a weekly roster in place of shifts. What the backend refuses is thrown. */
@Injectable({ providedIn: 'root' })
export class BlanketJobController {
  private readonly draft = inject(JobDraft);
  private readonly blanketContractService = inject(BlanketContractService);
  private readonly blanketVacancyService = inject(BlanketVacancyService);
  private readonly blanketFrVacancyService = inject(BlanketVacancyFrService);
  private readonly sharedCandidatesService = inject(SharedCustomerRelatedCandidatesService);
  private readonly sharedCustomerPoolService = inject(SharedCustomerPoolService);

  get blanketJobInfo(): BlanketJobInfo {
    return this.draft.blanketJobInfo() ?? this.getDefaults();
  }

  cleanup(): void {
    this.draft.set({ blanketJobInfo: this.getDefaults() });
  }

  getDefaults(): BlanketJobInfo {
    return { startDate: startOfToday().toISOString(), nrOfPeopleNeeded: 1 };
  }

  getMinStartDate(): string {
    return new Date().toISOString();
  }

  getMaxStartDate(): string {
    return addDays(parseApiDate(this.blanketJobInfo.startDate), longestPeriod).toISOString();
  }

  getMinEndDate(): string {
    return parseApiDate(this.blanketJobInfo.startDate).toISOString();
  }

  getMaxEndDate(start?: DateValue | null): string | null {
    const day = start ? addDays(parseApiDate(start), longestPeriod) : undefined;
    return day && !isNaN(day.getTime()) ? day.toISOString() : null;
  }

  getBlanketVacancyConfig() {
    return this.blanketVacancyService.getBlanketVacancyConfiguration();
  }

  getBlanketContractConfig(from?: Date, to?: Date) {
    return this.blanketContractService.getBlanketContractConfiguration(from, to);
  }

  validateBlanketVacancy(job: Job, info: BlanketJobInfo): Promise<ApiValidation> {
    return this.blanketVacancyService.validateBlanketVacancy(job, info);
  }

  validateBlanketContract(job: Job, info: BlanketJobInfo, candidateIds: readonly number[]) {
    if (!isBlanketJobInfoComplete(info)) return incomplete();
    return this.blanketContractService.validateBlanketContractForCandidates(job, info, candidateIds);
  }

  async inviteAllBlanketVacancy(job: Job, info: BlanketJobInfo): Promise<ApiCreated> {
    return expectCreated(await this.blanketVacancyService.inviteAllBlanketVacancy(job, info));
  }

  async invitePoolMembersForBlanketVacancy(
    job: Job,
    info: BlanketJobInfo,
    candidateIds: readonly number[],
  ): Promise<ApiCreated> {
    return expectCreated(await this.blanketVacancyService.invitePoolMembersForBlanketVacancy(job, info, candidateIds));
  }

  async getPoolMembersForBlanketVaca(job: Job, info: BlanketJobInfo): Promise<BlanketPoolMembersResult> {
    if (!info.roster || !info.endDate) return incomplete();
    const answer = await this.blanketFrVacancyService.getPoolMembersForBlanketVaca(job, info);
    const { isJobValid, jobErrors = [], candidates: validations } = answer;
    if (isJobValid === false) return { type: 'job', isValid: false, errors: jobErrors };
    const [people, members] = await Promise.all([
      firstValueFrom(
        this.sharedCandidatesService.getCandidatesBasicInformation(validations.map(({ candidateId }) => candidateId)),
      ),
      firstValueFrom(this.sharedCustomerPoolService.getCustomerPoolMembers()),
    ]);
    const candidates = validations.flatMap(({ candidateId, isValid, validationMessages }) => {
      const person = people.find(({ id }) => id === candidateId);
      const member = members.find((one) => one.candidateId === candidateId);
      if (!person || !member) return [];
      const { type, labelIds } = member;
      return [{ ...person, type, labelIds, isValid, validationMessages }];
    });
    return { type: 'candidates', candidates };
  }

  createBlanketContract(job: Job, info: BlanketJobInfo, candidateIds: readonly number[]): Promise<unknown> {
    if (!isBlanketJobInfoComplete(info)) return incomplete();
    return this.blanketContractService.createBlanketContractForCandidates(job, info, candidateIds);
  }
}

/** Without a number there is no vacancy. */
function expectCreated({ id }: Partial<ApiCreated>): ApiCreated {
  if (id === undefined) throw new Refusal([]);
  return { id };
}
