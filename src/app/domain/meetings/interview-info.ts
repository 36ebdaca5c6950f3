import type { DeclinedInterview } from './meeting-records';

/** Whom a customer wants to meet, and for which job. */
export interface InterviewInfo {
  readonly candidate: number;
  readonly job: number;
  readonly candidatename: string;
  /** The candidate's shifts on that job: without any there is nothing to talk about. */
  readonly shifts?: readonly unknown[];
  /** The interview that the candidate couldn't come to. */
  readonly replaces?: DeclinedInterview;
}
