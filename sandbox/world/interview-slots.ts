import type { Clock } from '../clock';
import type { Jobs } from './jobs';

/** A time for an interview before a job. It is open until somebody books it. */
export interface InterviewSlot {
  readonly id: number;
  readonly job: number;
  /** yyyy-MM-dd */
  readonly at: string;
  /** Minutes from midnight. */
  readonly start: number;
  candidate?: number;
}

/** The first job of the world begins with an interview. */
export function interviewSlots(clock: Clock, { list: [first] }: Jobs): InterviewSlot[] {
  const times = [
    [1, 540],
    [1, 605],
    [2, 540],
    [2, 840],
  ];
  return times.map(([day, start], index) => ({ id: 7201 + index, job: first.id, at: clock.day(day), start }));
}
