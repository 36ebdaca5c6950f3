import type { DateValue } from '../common/dates/dates';
import type { ShiftPart as TimeSpan } from '../common/dates/shift-timing';

/** A slot of a working day, in minutes from its midnight. It may end on the next day, at noon at the latest. */
export interface ShiftPart extends TimeSpan {
  /** Only once the backend knows the slot. */
  id?: number;
}

export interface Shift {
  at: DateValue;
  parts: ShiftPart[];
}
