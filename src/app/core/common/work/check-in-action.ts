/*
 * Names the three actions of checking in: start, stop and break.
 */
import type { ValueOf } from '../values/value-of';

export const CheckInAction = {
  start: 'start',
  stop: 'stop',
  break: 'break',
} as const;
export type CheckInAction = ValueOf<typeof CheckInAction>;
