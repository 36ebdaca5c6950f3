import { computed, inject, Injectable, signal } from '@angular/core';
import { isSameDay, startOfToday } from 'date-fns';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { parseApiDate } from '#core/common/dates/dates';
import { Country } from '#core/common/places/country';
import { JobType } from '#core/common/work/job-kinds';
import { ShiftStatus } from '#core/common/work/shift-status';
import { quietly } from '#core/errors/quietly';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { MeetingCalendarEntry, ShiftCalendarEntry } from '#domain/jobs/shift-calendar';
import { FreelanceCalendar } from './freelance-calendar';
import type { FreelanceCardData } from './freelance-cards';
import { placesOfAlike } from './job-places';

/** What a day holds, as far as somebody has scrolled. */
interface Day {
  readonly date: Date;
  readonly shifts: readonly ShiftCalendarEntry[];
  readonly jobDays: readonly ShiftCalendarEntry[];
  readonly meetings: readonly MeetingCalendarEntry[];
  readonly freelance: readonly FreelanceCardData[];
  /** Up to here all entries of the server are known, also those that aren't shown. */
  readonly passed: number;
  readonly isComplete: boolean;
}

const emptyDay = { shifts: [], jobDays: [], meetings: [], freelance: [], passed: 0, isComplete: false } as const;

const sizeOf = ({ shifts, jobDays }: Day) => shifts.length + jobDays.length;

/** The day that the customer looks at. The one that was asked for last counts. */
@Injectable()
export class ShiftCalendar {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly custJobService = inject(CustJobService);
  private readonly freelanceCalendar = inject(FreelanceCalendar);

  readonly day = signal<Day | undefined>(undefined);
  readonly isEmpty = computed(() => {
    const day = this.day();
    return !!day && !(sizeOf(day) + day.meetings.length + day.freelance.length);
  });
  /** Of jobs that look the same otherwise. They follow the day. */
  readonly places = signal<ReadonlyMap<number, string>>(new Map());
  /** The rest of a long day could not be read. */
  readonly isCut = signal(false);
  private reading?: Day;
  private calls = 0;

  isShown(date: Date): boolean {
    const shown = this.day()?.date;
    return !!shown && isSameDay(shown, date);
  }

  /** Reads a day, or the same one again as far as somebody had come in it. Whatever is outdated is dropped. */
  async show(date: Date): Promise<void> {
    const call = ++this.calls;
    const known = this.isShown(date) ? sizeOf(this.day()!) : 0;
    if (!known) this.day.set(undefined);
    try {
      const [day, freelance] = await Promise.all([
        this.getShiftsForDate({ ...emptyDay, date }, known),
        this.freelanceCalendar.getFreelanceInformation(date),
      ]);
      if (call === this.calls) this.put({ ...day, freelance });
    } catch (error) {
      if (call === this.calls) throw error;
    }
  }

  /** The next entries of a long day. */
  async showMore(): Promise<void> {
    const day = this.day();
    if (!day || day.isComplete || this.reading === day) return;
    this.reading = day;
    this.isCut.set(false);
    const longer = await quietly(this.getShiftsForDate(day, sizeOf(day) + 1));
    if (this.reading === day) this.reading = undefined;
    if (this.day() !== day) return;
    if (longer) this.put(longer);
    else this.isCut.set(true);
  }

  private put(day: Day): void {
    this.day.set(day);
    const read = (job: number) => this.custJobService.getFullJob(job);
    const isFrench = this.activeUser.country === Country.France;
    void placesOfAlike([...day.shifts, ...day.jobDays], read, isFrench).then((places) => {
      if (this.day() === day) this.places.set(places);
    });
  }

  /** Goes on from what is known, until there are so many or no more. */
  private async getShiftsForDate(day: Day, wanted: number): Promise<Day> {
    let longer = day;
    do longer = await this.readPage(longer);
    while (!longer.isComplete && sizeOf(longer) < Math.max(wanted, 1));
    return longer;
  }

  private async readPage(day: Day): Promise<Day> {
    const offset = Math.max(sizeOf(day), day.passed);
    const { shifts, meetings } = await this.custJobService.getShiftsForDate(day.date, offset, day.meetings.length);
    const known = new Set([...day.shifts, ...day.jobDays].map(({ shiftid }) => shiftid));
    const found = shifts.filter((shift) => !known.has(shift.shiftid) && isListed(shift));
    return {
      ...day,
      shifts: [...day.shifts, ...found.filter(({ jobtype }) => jobtype !== JobType.Jobday)],
      jobDays: [...day.jobDays, ...found.filter(({ jobtype }) => jobtype === JobType.Jobday)],
      meetings: [...day.meetings, ...meetings],
      passed: found.length ? day.passed : offset + shifts.length,
      isComplete: !shifts.length,
    };
  }
}

/** Leaves out deleted shifts, and past ones without any people. */
function isListed({ at, candidates, jobtype, status }: ShiftCalendarEntry): boolean {
  if (status === ShiftStatus.Deleted) return false;
  return jobtype === JobType.Jobday || !!candidates.length || parseApiDate(at) >= startOfToday();
}
