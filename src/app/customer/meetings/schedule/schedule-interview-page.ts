import { Component, computed, inject, signal } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { setMinutes } from '#core/common/dates/clock-times';
import { timeToMinutes } from '#core/common/dates/time-texts';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { UserDomain } from '#core/common/identity/user-domain';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Calendar } from '#design-system/calendar/calendar';
import type { CalendarTap } from '#design-system/calendar/calendar';
import { TextInput } from '#design-system/text-input/text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { scheduleInterview } from '#shared/doors/customer/meetings';
import { TimePicker } from '#shared/forms/date-pickers/time-picker';
import { TimePipe } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { CustomerMeetingsController } from '#customer/shared/customer-meetings-controller';
import type { InterviewInfo } from '#domain/meetings/interview-info';
import {
  calcAllowedHours,
  earliestStart,
  firstDay,
  firstTimes,
  type InterviewTimes,
  isTooLong,
  lastStart,
  withFittingEnd,
} from './interview-times';

/** The kind of meeting. */
const interview = 'I';
/** The hours in which the end can be chosen, after the start. */
const maxHoursAllowed = 2;

const text = () => new FormControl('', { nonNullable: true });
const requiredText = () =>
  new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.pattern(/\S/)] });

/** A day, an hour and a place to meet a candidate. */
@Component({
  selector: 'brx-scheduleinterview',
  imports: [
    Button,
    Calendar,
    JobLocationOneLinerPipe,
    ReactiveFormsModule,
    ScreenFrame,
    TextInput,
    TimePicker,
    TimePipe,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './schedule-interview-page.html',
  styleUrl: './schedule-interview-page.scss',
})
export class ScheduleInterviewPage extends BasePage {
  readonly screenName = 'Meeting-schedule';
  override readonly route = 'customer/meetings/schedule';
  override readonly ctrl = inject(CustomerMeetingsController);
  private readonly alertService = inject(BrxAlertService);

  readonly interviewinfo = inputOf(scheduleInterview);

  readonly date = signal(firstDay(new Date()));
  readonly times = signal<InterviewTimes>(firstTimes(this.date(), new Date()));
  readonly quarters = [0, 15, 30, 45];
  readonly startHours = computed(() => calcAllowedHours(earliestStart(this.date(), new Date()), lastStart));
  readonly endHours = computed(() => {
    const { start } = this.times();
    return calcAllowedHours(start + 15, start + maxHoursAllowed * 60);
  });
  readonly sameloc = new FormControl(true, { nonNullable: true });
  readonly address = new FormGroup({
    street: requiredText(),
    nr: requiredText(),
    bus: text(),
    zip: requiredText(),
    city: requiredText(),
    country: text(),
  });
  readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.interviewinfo) return this.backToOpener();
    // An address that is being typed is not read anew.
    if (this.loaded()) return;
    await this.ctrl.getCustomer();
    this.onSameLocToggleChng();
  }

  dayChange({ date, selected }: CalendarTap): void {
    if (selected) return;
    this.date.set(date);
    this.times.set(firstTimes(date, new Date()));
  }

  fromHhMm(field: keyof InterviewTimes, time: string): void {
    this.times.update((times) => withFittingEnd({ ...times, [field]: timeToMinutes(time) }));
  }

  /** Switched on, it fills in the company's address. Switched off, the customer edits what is there. */
  onSameLocToggleChng(): void {
    if (!this.sameloc.value) return;
    const { street = '', nr = '', bus, zip = '', city = '', country } = this.ctrl.customer.residencelocation ?? {};
    this.address.setValue({ street, nr, bus: bus ?? '', zip, city, country: country || 'BE' });
    // The company's address is incomplete: the open form shows what is missing.
    if (this.address.invalid) this.sameloc.setValue(false);
  }

  async doCreateMeeting(): Promise<void> {
    const info = this.interviewinfo;
    if (!info || !(await this.isMeetingOk(info))) return;
    const { candidate, job, candidatename, replaces } = info;
    const invite = {
      customer: this.ctrl.customer.id,
      job,
      type: interview,
      at: this.date(),
      ...this.times(),
      sameloc: this.sameloc.value,
      ...this.address.getRawValue(),
    };
    await this.sending.run(
      () => this.ctrl.createMeeting(invite, [candidate], replaces),
      () => this.ctrl.success(UserDomain.customer, 'intwInvited', { state: { name: candidatename } }),
    );
  }

  private async isMeetingOk({ shifts }: InterviewInfo): Promise<boolean> {
    const problem = !shifts?.length
      ? 'noshifts'
      : setMinutes(this.date(), this.times().start) < new Date()
        ? 'meeting.intedatelessthentoday'
        : isTooLong(this.times()) && 'meeting.toolong';
    if (problem) await this.alertService.alertP(this._(problem));
    return !problem;
  }
}
