import type { JobType } from '#core/common/work/job-kinds';
import type { ValueOf } from '#core/common/values/value-of';

/** What has just been done. */
export const SuccessScreenKind = {
  offersent: 'offersent',
  cusfeedback: 'cusfeedback',
  cusinviteall: 'cusinviteall',
  candabsent: 'candabsent',
  canfeedback: 'canfeedback',
  canInterested: 'canInterested',
  declinedJob: 'declinedJob',
  canAccepted: 'canAccepted',
  canFrozen: 'canFrozen',
  intwInvited: 'intwInvited',
  intwAccepted: 'intwAccepted',
  intwDeclined: 'intwDeclined',
  intwFeedback: 'intwFeedback',
  identityValidated: 'identityValidated',
  canAcceptedBlanketOffer: 'canAcceptedBlanketOffer',
  canRequestInstantContract: 'canRequestInstantContract',
  candidateAcceptedAutobackupOffer: 'candidateAcceptedAutobackupOffer',
} as const;
export type SuccessScreenKind = ValueOf<typeof SuccessScreenKind>;

/** What the navigation hands to the success screen. */
export interface SuccessState {
  readonly screen?: SuccessScreenKind;
  /** "L" when both sides agreed. */
  readonly absentreason?: string;
  readonly nett?: number;
  readonly commercialname?: string;
  readonly name?: string;
  readonly price?: number;
  readonly validated?: boolean;
  readonly candidatename?: string;
  readonly origin?: string;
  readonly jobId?: number | string;
  readonly isFreelance?: boolean;
  /** The day in the customer's calendar to which it leads back. */
  readonly shiftDate?: string;
  readonly jobtype?: JobType;
  readonly isJobDay?: boolean;
  readonly isVolunteerWork?: boolean;
  /** The offer needed no answer. */
  readonly isSigned?: boolean;
}
