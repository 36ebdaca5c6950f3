import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays, isSameDay, isValid, startOfISOWeek, startOfToday } from 'date-fns';
import { AppEvent } from '#core/common/app/app-event';
import { Country } from '#core/common/places/country';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { dateTimeToDateString, type DateValue, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { createJob } from '#shared/doors/customer/job-create';
import { shiftCalendar } from '#shared/doors/customer/shift-manage';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Days } from '#shared/work/days/days';
import { customerContractType } from '#customer/shared/contract-type';
import { DataService } from '#customer/shared/data-service';
import { ShiftManageController } from '../shift-manage-controller';
import { DayEnd } from './day-end';
import { FixedFreelanceCardComponent } from './fixed-freelance-card';
import { FreelanceCalendar } from './freelance-calendar';
import { MeetingCardComponent } from './meeting-card';
import { ShiftCalendar } from './shift-calendar';
import { ShiftManageCardComponent } from './shift-manage-card';
import { ShiftsOverview } from './shifts-overview';

/** The customer's week, and who works on a day of it. */
@Component({
  selector: 'brx-shift-list',
  imports: [
    Button,
    DayEnd,
    Days,
    FixedFreelanceCardComponent,
    Icon,
    MeetingCardComponent,
    ScreenFrame,
    ShiftManageCardComponent,
    TranslatePipe,
  ],
  providers: [FreelanceCalendar, ShiftCalendar, ShiftsOverview],
  templateUrl: './shift-list-page.html',
  styleUrl: './shift-list-page.scss',
})
export class ShiftListPage extends BasePage {
  readonly screenName = 'Shifts-overview';
  override readonly route = CustomerRoutes.shiftmanage;
  override readonly ctrl = inject(ShiftManageController);
  private readonly dataService = inject(DataService);
  private readonly doors = inject(Doors);
  private readonly freelanceCalendar = inject(FreelanceCalendar);
  protected readonly calendar = inject(ShiftCalendar);
  protected readonly overview = inject(ShiftsOverview);

  protected readonly date = signal(toDay(inputOf(shiftCalendar)?.date));
  protected readonly isShown = computed(() => !!this.calendar.day() && this.calendar.isShown(this.date()));

  private readonly contractType = customerContractType();
  /** Only companies that hire both temps and freelancers have to tell them apart. */
  protected readonly showBadge = computed(
    () =>
      this.ctrl.brxApp.getCurrentCountry() === Country.France &&
      this.features['freelance'] &&
      this.contractType() === CustomerContractType.InterimAndFreelance,
  );

  /** The Monday of the one on screen, which may be another than that of the day. */
  private week: Date;

  constructor() {
    super();
    // Read once only: for another day the shell opens a new page.
    this.dataService.myData
      .subscribe(({ called, date }) => called && this.date.set(toDay(date as DateValue | undefined)))
      .unsubscribe();
    this.week = startOfISOWeek(this.date());
    this.dataService.sendParams(undefined, false);
    inject(EventService)
      .on(AppEvent.customerJobCreate)
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.refresh());
  }

  override ionViewWillEnter(): Promise<void> {
    return this.refresh();
  }

  /** Hours, people and contracts may have changed. */
  protected refresh(): Promise<void> {
    this.freelanceCalendar.forget();
    return this.load();
  }

  protected override async brxGetData(): Promise<void> {
    void this.readMonths(this.week);
    await this.calendar.show(this.date());
    void quietly(this.freelanceCalendar.readWeek(this.week));
  }

  protected dayChange(date: Date): void {
    this.date.set(date);
    this.week = startOfISOWeek(date);
    this.failure.set(undefined);
    this.brxRouter.updateQueryParamsOfCurrentRouteWithoutRefresh({ date: dateTimeToDateString(date) });
    void this.load();
  }

  /** The days can be read without their marks. */
  protected weekChange(monday: Date): void {
    this.week = monday;
    void this.readMonths(monday);
    void quietly(this.freelanceCalendar.readWeek(monday));
  }

  /** A week can lie in two months. */
  private async readMonths(monday: Date): Promise<void> {
    const sunday = addDays(monday, 6);
    const months = monday.getMonth() === sunday.getMonth() ? [monday] : [monday, sunday];
    await Promise.all(
      months.map((month) => quietly(this.overview.getShiftsOverview(month.getFullYear(), month.getMonth()))),
    );
  }

  protected addShift(): Promise<unknown> {
    const days = isPastDay(this.date()) ? undefined : [this.date()];
    return this.doors.open(createJob, { onlyJobs: true, days });
  }
}

function toDay(value?: DateValue): Date {
  const day = value === undefined ? startOfToday() : parseApiDate(value);
  return isValid(day) && !isSameDay(day, startOfToday()) ? day : startOfToday();
}
