import { inject, Injectable } from '@angular/core';
import { parseApiDate } from '#core/common/dates/dates';
import { UserDomain } from '#core/common/identity/user-domain';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { quietly } from '#core/errors/quietly';
import { BaseController } from '#core/pages/base-controller';
import { ClientApiError, Refusal, succeed } from '#core/transport/refusal';
import { SharedCandidateUnifiedContractsService } from '#domain/contracts/shared-candidate-unified-contracts-service';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf, isAgreed } from '#domain/jobs/job-days';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { SuccessState } from '#shared/frame/success/success-kinds';
import { NoJobFoundModal } from '#shared/work/no-job-found-modal';
import type { Next } from './next';

/** The offer that a candidate has open, for the screens that lead from it to a contract. */
@Injectable({ providedIn: 'root' })
export class JobDetailController extends BaseController {
  private readonly candJobService = inject(CandJobService);
  private readonly contracts = inject(SharedCandidateUnifiedContractsService);
  private readonly modalService = inject(BrxModalService);

  jobDetails?: CandidateJobDetails;
  /** Settings that the wage depends on may have changed meanwhile. */
  hasToRefetchJobDetails = false;
  /** Where the offer was opened from. */
  originView = 'unknown';

  /** By a negotiation ("nego") or by the job itself. Nothing when there is no such job any more. */
  getJobDetails(id: number, kind?: 'nego'): Promise<CandidateJobDetails | null> {
    return this.unlessGone(async () => {
      const { getJobDetails, getJobDetailsFromNego } = this.candJobService;
      const request = kind === 'nego' ? getJobDetailsFromNego : getJobDetails;
      const job = succeed(await request.call(this.candJobService, id)).jobDetails;
      return { ...job, isRegular: await this.isRegularWork(job) };
    });
  }

  /** Only the list of contracts tells such days from those of another job. */
  private async isRegularWork(job: CandidateJobDetails): Promise<boolean> {
    const { id, candidateid, shifts } = job;
    const opened = shifts.find((shift) => shift.id === id);
    if (!opened || shifts.length < 2 || !isAgreed(job)) return false;
    const day = parseApiDate(opened.at);
    const contracts = await quietly(this.contracts.getUnifiedCandidateContracts(candidateid, day, day));
    const own = contracts?.find(({ hires }) => hires?.some(({ negotiationId }) => negotiationId === id));
    return own?.contractType === ApiContractType.LegacyBlanketInterim;
  }

  getVacanciesDetail(inviteId: number): Promise<CandidateJobDetails | null> {
    return this.unlessGone(async () => succeed(await this.candJobService.getVacancyDetails(inviteId)).result);
  }

  async unlessGone<Job>(read: () => Promise<Job>): Promise<Job | null> {
    try {
      return await read();
    } catch (error) {
      const isGone = error instanceof ClientApiError ? [404, 418].includes(error.statusCode) : error instanceof Refusal;
      if (!isGone) throw error;
      return null;
    }
  }

  /** For the screens: who only looks how things stand after a lost answer tells nobody. */
  tellThatItIsGone(): void {
    void this.modalService.modal(NoJobFoundModal);
  }

  async declineOffer(job: CandidateJobDetails): Promise<Next> {
    succeed(await this.candJobService.declineOffer(getAllNegotiationIds(job)));
    return this.done({ screen: 'declinedJob', jobtype: job.type });
  }

  /** Leads to the screen that says what has been done. */
  done({ screen, ...state }: SuccessState & Required<Pick<SuccessState, 'screen'>>): Next {
    return () => this.success(UserDomain.candidate, screen, { state });
  }
}

const idsOf = (shifts: readonly CandidateJobShift[]) => shifts.map(({ id }) => id).filter(Boolean);

export const getSelectedNegos = (job: CandidateJobDetails) => idsOf(daysOf(job).filter(({ selected }) => selected));
const getAllNegotiationIds = (job: CandidateJobDetails) => idsOf(daysOf(job));
