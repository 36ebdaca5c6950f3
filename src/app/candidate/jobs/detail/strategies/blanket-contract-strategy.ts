import { inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { NegoStatus } from '#core/common/work/nego-status';
import { isAsRead } from '#core/transport/refusal';
import { CandidateBlanketContractService } from '#domain/contracts/candidate-blanket-contract-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { changedMeanwhile } from '#candidate/jobs/as-read';
import type { Next } from '../next';
import { headerOfRegularWork, type RegularWork } from './blanket-job-details';
import { BlanketStrategy } from './blanket-strategy';
import { stateLines } from './job-header';
import { offerActionsOf } from './job-tabs';
import type { JobDetailActionsViewModel, JobHeaderViewModel } from './job-view-models';

const statuses: Readonly<Record<string, NegoStatus | undefined>> = {
  Offered: NegoStatus.Offered,
  Accepted: NegoStatus.Accepted,
  Paused: NegoStatus.Accepted,
  Declined: NegoStatus.Declined,
  Revoke: NegoStatus.Rejected,
  Resent: NegoStatus.Rejected,
  TooLate: NegoStatus.TooLate,
};

const termsOf = ({ gph, street, nr, city }: CandidateJobDetails, work: RegularWork) => ({
  ...work,
  gph,
  street,
  nr,
  city,
});

/** A contract for regular work, offered or agreed on. */
export class BlanketContractStrategy extends BlanketStrategy {
  readonly type = 'blanketContract';
  override readonly asksBeforeAccepting = true;
  private readonly contractService = inject(CandidateBlanketContractService);
  /** Another offer has taken its place. */
  private isResent = false;

  getDetails(id: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.unlessGone(async () => {
      const contract = await firstValueFrom(this.contractService.getBlanketContractById(id));
      const [from, to] = [contract.from, contract.to].map((date) => date.toISOString());
      this.isResent = contract.status === 'Resent';
      const work = { ...contract, customerId: Number(contract['customerId']), from, to };
      return this.describe(id, work, statuses[contract.status ?? '']);
    });
  }

  /** The company can send its offer anew, for another period. */
  override async acceptOffer(id: number): Promise<Next> {
    const read = termsOf(this.jobDetails()!, this.work);
    const now = await this.getDetails(id);
    if (now && !isAsRead(termsOf(now, this.work), read)) throw changedMeanwhile();
    await this.answer(id, NegoStatus.Accepted, () => this.contractService.acceptBlanketOffer(id));
    return this.jobDetailCtrl.done({ screen: 'canAcceptedBlanketOffer' });
  }

  override declineOffer(id: number): Promise<unknown> {
    return this.answer(id, NegoStatus.Declined, () => this.contractService.declineBlanketOffer(id));
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const states = stateLines(job.status, false);
    // Only single days of it can be cancelled, once they are planned.
    const config = { ...states.offerAccepted.config, canCancel: false };
    return {
      ...headerOfRegularWork(job, this.work),
      ...states,
      ...(this.isResent && {
        offerReceived: { ...states.offerReceived, isShown: true, transKey: 'jobdetail.offerathome' },
      }),
      offerAccepted: { ...states.offerAccepted, config },
    };
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return offerActionsOf(job);
  }
}
