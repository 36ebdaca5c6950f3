import { Component, computed, inject, signal } from '@angular/core';
import { isSameTiming } from '#core/common/dates/shift-timing';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Refusal, succeed } from '#core/transport/refusal';
import type { ChangedShift } from '#domain/jobs/cand-job-service';
import { hourlyWageKey } from '#domain/jobs/hourly-wage';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { changedShift } from '#shared/doors/candidate/jobs';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { askSchooldayReason } from '../accept/schoolday-reason';
import { changedMeanwhile } from '../as-read';
import { ChangeRequest, type RequestedChange } from './change-request';
import { hoursText } from './hours-text';

/** The candidate's answer to a customer who wants other hours, or no shift at all. */
@Component({
  selector: 'brx-changed-shift',
  imports: [ChangeRequest],
  template: `
    <brx-change-request
      [page]="this"
      [request]="request()"
      [deleting]="deleting"
      [canDecline]="!isJobday()"
      [answering]="answering()"
      (answered)="doRespond($event ? 'A' : 'D')"
    />
  `,
})
export class ChangedShiftPage extends BasePage {
  override readonly screenName = 'Shift-changed';
  override readonly route = changedShift.address;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly alerts = inject(BrxAlertService);
  private readonly formats = inject(Formats);
  private readonly modals = inject(BrxModalService);

  private readonly input = inputOf(changedShift);
  protected readonly deleting = Boolean(this.input?.deleting);
  private readonly oldShift = signal<ChangedShift | undefined>(undefined);
  private readonly newShift = signal<ChangedShift | undefined>(undefined);
  private readonly reason = signal('');
  protected readonly answering = action();

  /** Changes of a job day are only told: nothing was agreed that could be kept. */
  protected readonly isJobday = computed(() => this.oldShift()?.jobtype === JobType.Jobday);

  /** What stays the same stands once. */
  protected readonly request = computed((): RequestedChange | undefined => {
    const before = this.oldShift();
    if (!before) return undefined;
    const now = this.deleting ? before : (this.newShift() ?? before);
    const fact = (label: string, tell: (shift: ChangedShift) => string) => ({
      label,
      before: this.deleting ? undefined : tell(before),
      now: tell(now),
    });
    const practical = this.deleting ? this.reason() : now.practical;
    const { commercialname: company, customerstorypict1url: picture, subfunctionname: work } = before;
    const facts = [
      fact('tk.date', ({ at }) => this.formats.date(at, 'DD d Mx')),
      fact('tk.time', ({ parts }) => hoursText(parts.map(({ start: from, stop: to }) => ({ from, to, break: 0 })))),
      ...(this.isJobday() ? [] : [fact('changedShift.wage', (shift) => this.wageOf(shift))]),
      ...(practical
        ? [{ label: this.deleting ? 'jobdetail.reason' : 'changedShift.practical', before: undefined, now: practical }]
        : []),
    ];
    return { company, picture, work, facts };
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener();
    try {
      const { oldShift, newShift, reason } = succeed(await this.ctrl.getChangedShiftScreen(this.input.negoId));
      this.oldShift.set(oldShift);
      this.newShift.set(newShift);
      this.reason.set(reason.at(0)?.reason ?? '');
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      await this.tellThatItIsSettled(this.input.negoId);
    }
  }

  private async tellThatItIsSettled(negoId: number): Promise<void> {
    const { value } = await this.alerts.alertP({
      message: this._(this.deleting ? 'cancelShift.alreadyseen' : 'editshift.alreadyseen'),
      buttons: [
        { text: this._('editshift.alreadyseen.showJobDetail'), value: 'showdetail', cssClass: 'alert-button-outline' },
        { text: this._('tk.ok'), value: 'OK' },
      ],
    });
    if (this.brxRouter.top() !== this.visit) return;
    await this.goBack();
    if (value === 'showdetail')
      await this.ctrl.navManager.candidate.goToJobDetail({ type: 'fixedContract', negoId, originView: 'changedShift' });
  }

  protected doRespond(answer: 'A' | 'D'): Promise<void> {
    const { negoId } = this.input!;
    return this.answering.run(
      async () => {
        if (this.deleting) return succeed(await this.ctrl.responseCancelShift(negoId, answer));
        const isSchoolDay = this.features['minorschoolvalidation'] && this.newShift()?.isschoolday;
        const reason = isSchoolDay ? await askSchooldayReason(this.modals) : 0;
        // Without a reason nothing is sent.
        if (reason === undefined) return undefined;
        const agreed = answer === 'A' ? this.newShift() : this.oldShift();
        if (answer === 'A') await this.demandAsRead(negoId);
        return succeed(await this.ctrl.responseChangedShift(negoId, answer, reason, agreed));
      },
      (isSent) => isSent && this.goBack(),
    );
  }

  /** The company can take back what it asks, and ask for other hours. */
  private async demandAsRead(negoId: number): Promise<void> {
    const { newShift: now } = await this.ctrl.getChangedShiftScreen(negoId);
    const read = this.newShift();
    if (now && read && !isSameTiming(now, read)) throw changedMeanwhile();
  }

  private wageOf({ target, showhourlywage, nett, nph, gph }: ChangedShift): string {
    if (target === JobTarget.Volunteer) return this._('jobdetail.volunteer');
    if (!showhourlywage) return `${this.formats.amount(nett)} ${this._('jobdetail.netto')}`;
    return joinFacts(`${this.formats.amount(nph || gph)}/${this._('hoursshort')}`, this._(hourlyWageKey(nph)));
  }
}
