/** Whom a customer wants to meet, and for which job. */
export interface InterviewInfo {
  readonly candidate: number;
  readonly job: number;
  readonly candidatename: string;
  /** The candidate's shifts on that job: without any there is nothing to talk about. */
  readonly shifts?: readonly unknown[];
}
