import { Component, inject, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { isSuccess } from '#core/common/wire/http-status';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { ErrorService } from '#core/errors/error-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Refusal, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { Calendar } from '#design-system/calendar/calendar';
import type { CalendarTap } from '#design-system/calendar/calendar';
import { toggleDay } from '#design-system/calendar/calendar-page';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Icon } from '#design-system/icon/icon';
import type { Occupancy } from '#domain/profile/occupancies';
import { CandidateJobsController } from '#shared/work/candidate-jobs-controller';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { MultiTimeRangeComponent } from '#shared/forms/time-ranges/multi-time-range-component';
import {
  type DayAvailability,
  type DayHours,
  findWrongTimeSlots,
  getAllSelectableDays,
  getFirstSelectableDay,
  getFreeDays,
  getMultiTimeRangeInput,
  getToldHours,
  numberOfDaysInSelection,
  toDayAvailabilities,
} from './availability-days';
import { MiniJobLimits } from './mini-job-limits';
import { MiniJobQuestions } from './mini-job-questions';

/** On which of the fourteen days from next Monday the candidate can work, and when. */
@Component({
  selector: 'brx-can-availability-weekly',
  imports: [
    Button,
    Calendar,
    Checkbox,
    Icon,
    MiniJobQuestions,
    MultiTimeRangeComponent,
    ReactiveFormsModule,
    ScreenFrame,
    TranslatePipe,
  ],
  providers: [MiniJobLimits],
  templateUrl: './weekly-availability-page.html',
  styles: `
    .sender {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    .logo {
      display: grid;
      flex: none;
      place-items: center;
      width: var(--touch);
      height: var(--touch);
      font-size: var(--text-xl);
      color: var(--card);
      background: var(--brand-strong);
      border-radius: var(--radius-m);
    }
  `,
})
export class WeeklyAvailabilityPage extends BasePage {
  readonly screenName = 'can-availabilityweekly';
  override readonly route = CandidateRoutes.availabilityweekly;
  override readonly ctrl = inject(CandidateJobsController);
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateService = inject(CandidateService);
  private readonly dateFormat = inject(DateFormatPipe);
  private readonly errorService = inject(ErrorService);
  private readonly limits = inject(MiniJobLimits);

  readonly firstDay = getFirstSelectableDay(new Date());
  private readonly days = getAllSelectableDays(this.firstDay);
  readonly lastDay = this.days[numberOfDaysInSelection - 1];
  readonly weeks = Math.ceil(numberOfDaysInSelection / 7);

  readonly selectedDates = signal<readonly Date[]>([]);
  readonly isUnavailable = signal(false);
  readonly sending = action();
  /** What the candidate has told before, maybe elsewhere. */
  private free: readonly Date[] = [];
  private toldHours: readonly DayHours[] = [];
  readonly availableHoursControl = new FormControl<DayHours[]>([], { nonNullable: true });
  readonly hoursConfig = {
    maxAmount: 2,
    translateLabel: false,
    wrongOrder: 'availabilityweekly.error.endbeforestart',
  };

  protected override async brxGetData(): Promise<void> {
    // Answers that are being given are not read anew.
    if (this.loaded()) return;
    const [answer] = await Promise.all([
      this.candidateService.getAvailabilities(this.firstDay, this.lastDay),
      this.limits.load(this.firstDay),
    ]);
    const { occupancies } = succeed(answer as RpcAnswer<{ occupancies: readonly Occupancy[] }>);
    this.free = getFreeDays(this.days, occupancies);
    this.toldHours = getToldHours(this.free, occupancies, this.nameOf);
    this.select(this.free);
  }

  daySelected({ date }: CalendarTap): void {
    this.select(toggleDay(this.selectedDates(), date));
  }

  /** Somebody who can't work at all keeps the hours they entered, in case they change their mind. */
  unavailableCheckChange(isUnavailable: boolean): void {
    this.isUnavailable.set(isUnavailable);
    if (isUnavailable) this.selectedDates.set([]);
    else this.select(this.free.length ? this.free : this.days);
  }

  private select(days: readonly Date[]): void {
    const known = [...this.availableHoursControl.value, ...this.toldHours];
    const hours = getMultiTimeRangeInput(days.map(this.nameOf), known);
    this.selectedDates.set(days);
    this.isUnavailable.set(!days.length);
    this.availableHoursControl.setValue(hours, { emitEvent: false });
  }

  async saveChanges(): Promise<void> {
    const availabilities = toDayAvailabilities(this.days, this.selectedDates(), this.availableHoursControl.value);
    if (!this.validateAvailabilitiesWithAlert(availabilities)) return;
    await this.sending.run(
      () => this.save(availabilities),
      async () => {
        await this.ctrl.showToast('weeklyavailability.sent', true);
        await this.ctrl.goBack();
      },
    );
  }

  private async save(availabilities: readonly DayAvailability[]): Promise<void> {
    const answers = await Promise.all([
      this.candidateService.updateAvailabilities(availabilities),
      ...this.limits.save(),
    ]);
    const reasons = answers
      .filter((answer) => !isSuccess(answer))
      .map((answer) => this.errorService.getErrorMessage(answer));
    if (reasons.length) throw new Refusal([{ message: this.errorService.getFormattedTextForAlert(reasons) }]);
  }

  validateAvailabilitiesWithAlert(availabilities: readonly DayAvailability[]): boolean {
    const wrong = findWrongTimeSlots(availabilities).map(({ from, to }) => formatTimeRange(from, to));
    // Hours that many days share are wrong once.
    const header = [...new Set(wrong)].join(', ');
    if (wrong.length) void this.alertService.alertOk({ header, message: this._(this.hoursConfig.wrongOrder) });
    return !wrong.length;
  }

  private readonly nameOf = (day: Date): string => this.dateFormat.transform(day, 'DD d Mx yy');
}
