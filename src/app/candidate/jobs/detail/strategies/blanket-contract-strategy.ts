import { inject } from '@angular/core';
import { firstValueFrom, forkJoin, type Observable, of } from 'rxjs';
import type { ApiBlanketVacancyForCandidate } from '../../../../api/fr/models/blanket-invites';
import { NegoStatus } from '../../../../core/common/nego-status';
import { CandidateBlanketContractService } from '../../../../domain/contracts/candidate-blanket-contract-service';
import { CandidateCustomerSubfunctionService } from '../../../../domain/customers/candidate-customer-subfunction-service';
import { SharedCustomerService } from '../../../../domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '../../../../domain/jobs/candidate-job-details';
import { describeRoster } from '../../../../domain/vacancies/roster-overview';
import type { MissingRequirement } from '../../../../shared/account/missing-information/candidate-missing-information-service';
import type { Next } from '../next';
import {
  headerOfRegularWork,
  mapBlanketWorkToJobDetails,
  type RegularWork,
  toRegularWork,
} from './blanket-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import { stateLines } from './job-header';
import { actionsOf, jobTabOf } from './job-tabs';
import type {
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  JobTabViewModel,
  ShiftsTabViewModel,
} from './job-view-models';
import { noShifts } from './no-shifts';

const statuses: Readonly<Record<string, NegoStatus | undefined>> = {
  Offered: NegoStatus.Offered,
  Accepted: NegoStatus.Accepted,
  Declined: NegoStatus.Declined,
  Revoke: NegoStatus.Rejected,
  TooLate: NegoStatus.TooLate,
};

/** A contract for regular work, offered or agreed on. */
export class BlanketContractStrategy extends JobDetailsStrategy {
  readonly type = 'blanketContract';
  override readonly asksBeforeAccepting = true;
  private readonly contractService = inject(CandidateBlanketContractService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly subfunctionService = inject(CandidateCustomerSubfunctionService);
  private work!: RegularWork;

  getDetails(id: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.unlessGone(async () => {
      const contract = await firstValueFrom(this.contractService.getBlanketContractById(id));
      const [customer, [sheet]] = await firstValueFrom(
        forkJoin([
          this.customerService.get(Number(contract['customerId'])),
          this.subfunctionService.getCustomerSubfunctions([contract.customerSubfunctionId]),
        ]),
      );
      const [from, to] = [contract.from, contract.to].map((date) => date.toISOString());
      this.work = toRegularWork({ ...contract, from, to });
      const work = { ...contract, from, to } as unknown as Partial<ApiBlanketVacancyForCandidate>;
      const status = statuses[contract.status ?? ''];
      return mapBlanketWorkToJobDetails(id, work, customer, sheet?.subfunction.name, status);
    });
  }

  getMissingRequirements(): Observable<readonly MissingRequirement[]> {
    return of([]);
  }

  override async acceptOffer(id: number): Promise<Next> {
    await this.contractService.acceptBlanketOffer(id);
    return this.jobDetailCtrl.done({ screen: 'canAcceptedBlanketOffer' });
  }

  override declineOffer(id: number): Promise<unknown> {
    return this.contractService.declineBlanketOffer(id);
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const states = stateLines(job.status, false);
    // Only single days of it can be cancelled, once they are planned.
    const config = { ...states.offerAccepted.config, canCancel: false };
    return { ...headerOfRegularWork(job, this.work), ...states, offerAccepted: { ...states.offerAccepted, config } };
  }

  protected override jobTabOf(job: CandidateJobDetails): JobTabViewModel {
    const { features } = this.jobDetailCtrl;
    return {
      ...jobTabOf(job, features),
      blanketRoster: describeRoster(this.work.roster, (key) => this.jobDetailCtrl._(key)),
    };
  }

  protected shiftsTabOf(): ShiftsTabViewModel {
    return noShifts;
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    const isAvailable = job.status === NegoStatus.Offered;
    return { ...actionsOf(job), acceptOffer: { isAvailable, transKey: 'jobdetail.acceptoffer' } };
  }
}
