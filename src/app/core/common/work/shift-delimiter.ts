import type { ValueOf } from '../values/value-of';

/** The field of a time slot that somebody edits. */
export const ShiftDelimiter = {
  start: 'start',
  stop: 'stop',
  break: 'break',
} as const;
export type ShiftDelimiter = ValueOf<typeof ShiftDelimiter>;
