import type { MeetingStatus } from '#domain/meetings/meeting-records';
import type { Job } from './jobs';
import type { Candidate } from './people';
import type { Address } from './places';

/** An interview with one candidate, in minutes of its day. */
export interface Meeting {
  readonly id: number;
  readonly job: Job;
  readonly candidate: Candidate;
  /** yyyy-MM-dd */
  readonly at: string;
  readonly start: number;
  readonly end: number;
  readonly address: Pick<Address, 'street' | 'number' | 'bus' | 'zipcode' | 'city'>;
  status: MeetingStatus;
  /** Why the candidate can't come, and whether the customer knows. */
  reason?: string;
  isSettled?: boolean;
  /** What the customer thought. */
  ratings: { readonly rating2: number; readonly rating3: number; readonly rating4: number; readonly rating5: number };
  feedback: string;
}

export const hoursOfMeeting = ({ at, start, end }: Pick<Meeting, 'at' | 'start' | 'end'>) => ({
  at,
  parts: [{ start, stop: end }],
});
