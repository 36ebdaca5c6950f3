import type { ValueOf } from '../values/value-of';

export const ShiftStatus = {
  Closed: 'C',
  Deleted: 'D',
  Searching: 'S',
  NotSearching: 'N',
  Filled: 'V',
} as const;
export type ShiftStatus = ValueOf<typeof ShiftStatus>;

export const ActiveShiftStatuses: readonly ShiftStatus[] = [
  ShiftStatus.Searching,
  ShiftStatus.NotSearching,
  ShiftStatus.Filled,
];

export const InactiveShiftStatuses: readonly ShiftStatus[] = [ShiftStatus.Closed, ShiftStatus.Deleted];

/** What a candidate is doing at the time of a shift. */
export const ShiftMatchStatus = {
  Available: 'A',
  Working: 'W',
  Meeting: 'M',
  Occupied: 'O',
} as const;
export type ShiftMatchStatus = ValueOf<typeof ShiftMatchStatus>;

/** What a candidate declared for a day. */
export const AvailabilityType = {
  Available: 'A',
  NotAvailable: 'N',
  Working: 'W',
} as const;
export type AvailabilityType = ValueOf<typeof AvailabilityType>;

/** How far the search for candidates for a job has come. */
export const JobSearchInfoStatus = {
  WaitingForMatches: 'WaitingForMatches',
  ReadyForNextBatch: 'ReadyForNextBatch',
  MatchesDepleted: 'MatchesDepleted',
  NotSearching: 'NotSearching',
} as const;
export type JobSearchInfoStatus = ValueOf<typeof JobSearchInfoStatus>;
