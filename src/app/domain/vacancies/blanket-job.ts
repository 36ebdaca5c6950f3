import type { ShiftPart } from '#core/common/dates/shift-timing';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { sum } from '#core/common/values/values';

export interface RosterDay {
  readonly parts: readonly ShiftPart[];
  /** The first two parts are one stretch of work with a break. */
  readonly hasBreak: boolean;
}

export type WeeklyRoster = Readonly<Partial<Record<WeekDay, RosterDay | null>>>;

interface FixedRoster extends WeeklyRoster {
  readonly type: 'fixed';
  /** Only where the backend names them. */
  readonly hoursPerWeek?: number | null;
}

interface FlexibleRoster {
  readonly type: 'flexible';
  readonly hoursPerWeek: number;
  readonly unstableHoursDescription: string;
  readonly nightWork: boolean;
  /** Minutes from midnight. */
  readonly startHour: number;
  readonly workInWeek: boolean;
  readonly workInWeekend: boolean;
}

/** The hours of a week, in the form in which the backend keeps them, too. */
export type BlanketRoster = FixedRoster | FlexibleRoster;

/** Without the breaks. A week that is always the same needn't name its hours. */
export function hoursPerWeekOf(roster: BlanketRoster): number {
  if (roster.type === 'flexible') return roster.hoursPerWeek;
  const parts = weekDaysFromMonday.flatMap((day) => roster[day]?.parts ?? []);
  return roster.hoursPerWeek || sum(parts, ({ start, stop }) => stop - start) / 60;
}

/** What a job over a period needs in place of shifts. The dates are ISO texts of moments. */
export interface BlanketJobInfo {
  startDate: string;
  endDate?: string;
  nrOfPeopleNeeded: number;
  roster?: BlanketRoster;
}

export type CompleteBlanketJobInfo = Required<BlanketJobInfo>;

export function isBlanketJobInfoComplete(info: BlanketJobInfo): info is CompleteBlanketJobInfo {
  return !!info.startDate && !!info.endDate && !!info.roster && info.nrOfPeopleNeeded > 0;
}
