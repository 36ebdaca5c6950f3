import type { DateValue } from '../common/dates/dates';
import type { ShiftPart } from '../common/dates/shift-timing';

export interface Shift {
  at: DateValue;
  parts: ShiftPart[];
}
