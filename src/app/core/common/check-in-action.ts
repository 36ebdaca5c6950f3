/*
 * One name serves both as the object holding three action strings and as the type derived from it.
 */
import type { ValueOf } from './value-of';

export const CheckInAction = {
  start: 'start',
  stop: 'stop',
  break: 'break',
} as const;
export type CheckInAction = ValueOf<typeof CheckInAction>;
