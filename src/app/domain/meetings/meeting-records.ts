import type { CandidateType } from '#core/common/work/candidate-type';
import type { ShiftPart } from '#core/common/dates/shift-timing';

/** An invitation to an interview, in minutes of the day. */
export interface InterviewInvite {
  customer: number;
  job: number;
  candidates: readonly number[];
  type: string;
  at: Date | string;
  start: number;
  end: number;
  sameloc: boolean;
  street: string;
  nr: string;
  bus: string;
  zip: string;
  city: string;
  country: string;
}

/** Invited, accepted, declined or called off, then selected, rejected or planned anew; or too late to answer. */
export type MeetingStatus = 'I' | 'A' | 'D' | 'K' | 'S' | 'R' | 'P' | 'T';

/** One candidate's part in a meeting, as the customer sees it. */
export interface MeetingDetail {
  readonly id: number;
  readonly at: string;
  readonly job: number;
  readonly candidate: number;
  readonly candidatename: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly hascontractwithcust: boolean;
  readonly favoritetype: CandidateType | '';
  readonly aboutpicturl: string;
  readonly functionname: string;
  readonly status: MeetingStatus;
  readonly rating2: number;
  readonly rating3: number;
  readonly rating4: number;
  readonly rating5: number;
  readonly feedback: string;
  readonly sendinstantcontract: boolean;
}

/** A shift that the candidate can be offered after the interview. */
export interface ShiftToOffer {
  readonly negotiation: number;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
}

/** The same part as the candidate sees it. */
export interface CandidateMeeting {
  readonly id: number;
  readonly status: MeetingStatus;
  readonly passed: boolean;
  readonly subfunctionname: string;
  readonly commercialname: string;
  readonly storypict1url: string;
  readonly at: string;
  readonly start: number;
  readonly end: number;
  readonly street: string;
  readonly nr: string;
  readonly bus: string;
  readonly zip: string;
  readonly city: string;
  readonly phone: string;
  /** What the customer thought, once it has been said. */
  readonly rating2?: number;
  readonly rating3?: number;
  readonly rating4?: number;
  readonly rating5?: number;
  readonly feedback?: string;
}

/** An interview in the candidate's calendar. */
export interface PlannedMeeting extends Pick<CandidateMeeting, 'id' | 'status' | 'at' | 'start' | 'end'> {
  readonly customerName: string;
  readonly subfunctionName: string;
  readonly customerPictUrl: string;
}

/** An interview that the candidate can't come to. */
export interface DeclinedInterview extends Omit<CandidateMeeting, 'passed' | 'phone' | 'status' | 'storypict1url'> {
  readonly notification: number;
  readonly job: number;
  readonly candidate: number;
  readonly aboutpicturl: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly name: string;
  readonly hascontractwithcust: boolean;
  readonly type: CandidateType;
  readonly reason: string;
  readonly shifts: readonly number[];
}
