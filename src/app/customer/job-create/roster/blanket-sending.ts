import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCreated } from '../../../api/core/models/shared';
import { type DateValue, isSameDay, parseApiDate } from '../../../core/common/dates';
import type { Job } from '../../../domain/jobs/job';
import { JobDraft } from '../../../domain/jobs/job-draft';
import { BlanketJobController } from '../../../domain/vacancies/blanket-job-controller';
import { SharedUnifiedVacancyService } from '../../../domain/vacancies/shared-vacancy-unified-customer-service';
import { LostAnswers } from '../wizard/lost-answers';

/** Makes a long job, once. */
@Injectable({ providedIn: 'root' })
export class BlanketSending {
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly draft = inject(JobDraft);
  private readonly vacancies = inject(SharedUnifiedVacancyService);
  private readonly lostAnswers = new LostAnswers<ApiCreated>();

  /** Nobody in particular: everybody who matches. */
  async invite(candidateIds: readonly number[]): Promise<void> {
    const { blanketJobInfo: info } = this.blanketJobs;
    const job = this.draft.job() as Job;
    const send = () =>
      candidateIds.length
        ? this.blanketJobs.invitePoolMembersForBlanketVacancy(job, info, candidateIds)
        : this.blanketJobs.inviteAllBlanketVacancy(job, info);
    const content = JSON.stringify([job.title, job.subfunction, job.description, info]);
    await this.lostAnswers.send(content, send, () => this.findSent(job.title ?? '', info.startDate, info.endDate!));
  }

  private async findSent(title: string, from: DateValue, to: DateValue): Promise<ApiCreated | undefined> {
    const isSame = (one: DateValue, other: DateValue) => isSameDay(parseApiDate(one), parseApiDate(other));
    const open = await firstValueFrom(this.vacancies.getCustomerOpenVacancies());
    return open.find(
      (one) =>
        one.vacancyType === 'LegacyBlanketInterim' &&
        (one.title ?? '') === title &&
        isSame(one.from, from) &&
        isSame(one.to, to),
    );
  }
}
