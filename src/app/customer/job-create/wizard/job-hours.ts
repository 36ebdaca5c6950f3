import { inject, Injectable } from '@angular/core';
import { addDays, fromDate, isSameDay, parseApiDate } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { deepCopy } from '#core/common/values/values';
import type { Candidate } from '#core/models/candidate';
import type { CustomerSubfunction } from '#core/models/customer-record';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { CustomerService } from '#core/user/customer-service';
import { Job } from '#domain/jobs/job';
import { JobDraft, type JobPeriod } from '#domain/jobs/job-draft';
import { firstOfEachDay, shiftsOfDay } from '../shifts/shift-list';

/** What the kind of work asks of a shift: breaks in minutes, the rest in hours. */
interface ShiftLimits {
  readonly minBreak: number;
  readonly minShift: number;
  readonly minCombinedShift: number;
  readonly maxShift: number;
}

const usualParts = (): ShiftPart[] => [
  { start: 480, stop: 720 },
  { start: 780, stop: 1020 },
];
const morning = (): ShiftPart[] => [{ start: 480, stop: 720 }];

/** The days and hours of the job. */
@Injectable({ providedIn: 'root' })
export class JobHours {
  private readonly alerts = inject(BrxAlertService);
  private readonly app = inject(AppController);
  private readonly customerService = inject(CustomerService);
  private readonly draft = inject(JobDraft);

  getSubFunctionInfo(): (CustomerSubfunction & Partial<ShiftLimits>) | undefined {
    return this.app.customer.subfunctions.find(({ id }) => id === this.draft.job().subfunction);
  }

  /** The same limits, under the names that shifts have for them. */
  getShiftLimits(): Pick<JobShift, 'minbreak' | 'minshift' | 'mincombinedshift'> {
    const { minBreak: minbreak, minShift: minshift, minCombinedShift: mincombinedshift } = this.limits();
    return { minbreak, minshift, mincombinedshift };
  }

  private limits(): ShiftLimits {
    const { minBreak = 15, minShift = 3, minCombinedShift = 6, maxShift = 6 } = this.getSubFunctionInfo() ?? {};
    return { minBreak, minShift, minCombinedShift, maxShift };
  }

  /** A new shift asks for as many people as the chosen one on that day of the week, or for all who were chosen. */
  findOrNewShift(day: Date, parts = usualParts(), hasbreak = false): JobShift {
    const { minBreak, minShift, minCombinedShift, maxShift } = this.limits();
    const similar = this.draft
      .selectedShifts()
      .filter(({ at }) => parseApiDate(at).getDay() === day.getDay())
      .at(-1);
    return {
      at: new Date(day),
      nr: similar?.nr ?? (this.draft.selectedFavorites().length || 1),
      parts: similar ? usualParts() : parts,
      samehours: true,
      candidates: similar?.candidates ?? [],
      minbreak: minBreak,
      minshift: minShift,
      mincombinedshift: minCombinedShift,
      break: minBreak || 30,
      hasbreak: similar ? (similar.hasbreak ?? false) : hasbreak,
      maxshift: similar?.maxshift ?? maxShift,
    };
  }

  /**
   * One shift a day at least. Days that stay keep theirs, a day in place of another takes over its hours and people, and
   * while all days are alike, new ones follow them.
   */
  makeShifts(): void {
    const { job, days } = this.draft.values();
    const minbreak = this.getSubFunctionInfo()?.minBreak;
    const on = (day: Date, shifts: readonly JobShift[] = []) =>
      shifts.filter(({ at }) => isSameDay(parseApiDate(at), day));
    // Hours that were unknown so far.
    const known =
      job.type === JobType.Availability
        ? job.shifts
        : job.shifts.map((shift) => (hasNoHours(shift) ? { ...shift, parts: usualParts() } : shift));
    // What stands in a job that is out has a number, and stays there when people go on.
    const left = firstOfEachDay(known).filter(
      ({ id, at }) => !id && !days.some((day) => isSameDay(parseApiDate(at), day)),
    );
    const model = job.eachdaysame ? (days.flatMap((day) => on(day, known))[0] ?? left[0]) : undefined;
    const common = model && { parts: deepCopy(model.parts), hasbreak: model.hasbreak, nr: model.nr };
    const shifts = days.flatMap((day) => {
      const kept = on(day, known);
      if (kept.length) return kept.map((shift) => ({ ...shift, minbreak: minbreak ?? shift.minbreak }));
      if (job.type === JobType.AvailabilityWithHours) return on(day, job.allShifts)[0] ?? this.findOrNewShift(day);
      const before = left.shift();
      if (before) return shiftsOfDay(known, before).map((shift) => ({ ...deepCopy(shift), at: new Date(day) }));
      return { ...this.findOrNewShift(day), ...common };
    });
    this.draft.change((changed) => (changed.shifts = shifts));
  }

  buildPeriods(): void {
    const shifts = [...this.draft.job().shifts].sort((first, second) => timeOf(first) - timeOf(second));
    if (!shifts.length) return;
    this.draft.change((job) => (job.shifts = shifts));
    this.draft.set({ periods: periodsOf(shifts.map(({ at }) => fromDate(parseApiDate(at)))) });
  }

  deleteShift(index: number): void {
    this.draft.change((job) => (job.shifts = job.shifts.filter((_, position) => position !== index)));
  }

  /** Until how long before its start a shift can be changed. Without an answer it stays as it is. */
  async getAndSetBlockHourTiming(): Promise<void> {
    const answer = await this.customerService.getTimingConfiguration().catch(() => undefined);
    if (answer?.status !== 'OK') return;
    const { sendofferfav, createvaca } = answer['config'] as Record<'sendofferfav' | 'createvaca', number>;
    const isOffer = this.draft.isFavoriteJob() || this.draft.origin() === CustomerPage.favorites;
    const editshiftblockhours = isOffer ? sendofferfav : createvaca;
    this.draft.change((job) => (job.shifts = job.shifts.map((shift) => ({ ...shift, editshiftblockhours }))));
  }

  /** More people were chosen than there are places. Gives the shifts a place for each, if the customer wants it. */
  morePeopleThenPositionAlert(shifts: readonly JobShift[]): Promise<void> {
    return this.compareWithPlaces(shifts, {
      message: 'fcfs.helpmoreposition.message',
      change: 'fcfs.helpmoreposition.sameposasfav',
      keep: 'fcfs.helpmoreposition.fillfaster',
    });
  }

  lessPeopleThenPositionAlert(shifts: readonly JobShift[]): Promise<void> {
    return this.compareWithPlaces(shifts, {
      message: 'fcfs.helplessposition.message',
      change: 'fcfs.helplessposition.lookingforless',
      keep: 'fcfs.helplessposition.inviteeveryone',
    });
  }

  private async compareWithPlaces(
    shifts: readonly JobShift[],
    { message, change, keep }: Readonly<Record<'message' | 'change' | 'keep', string>>,
  ): Promise<void> {
    const fav = this.draft.selectedFavorites().length;
    const question = { header: 'fcfs.help.title', message, params: { fav, nr: shifts[0].nr }, no: change, yes: keep };
    const { value } = await this.alerts.ask(question, { cssClass: 'alert-buttons-large' });
    if (value === 'NOK') for (const shift of shifts) shift.nr = fav;
  }

  /** The candidate's own days, as shifts of this job. */
  getShiftsForCandidate(candidate: Candidate): JobShift[] {
    return this.toOwnShifts(candidate.shifts);
  }

  toOwnShifts(shifts: readonly JobShift[]): JobShift[] {
    const limits = this.getShiftLimits();
    const isWholeDay = Job.isAvailabilityJob(this.draft.job());
    return shifts.map((shift) => ({
      ...shift,
      at: fromDate(parseApiDate(shift.at)),
      nr: 1,
      parts: isWholeDay ? morning() : shift.parts,
      ...limits,
    }));
  }
}

const hasNoHours = ({ parts }: JobShift) => parts.every(({ start, stop }) => start === stop);

/** Monday is 0. */
export function getDayNr(date: Date): number {
  return (date.getDay() + 6) % 7;
}

const timeOf = ({ at }: JobShift) => parseApiDate(at).getTime();

/** Each run of days, which come in order. */
export function periodsOf(days: readonly Date[]): JobPeriod[] {
  const isNext = (day: Date, before?: Date) => !!before && isSameDay(addDays(before, 1), day);
  const distinct = days.filter((day, index) => !index || !isSameDay(days[index - 1], day));
  const starts = distinct.filter((day, index) => !isNext(day, distinct[index - 1]));
  const ends = distinct.filter((day, index) => !distinct[index + 1] || !isNext(distinct[index + 1], day));
  return starts.map((startat, index) => ({ startat, endat: ends[index], single: startat === ends[index] }));
}
