import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { parseApiDate } from '#core/common/dates/dates';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { ShiftCalendarCandidate, ShiftCalendarEntry } from '#domain/jobs/shift-calendar';
import { SharedLogic } from '#shared/dialogs/shared-logic';
import { candidateOfJob } from '#shared/doors/customer/job-manage';
import { endJobDay } from '#shared/doors/customer/shift-manage';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CalendarPersonRow, type PersonState } from '../calendar/person-row';
import { isExpected, isUnconfirmed, stateOf } from '../calendar/candidate-states';
import { ShiftManageController } from '../shift-manage-controller';

const { Absent, ConfirmedByCustomer } = HireStatus;

/** Who came to a job day. It is done once nobody is left. */
@Component({
  selector: 'brx-shift-manage-end-jobday',
  imports: [Button, CalendarPersonRow, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="heading()">
      @if (jobday(); as day) {
        <p>{{ 'shiftManage.whoCame' | translate }}</p>
        @for (person of invited(); track person.negotiation) {
          <div class="rows">
            <brx-calendar-person
              [name]="ctrl.nameOf(person)"
              [picture]="person.candpicttinyurl"
              [type]="person.type"
              [state]="isWaiting(person) ? undefined : stateOf(person)"
              (open)="showCandidateDetail(person)"
            />
            @if (isWaiting(person)) {
              <div class="answers">
                <bxs-button class="outline" [loading]="sending()" (click)="markAbsent(person)">
                  {{ 'tk.absent' | translate }}
                </bxs-button>
                <bxs-button [loading]="sending()" (click)="markPresent(person)">
                  {{ 'jobday.present' | translate }}
                </bxs-button>
              </div>
            }
          </div>
        }
      }
    </brx-screen>
  `,
  styles: `
    .answers {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
      padding: var(--space-3) var(--space-4);

      bxs-button {
        flex: 1;
      }
    }
  `,
})
export class EndJobdayPage extends BasePage {
  readonly screenName = 'Shift-manage-feedback-overview';
  override readonly route = 'customer/shift-manage/end-jobday';
  override readonly ctrl = inject(ShiftManageController);
  private readonly alertService = inject(BrxAlertService);
  private readonly custJobService = inject(CustJobService);
  private readonly doors = inject(Doors);
  private readonly formats = inject(Formats);
  private readonly once = inject(Once);
  private readonly sharedLogicService = inject(SharedLogic);

  private readonly given = inputOf(endJobDay);
  protected readonly jobday = signal<ShiftCalendarEntry | undefined>(undefined);
  protected readonly invited = computed(() => this.jobday()!.candidates.filter((one) => isExpected(one, true)));
  protected readonly heading = computed(() => `${this._('tk.jobday')} ${this.formats.date(this.given?.date, 'short')}`);
  protected readonly sending = action();
  protected readonly stateOf = (candidate: ShiftCalendarCandidate): PersonState | undefined =>
    stateOf(candidate, true, true);

  protected override async brxGetData(): Promise<void> {
    if (!this.given?.shift) return this.backToOpener();
    this.jobday.set(await this.findJobDay(parseApiDate(this.given.date), this.given.shift));
  }

  /** Reads the day page by page until the job day turns up. */
  private async findJobDay(date: Date, shiftId: number): Promise<ShiftCalendarEntry> {
    for (let offset = 0; ;) {
      const { shifts } = await this.custJobService.getShiftsForDate(date, offset, 0);
      const found = shifts.find(({ jobtype, shiftid }) => jobtype === JobType.Jobday && shiftid === shiftId);
      if (found) return found;
      if (!shifts.length) throw new Refusal([{ message: this._('shiftManage.jobDayGone') }]);
      offset += shifts.length;
    }
  }

  protected readonly isWaiting = (person: ShiftCalendarCandidate): boolean => isUnconfirmed(person, true);

  protected showCandidateDetail({ negotiation }: ShiftCalendarCandidate): Promise<void> {
    return this.sending.run(() => this.doors.open(candidateOfJob, { negotiation, job: this.jobday()!.job }));
  }

  protected markPresent(candidate: ShiftCalendarCandidate): Promise<void> {
    return this.end(candidate, ConfirmedByCustomer, async () => {
      const { value } = await this.alertService.ask({
        header: 'jobday.addtofavorite',
        message: 'endjobday.newfavorite.assignlabel',
        params: { name: this.ctrl.nameOf(candidate) },
        no: 'tk.no',
        yes: 'tk.yes',
      });
      const { sfId, at } = this.jobday()!;
      const label = this.sharedLogicService.getEndJobdayLabel(this.ctrl.customer.subfunctions, sfId, at);
      const { id, negotiation } = candidate;
      const send = () => this.custJobService.markCandidateAsPresent(id, negotiation, value === 'OK', label);
      const isMarked = () => this.isMarked(candidate, ConfirmedByCustomer);
      return value && this.once.change(['present', negotiation, value], send, isMarked);
    });
  }

  protected markAbsent(candidate: ShiftCalendarCandidate): Promise<void> {
    return this.end(candidate, Absent, async () => {
      const question = { header: this.ctrl.nameOf(candidate), message: this._('jobday.alert.absent') };
      const isSure = await this.alertService.alertYesNo(question);
      const send = () => this.custJobService.markCandidateAsAbsent(candidate.id, candidate.negotiation);
      return (
        isSure && this.once.change(['absent', candidate.negotiation], send, () => this.isMarked(candidate, Absent))
      );
    });
  }

  /** `send` asks first, and resolves with nothing if the customer thinks better of it. */
  private end(candidate: ShiftCalendarCandidate, hirestatus: HireStatus, send: () => Promise<unknown>): Promise<void> {
    return this.sending.run(send, (answer) => answer && this.mark(candidate, hirestatus));
  }

  private async isMarked({ negotiation }: ShiftCalendarCandidate, hirestatus: HireStatus): Promise<boolean> {
    await this.brxGetData();
    return !!this.jobday()?.candidates.some((one) => one.negotiation === negotiation && one.hirestatus === hirestatus);
  }

  private async mark({ negotiation }: ShiftCalendarCandidate, hirestatus: HireStatus): Promise<void> {
    this.jobday.update(
      (day) =>
        day && {
          ...day,
          candidates: day.candidates.map((one) => (one.negotiation === negotiation ? { ...one, hirestatus } : one)),
        },
    );
    await this.checkRemainingCandidatesLeft();
  }

  private async checkRemainingCandidatesLeft(): Promise<void> {
    if (this.invited().some((candidate) => this.isWaiting(candidate))) return;
    await (this.given?.fromHome ? this.goRoot() : this.goBack());
  }
}
