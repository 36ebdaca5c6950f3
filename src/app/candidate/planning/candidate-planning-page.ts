import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { Platform } from '@ionic/angular/platform';
import { TranslatePipe } from '@ngx-translate/core';
import { isSameISOWeek, startOfDay, startOfToday } from 'date-fns';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { addDays, dateTimeToDateString, type DateValue, isSameDay, parseApiDate } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { getWeekNrISO8601, mondayOfTheWeek } from '#core/common/dates/weeks';
import { quietly } from '#core/errors/quietly';
import { BasePage } from '#core/pages/base-page';
import { getWorkingStatus } from '#core/user/contract-intention';
import { Button } from '#design-system/button/button';
import type { CalendarMark } from '#design-system/calendar/calendar';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import type { PlannedMeeting } from '#domain/meetings/meeting-records';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { Days } from '#shared/work/days/days';
import { JobCard, type JobCardFacts } from '#shared/work/job-card/job-card';
import { CandidateMeetingController } from '../shared/candidate-meeting-controller';
import { meetingStates } from '../shared/meeting-states';
import { CandidateFixedFreelancePlanningCard } from './candidate-fixed-freelance-planning-card';
import { CandidateInterimPlanningCard } from './candidate-interim-planning-card';
import { CandidatePlanningController } from './candidate-planning-controller';
import { getFirstVacancyForWeek } from './first-planned-day';
import { type PlanningWeek, PlanningWeekReader } from './planning-week';

const keyOf = (day: Date) => getWeekNrISO8601(day).yearAndWeek;

/** All that a candidate has planned, week by week: shifts, job days and interviews. */
@Component({
  selector: 'brx-candidate-planning',
  imports: [
    Button,
    CandidateFixedFreelancePlanningCard,
    CandidateInterimPlanningCard,
    Days,
    JobCard,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './candidate-planning-page.html',
  styles: `
    h3 {
      margin: 0;
      font-size: var(--text-m);
      font-weight: var(--weight-strong);
    }
  `,
  host: { '(window:online)': 'hasFailed() && load()' },
})
export class CandidatePlanningPage extends BasePage {
  readonly screenName = 'candidate-planning';
  override readonly route = CandidateRoutes.planning;
  override readonly ctrl = inject(CandidatePlanningController);
  private readonly meetings = inject(CandidateMeetingController);
  private readonly profiles = inject(SharedCandidateProfileService);
  private readonly reader = inject(PlanningWeekReader);

  /** The selected day. */
  readonly date = signal(readDay(inject(ActivatedRoute).snapshot.queryParamMap.get('date')));
  /** Weeks that were read, by their number. They stand there at once when somebody turns back to them. */
  private readonly weeks = signal<ReadonlyMap<string, PlanningWeek>>(new Map());
  /** Days with work, by month: marks stand there before their week is read. */
  private readonly months = signal<ReadonlyMap<string, readonly Date[]>>(new Map());
  /** Read since somebody came to this screen. */
  private readonly freshMonths = new Set<string>();
  private readonly failedWeek = signal('');
  readonly showInterimFreelanceBadge = signal(false);

  private readonly currentActiveWeek = computed(() => keyOf(this.date()));
  private readonly week = computed(() => this.weeks().get(this.currentActiveWeek()));
  protected readonly hasFailed = computed(() => !this.week() && this.failedWeek() === this.currentActiveWeek());
  protected readonly isReading = computed(() => !this.week() && !this.hasFailed());
  protected readonly isOver = computed(() => this.date() < startOfToday());

  readonly selectedDayMeetings = computed(() => this.ofDay(this.week()?.meetings, ({ at }) => at));
  protected readonly lacksMeetings = computed(() => !!this.week() && !this.week()?.meetings);
  private readonly shifts = computed(() => this.ofDay(this.week()?.shifts, ({ at }) => at));
  readonly selectedDayNegotiations = computed(() => this.shifts().filter(({ jobType }) => jobType !== JobType.Jobday));
  readonly selectedDayJobDays = computed(() => this.shifts().filter(({ jobType }) => jobType === JobType.Jobday));
  readonly selectedFixedFreelance = computed(() => this.ofDay(this.week()?.freelanceDays, ({ day }) => day.at));
  protected readonly sections = computed(() =>
    [
      {
        heading: 'ShiftManage.shifts',
        entries: this.selectedDayNegotiations(),
        freelance: this.selectedFixedFreelance(),
      },
      { heading: 'shiftmanage.jobdays', entries: this.selectedDayJobDays(), freelance: [] },
    ].filter(({ entries, freelance }) => entries.length + freelance.length),
  );
  readonly checkNumberOfNegotiations = computed(
    () => this.selectedDayMeetings().length + this.shifts().length + this.selectedFixedFreelance().length,
  );

  /** A ring waits for an answer. What a week says of its days counts more than the overview. */
  readonly calendarMarks = computed<CalendarMark[]>(() => {
    const weeks = this.weeks();
    const days = [
      ...[...this.months().values()]
        .flat()
        .filter((date) => !weeks.has(keyOf(date)))
        .map((date) => ({ date, isOpen: false })),
      ...[...weeks.values()].flatMap(daysOf),
    ];
    const isOpen = new Map<number, boolean>();
    for (const day of days) {
      const time = startOfDay(day.date).getTime();
      isOpen.set(time, day.isOpen || !!isOpen.get(time));
    }
    return [...isOpen].map(([time, open]) => ({
      date: new Date(time),
      shape: open ? 'ring' : 'dot',
      color: 'var(--accent)',
      label: this._(open ? 'planning.mark.open' : 'planning.mark.planned'),
    }));
  });

  constructor() {
    super();
    inject(Platform)
      .resume.pipe(takeUntilDestroyed())
      .subscribe(() => !this.week() && void this.load());
  }

  override ionViewWillEnter(): Promise<void> {
    this.freshMonths.clear();
    void this.readProfile();
    return super.ionViewWillEnter();
  }

  /** Reads the week on show, also on the way back from a job, which may have changed. */
  protected override async brxGetData(): Promise<void> {
    const day = this.date();
    void this.getCalendarMarks(day);
    await this.getHiresAndMeetings(day);
  }

  private async getHiresAndMeetings(day: Date): Promise<void> {
    const key = keyOf(day);
    const isKnown = this.weeks().has(key);
    this.failedWeek.set('');
    try {
      const week = await this.reader.read(this.ctrl.candidate.id, day);
      this.weeks.update((weeks) => new Map(weeks).set(key, week));
      // Not when somebody has tapped another day meanwhile.
      if (!isKnown && this.date() === day) this.date.set(firstDay(day, week));
    } catch (error) {
      console.warn('Week not read', error);
      if (key !== this.currentActiveWeek()) return;
      // What was read before stays, and the screen says that it may be old.
      if (isKnown) throw error;
      this.failedWeek.set(key);
    }
  }

  /** A week may lie in two months. */
  private async getCalendarMarks(day: Date): Promise<void> {
    const monday = mondayOfTheWeek(day);
    const months = new Map([monday, addDays(monday, 6)].map((one) => [`${one.getFullYear()} ${one.getMonth()}`, one]));
    for (const [key, month] of months) {
      if (this.freshMonths.has(key)) continue;
      this.freshMonths.add(key);
      const shifts = await quietly(this.ctrl.getMyJobsOverview(month.getFullYear(), month.getMonth()));
      if (shifts)
        this.months.update((known) =>
          new Map(known).set(
            key,
            shifts.map(({ date }) => parseApiDate(date)),
          ),
        );
    }
  }

  private async readProfile(): Promise<void> {
    const status = await quietly(this.profiles.getProfileStatus(this.ctrl.candidate.id));
    if (status)
      this.showInterimFreelanceBadge.set(getWorkingStatus(status) === CustomerContractType.InterimAndFreelance);
  }

  dayChange(day: Date): void {
    this.date.set(day);
    if (!this.week()) void this.load();
  }

  weekChange(monday: Date): void {
    const day = isSameISOWeek(monday, new Date()) ? startOfToday() : monday;
    const known = this.weeks().get(keyOf(day));
    this.date.set(known ? firstDay(day, known) : day);
    this.failure.set(undefined);
    void this.load();
  }

  protected describe({
    subfunctionName,
    customerName,
    customerPictUrl,
    start,
    end,
    status,
  }: PlannedMeeting): JobCardFacts {
    const { text, ...state } = meetingStates[status];
    return {
      name: subfunctionName,
      company: customerName,
      picture: customerPictUrl,
      hours: formatTimeRange(start, end),
      state: { ...state, text: this._(text) },
    };
  }

  async openMeetingDetails({ id }: PlannedMeeting): Promise<void> {
    this.updateQueryParams();
    await this.meetings.openMeetingDetails(id);
  }

  /** A reload shows the same day. */
  updateQueryParams(): void {
    this.brxRouter.updateQueryParamsOfCurrentRouteWithoutRefresh({ date: dateTimeToDateString(this.date()) });
  }

  protected async findJobs(): Promise<void> {
    const data = { forceView: 'calendar', initialDate: this.date() } as const;
    await this.ctrl.navManager.candidate.goToVacancies({ type: 'view', data });
  }

  private ofDay<Entry>(entries: readonly Entry[] = [], at: (entry: Entry) => DateValue): readonly Entry[] {
    return entries.filter((entry) => isSameDay(parseApiDate(at(entry)), this.date()));
  }
}

function readDay(text: string | null): Date {
  const day = text ? parseApiDate(text) : new Date();
  return Number.isNaN(day.getTime()) ? new Date() : day;
}

function daysOf({ shifts, freelanceDays, meetings = [] }: PlanningWeek) {
  return [
    ...[...shifts, ...freelanceDays.map(({ day }) => day)].map(({ at }) => ({ date: parseApiDate(at), isOpen: false })),
    ...meetings.map(({ at, status }) => ({ date: parseApiDate(at), isOpen: status === 'I' })),
  ];
}

const firstDay = (day: Date, week: PlanningWeek) =>
  getFirstVacancyForWeek(
    day,
    daysOf(week).map(({ date }) => date),
  );
