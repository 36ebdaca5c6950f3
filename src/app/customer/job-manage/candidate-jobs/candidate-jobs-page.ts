import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { listOf } from '#core/common/values/values';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { Job } from '#domain/jobs/job';
import { jobCandidates, jobsOfCandidate } from '#shared/doors/customer/job-manage';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { JobManageController } from '../job-manage-controller';
import { addressOf } from '../managed-job';

/** For which job does the customer want this candidate? */
@Component({
  selector: 'brx-candidate-jobs',
  imports: [Label, PeriodPipe, Row, ScreenFrame, TranslatePipe, VacancyTypeBadge],
  template: `
    <brx-screen [page]="this" [heading]="'nav.jobs' | translate">
      @if (jobs().length) {
        <div class="rows">
          @for (job of jobs(); track job.id) {
            <bxs-row [name]="job.functionName()" (open)="openJobCandidates(job)">
              @if (freelanceIds.length) {
                <brx-vacancy-type-badge [type]="isFreelance(job) ? 'Freelance' : 'Interim'" />
              }
              <bxs-label icon="calendar">{{ job.shifts[0]?.at | period: job.shifts.at(-1)?.at }}</bxs-label>
              <bxs-label icon="clock">
                {{ (job.shifts.length === 1 ? 'JobManage.singleshift' : 'JobManage.multipleshifts') | translate }}
              </bxs-label>
              <bxs-label icon="location-dot">{{ addressOf(job, ctrl.brxApp.getCurrentCountry()) }}</bxs-label>
            </bxs-row>
          }
        </div>
      } @else {
        <p class="card message" role="status">{{ 'jobmanage.noJobsForCandidate' | translate }}</p>
      }
    </brx-screen>
  `,
})
export class CandidateJobsPage extends BasePage {
  readonly screenName = 'Jobs';
  override readonly route = 'customer/job-manage/candidate-jobs';
  override readonly ctrl = inject(JobManageController);
  private readonly doors = inject(Doors);

  private readonly input = inputOf(jobsOfCandidate);
  protected readonly freelanceIds = listOf(this.input?.freelanceIds);
  protected readonly jobs = signal<readonly Job[]>([]);
  protected readonly addressOf = addressOf;

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener(); // A reload has lost it.
    const { candidateId, jobIds } = this.input;
    const { jobs } = succeed(await this.ctrl.getCandidateJobs(candidateId, listOf(jobIds)));
    this.jobs.set(jobs.map((record) => new Job(record)));
  }

  protected openJobCandidates(job: Job): Promise<unknown> {
    const { candidateId, candidateName, forInterview } = this.input!;
    if (forInterview) return this.ctrl.scheduleinterview(job, candidateId, candidateName);
    return this.doors.open(jobCandidates, { jobId: job.id, freelance: this.isFreelance(job), fromChat: true });
  }

  protected isFreelance({ id }: Job): boolean {
    return this.freelanceIds.includes(id);
  }
}
