import { inject, Injectable } from '@angular/core';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { Once } from '#core/transport/once';
import type { Job } from '#domain/jobs/job';
import { detailsOf } from '#domain/jobs/job-content';
import { JobDraft } from '#domain/jobs/job-draft';
import { BlanketJobController } from '#domain/vacancies/blanket-job-controller';
import { SharedUnifiedVacancyService } from '#domain/vacancies/shared-vacancy-unified-customer-service';

/** Makes a long job, once. */
@Injectable({ providedIn: 'root' })
export class BlanketSending {
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly draft = inject(JobDraft);
  private readonly once = inject(Once);
  private readonly vacancies = inject(SharedUnifiedVacancyService);

  /** Nobody in particular: everybody who matches. */
  async invite(candidateIds: readonly number[]): Promise<void> {
    const { blanketJobInfo: info } = this.blanketJobs;
    const job = this.draft.job() as Job;
    const send = () =>
      candidateIds.length
        ? this.blanketJobs.invitePoolMembersForBlanketVacancy(job, info, candidateIds)
        : this.blanketJobs.inviteAllBlanketVacancy(job, info);
    const work = job.customer?.subfunctions.find(({ id }) => id === job.subfunction)?.customerSubfunctionId;
    const days = [info.startDate, info.endDate!].map(dateTimeToDateString);
    const content = ['LegacyBlanketInterim', work, ...days] as const;
    await this.once.create({
      content,
      details: [detailsOf(job), info, candidateIds],
      send,
      find: () => this.vacancies.findSame(content),
    });
  }
}
