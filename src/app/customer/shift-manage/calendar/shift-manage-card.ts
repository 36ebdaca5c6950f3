import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PaidBreakType } from '#core/common/money/paid-break';
import { HireStatus, MissedHireStatus } from '#core/common/work/hire-status';
import { InstantContractType, JobType } from '#core/common/work/job-kinds';
import { Side } from '#core/common/app/navigation-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { lastStop } from '#core/common/dates/shift-timing';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import type { ShiftCalendarCandidate, ShiftCalendarEntry } from '#domain/jobs/shift-calendar';
import { prolongJob } from '#shared/doors/customer/job-create';
import { candidateOfJob, jobCandidates, jobShifts } from '#shared/doors/customer/job-manage';
import { confirmHours, endJobDay } from '#shared/doors/customer/shift-manage';
import { conversation } from '#shared/doors/messaging';
import { CallNumberService } from '#shared/phone/call-number-service';
import { InstantContractTag } from '#shared/work/badges/instant-contract-tag';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { CustomerTodoController } from '#customer/shared/customer-todo-controller';
import { prolongHours } from '../prolong-hours/prolong-hours';
import { feedbackOverview, shiftCandidates } from '../shift-doors';
import { ShiftManageController } from '../shift-manage-controller';
import { getRemainingSettings, ownHoursOf, toProlongCandidate } from './calendar-candidates';
import { isExpected, isUnconfirmed, stateOf } from './candidate-states';
import { CalendarPersonRow } from './person-row';

const { Accepted, CancelledByCandidate, ChangeRequest, Frozen, Offered, TooLate } = NegoStatus;
const { ConfirmedByCandidate, ConfirmedByCustomer, NotPaid, Paid, Refused } = HireStatus;

/** States after which there is feedback to show. */
const endedHires: readonly HireStatus[] = [
  ...[ConfirmedByCustomer, ConfirmedByCandidate, Refused, Paid, NotPaid],
  ...MissedHireStatus,
];
const withProfile: readonly NegoStatus[] = [Accepted, Offered, Frozen, ChangeRequest];
const eightPM = 20 * 60;
const midnight = 24 * 60;

/** One shift or job day: who works, how it stands with each of them, and what the customer can do now. */
@Component({
  selector: 'brx-shiftmanage-card',
  imports: [
    Button,
    CalendarPersonRow,
    Icon,
    InstantContractTag,
    Label,
    Row,
    ShiftHoursComponent,
    TranslatePipe,
    VacancyTypeBadge,
  ],
  templateUrl: './shift-manage-card.html',
  styleUrl: './calendar-card.scss',
  host: { class: 'rows' },
})
export class ShiftManageCardComponent {
  private readonly alertService = inject(BrxAlertService);
  private readonly callNumberService = inject(CallNumberService);
  protected readonly ctrl = inject(ShiftManageController);
  private readonly doors = inject(Doors);
  private readonly todoController = inject(CustomerTodoController);

  readonly model = input.required<ShiftCalendarEntry>();
  /** Given when another job of that day has the same name and hours. */
  readonly place = input<string>();
  readonly showTypeBadge = input(false);
  /** Hours or people have changed. */
  readonly refreshData = output();
  protected readonly opening = action();

  protected readonly isJobDay = computed(() => this.model().jobtype === JobType.Jobday);
  protected readonly hasOpenHours = computed(
    () => this.model().variablehours || this.model().jobtype === JobType.Availability,
  );
  protected readonly isInstant = computed(() => this.model().instantcontracttype !== InstantContractType.None);
  protected readonly hasPaidBreak = computed(
    () => this.model().parts.length > 1 && this.model().paidbreak !== PaidBreakType.unpaid && !this.isJobDay(),
  );
  protected readonly people = computed(() =>
    this.model().candidates.map((candidate) => ({
      candidate,
      state: stateOf(candidate, this.model().shiftpassed, this.isJobDay()),
      isOpen: !!this.leadFrom(candidate),
      ownHours: ownHoursOf(candidate, this.model()),
      isIncomplete: getRemainingSettings(candidate) > 0,
      canCall: candidate.negostatus === Accepted && !!candidate.candphone && !this.model().shiftpassed,
    })),
  );

  // What can be done now

  protected readonly canChoose = computed(() => {
    const { shiftpassed, selected, totalreqchange, nr, interested } = this.model();
    return !shiftpassed && selected + totalreqchange < nr && interested > 0;
  });
  protected readonly showFeedbackOption = computed(() => {
    const { shiftpassed, shiftstarted } = this.model();
    return (shiftpassed || shiftstarted) && this.expected().some((one) => isUnconfirmed(one, shiftpassed));
  });
  protected readonly canProlong = computed(() => {
    const isStillValidSf = this.ctrl.customer.subfunctions.some(({ id }) => id === this.model().sfId);
    const isReady = this.model().candidates.some((one) => !getRemainingSettings(one) && one.ready);
    return isStillValidSf && isReady && !!this.accepted().length;
  });
  protected readonly canExtendDimona = computed(() => this.model().candidates.some(({ canExtend }) => canExtend));
  protected readonly shownightWarning = computed(() => {
    const last = lastStop([...this.model().parts]);
    return last > eightPM && last < midnight;
  });
  private readonly accepted = computed(() =>
    this.model().candidates.filter(({ negostatus }) => negostatus === Accepted),
  );
  private readonly expected = computed(() =>
    this.model().candidates.filter((candidate) => isExpected(candidate, this.isJobDay())),
  );

  /** Days of freelance work have cards of their own. */
  private readonly job = computed(() => ({ jobId: this.model().job, freelance: false }));

  protected showJobShifts(): Promise<unknown> {
    return this.doors.open(jobShifts, { ...this.job(), side: Side.right, fromPlanning: true });
  }

  protected showCandidates(): Promise<unknown> {
    return this.doors.open(jobCandidates, this.job());
  }

  protected doNavigation(candidate: ShiftCalendarCandidate): Promise<void> {
    return this.opening.run(async () => this.leadFrom(candidate)?.());
  }

  /** Where somebody's row leads, if anywhere. */
  private leadFrom(candidate: ShiftCalendarCandidate): (() => Promise<unknown>) | undefined {
    const { job, parts: planned } = this.model();
    const { id: candid, negotiation, shift: id, parts = planned } = candidate;
    const { negostatus, hirestatus, notificationId, responded } = candidate;
    if (negostatus === TooLate) return () => this.doors.open(jobCandidates, { ...this.job(), fromPlanning: true });
    if (negostatus === CancelledByCandidate && hirestatus !== Refused) {
      if (!responded && notificationId) return () => this.todoController.openJobCanceledScreenFromNoti(notificationId);
      return () => this.doors.open(jobCandidates, { ...this.job(), fromPlanning: true, checkInterested: true });
    }
    if (negostatus === Accepted && endedHires.includes(hirestatus))
      return () => this.doors.open(feedbackOverview, { candid, negotiation, id, parts, hirestatus });
    if (withProfile.includes(negostatus)) return () => this.doors.open(candidateOfJob, { negotiation, job });
    return undefined;
  }

  /** Shows the phone number, with a button that calls it. */
  protected async showCandPhone(candidate: ShiftCalendarCandidate): Promise<void> {
    const { value } = await this.alertService.alertP({
      header: this.ctrl.nameOf(candidate),
      message: candidate.candphone.replace(/[^\d+ ]/g, ''),
      buttons: [
        { text: this.ctrl._('JobManage.chat'), value: 'chat', cssClass: 'alert-button-outline' },
        { text: this.ctrl._('JobManage.call'), value: 'call' },
      ],
    });
    if (value === 'call') await this.callNumberService.callNumber(candidate.candphone);
    if (value === 'chat') await this.doMessage(candidate);
  }

  private doMessage({ id: candidate }: ShiftCalendarCandidate): Promise<unknown> {
    return this.doors.open(conversation.customer, { customer: this.ctrl.customer.id, candidate });
  }

  protected doFeedback(): Promise<void> {
    return this.opening.run(() => this.openFeedback());
  }

  private async openFeedback(): Promise<unknown> {
    const { at: date, shiftid: shift, job: jobId } = this.model();
    if (this.isJobDay()) return this.doors.open(endJobDay, { date, shift });
    const [first, ...others] = this.expected();
    if (!others.length) return this.doors.open(confirmHours, { negotiationId: first.negotiation });
    if (await this.ctrl.stopsAtCostCenters()) return undefined;
    const candidates = this.expected().map((one) => new Candidate(one));
    return this.doors.open(shiftCandidates, { candidates, jobId, type: 'feedback' });
  }

  protected async doProlong(): Promise<void> {
    const { job: jobId, candidates: entries } = this.model();
    const candidates = entries.map(toProlongCandidate);
    if (candidates.length > 1) return this.doors.open(shiftCandidates, { candidates, jobId, type: 'prolong' });
    await this.doors.open(prolongJob, { jobId, candidates });
    this.refreshData.emit();
  }

  protected async goToDimonaHours(): Promise<void> {
    if (await prolongHours(this.ctrl.brxModalService, this.model())) this.refreshData.emit();
  }
}
