import type { CandidateType } from '#core/common/work/candidate-type';
import type { DateValue } from '#core/common/dates/dates';

/** Somebody to talk to, from either side. */
export interface ChatUser {
  readonly customer: number;
  readonly candidate: number;
  readonly commercialname: string;
  readonly storypict1url?: string | null;
  readonly candidatefirstname: string;
  readonly candidatelastname: string;
  readonly candidatecallingname?: string | null;
  /** The candidate has worked for this customer. */
  readonly hascontractwithcust?: boolean;
  readonly type?: CandidateType;
  readonly aboutpicturl?: string | null;
  readonly aboutpicttinyurl?: string | null;
}

/** A conversation in the list, with its newest message. */
export interface ChatSummary extends ChatUser {
  readonly lastmessage: string;
  readonly lastsent: DateValue;
  readonly unreadmsgcount: number;
}

export interface ChatDay {
  readonly sent: DateValue;
  readonly messages: readonly ChatMessage[];
}

export interface ChatMessage {
  readonly id: number;
  /** A customer's or a candidate's id. */
  readonly sender: number;
  readonly content: string;
  readonly sent: DateValue;
  /** By the other side. */
  readonly seen: boolean;
  readonly deletedbycustomer: boolean;
}

export interface CustomerInChat {
  readonly id: number;
  readonly commercialname: string;
  readonly storypict1url?: string | null;
  readonly hasjobstooffer: boolean;
  readonly jobstooffer: readonly number[];
  /** Which of them are freelance work. Older backends don't say so. */
  readonly freelancejobs?: readonly number[];
  readonly jobsforinterview: readonly JobForInterview[];
  /** This side is warned of words that hint at fraud. */
  readonly displayFraudWarning: boolean;
}

interface JobForInterview {
  readonly job: number;
  readonly shifts: readonly unknown[];
}

export interface CandidateInChat {
  readonly id: number;
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname?: string | null;
  readonly type?: CandidateType;
  readonly hascontractwithcust?: boolean;
  readonly aboutpicturl?: string | null;
  readonly aboutpicttinyurl?: string | null;
  /** False keeps the candidate from all activities. */
  readonly allowed: boolean;
  readonly displayFraudWarning: boolean;
}

export interface ChatMessageRequest {
  readonly customer: number;
  readonly candidate: number;
  readonly content: string;
  /** Text. */
  readonly type: 'T';
  /** The sender has confirmed the warning of fraud. */
  readonly followup: boolean;
  readonly sender: number;
}
