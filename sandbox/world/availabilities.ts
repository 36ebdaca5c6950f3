import { AvailabilityState } from '#core/common/work/candidate-kinds';
import type { Clock } from '../clock';
import type { Hours } from './jobs';

/** When a candidate can or can't work on a day. Times are minutes from midnight; a day may have several. */
export interface Availability {
  readonly id: number;
  readonly candidate: number;
  /** yyyy-MM-dd */
  readonly at: string;
  readonly from: number;
  readonly to: number;
  readonly type: AvailabilityState;
}

/** Whether somebody has said that they are free for all of that. */
export function isFreeFor(told: readonly Availability[], candidate: number, { at, parts }: Hours): boolean {
  const free = told.filter(
    (one) => one.candidate === candidate && one.at === at && one.type === AvailabilityState.available,
  );
  return parts.every(({ start, stop }) => free.some(({ from, to }) => from <= start && stop <= to));
}

export const availabilities = (clock: Clock): Availability[] => [
  { id: 7001, candidate: 1001, at: clock.day(3), from: 480, to: 720, type: AvailabilityState.available },
  { id: 7002, candidate: 1001, at: clock.day(3), from: 780, to: 1020, type: AvailabilityState.available },
  { id: 7003, candidate: 1001, at: clock.day(9), from: 0, to: 1425, type: AvailabilityState.unavailable },
  { id: 7004, candidate: 1002, at: clock.day(4), from: 1020, to: 1380, type: AvailabilityState.available },
];
