import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { parseApiDate } from '#core/common/dates/dates';
import { NegoStatus } from '#core/common/work/nego-status';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import { Job } from '#domain/jobs/job';
import { jobCandidates } from '#shared/doors/customer/job-manage';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { wideWindow } from '#shared/frame/wide-window';
import { JobShifts } from '#shared/work/shift-times/job-shifts';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { hasSeveralContractTypes } from '#customer/shared/contract-type';
import { isFreelanceJob, JobManageController, type ScreenOrigin } from '../job-manage-controller';
import { toSections } from './candidate-sections';
import { ShiftCandComponent } from './shift-cand-component';

/** Everybody who has to do with a job, by how far they are. */
@Component({
  selector: 'brx-shift-cands',
  imports: [
    Button,
    DateFormatPipe,
    JobShifts,
    Label,
    Picture,
    ScreenFrame,
    ShiftCandComponent,
    ShiftHoursComponent,
    TranslatePipe,
  ],
  templateUrl: './shift-cands-page.html',
  styleUrl: './shift-cands-page.scss',
})
export class ShiftCandsPage extends BasePage {
  readonly screenName = 'Job-shift-candidates';
  override readonly route = 'customer/job-manage/candidates';
  override readonly ctrl = inject(JobManageController);
  private readonly alertService = inject(BrxAlertService);

  private readonly input = inputOf(jobCandidates);
  protected readonly freelance = isFreelanceJob(this.input);
  protected readonly origin: ScreenOrigin = this.input ?? {};
  private alertDidShow = false;

  protected readonly job = computed(() => this.ctrl.jobWith(this.input?.jobId));
  protected readonly sections = computed(() => {
    const job = this.job();
    return job ? toSections(job.candidates ?? [], Job.isJobday(job)) : [];
  });
  protected readonly isWide = wideWindow();
  /** The columns of a table of people and days, where there is room for one. Old shifts may have people, too. */
  protected readonly days = computed(() => {
    const job = this.job();
    if (!job?.candidates?.length || !this.isWide()) return undefined;
    const shifts = [...job.candidates.flatMap((one) => one.shifts), ...job.shifts];
    const startOf = ({ at, parts }: JobShift) => parseApiDate(at).getTime() + parts[0].start;
    return [...new Map(shifts.map((shift) => [shift.id, shift])).values()].sort((a, b) => startOf(a) - startOf(b));
  });
  protected readonly invites = computed(() => !!this.job() && this.ctrl.showButtonInviteNonFavorites());
  protected readonly inviting = action();

  protected readonly showType = hasSeveralContractTypes();

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener(); // A reload has lost it.
    const { jobId, checkInterested } = this.input;
    await (this.freelance ? this.ctrl.getFreelanceCandidates(jobId) : this.ctrl.getJobCandidates(jobId));
    if (checkInterested) this.doCheckInterested();
  }

  /** Customers who come from a cancelled job look for a replacement: tells them once if nobody has applied. */
  private doCheckInterested(): void {
    const hasInterested = this.sections().some(({ status }) => status === NegoStatus.Interested);
    if (hasInterested || this.alertDidShow) return;
    this.alertDidShow = true;
    void this.alertService.alertOk(this._('todo.jobcanceled.noInterested.message'));
  }

  protected inviteNonFavorites(): Promise<void> {
    return this.inviting.run(
      () => this.ctrl.inviteNonFavorites(this.freelance),
      () => this.ctrl.showInvited(),
    );
  }
}
