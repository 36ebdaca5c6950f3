import { inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { NegoStatus } from '#core/common/work/nego-status';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { CandidateBlanketVacancyService } from '#domain/vacancies/candidate-blanket-vacancy-service';
import { headerOfRegularWork } from './blanket-job-details';
import { BlanketStrategy } from './blanket-strategy';
import { stateLines } from './job-header';
import { inviteActionsOf } from './job-tabs';
import type { JobDetailActionsViewModel, JobHeaderViewModel } from './job-view-models';

const statuses: Readonly<Record<string, NegoStatus | undefined>> = {
  Interested: NegoStatus.Interested,
  NotInterested: NegoStatus.NotInterested,
  Rejected: NegoStatus.Rejected,
  Accepted: NegoStatus.Accepted,
};

/** Regular work that the candidate is invited to, or wants. */
export class BlanketVacancyStrategy extends BlanketStrategy {
  readonly type = 'blanketVacancy';
  private readonly vacancyService = inject(CandidateBlanketVacancyService);
  private inviteId!: number;

  constructor(private readonly isApplication: boolean) {
    super();
  }

  getDetails(id: number): Promise<CandidateJobDetails | null> {
    const { vacancyService } = this;
    return this.jobDetailCtrl.unlessGone(async () => {
      const read = this.isApplication ? vacancyService.getByApplication(id) : vacancyService.getByInvite(id);
      const [invite, vacancy] = await firstValueFrom(read);
      this.inviteId = invite.inviteId ?? invite.id;
      return this.describe(id, vacancy, statuses[invite.status]);
    });
  }

  override async showInterest(): Promise<void> {
    const { id } = this.jobDetails()!;
    await this.answer(id, NegoStatus.Interested, () => this.vacancyService.accept(this.inviteId));
  }

  override async handleNotInterested(): Promise<void> {
    const { id } = this.jobDetails()!;
    await this.answer(id, NegoStatus.NotInterested, () => this.vacancyService.reject(this.inviteId));
  }

  override withdrawInterest(): Promise<void> {
    return this.handleNotInterested();
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    return {
      ...headerOfRegularWork(job, this.work),
      ...stateLines(job.status, false),
      showNotInterestedAfterAll: job.status === NegoStatus.Interested,
    };
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return inviteActionsOf(job);
  }
}
