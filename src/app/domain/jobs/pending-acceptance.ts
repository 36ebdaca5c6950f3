import type { ShoesOwner } from '#core/common/work/candidate-kinds';
import type { SignedDocument } from './cand-job-service';
import type { CandidateJobDetails } from './candidate-job-details';

/** What a candidate has agreed to, as the server is told when that has changed. */
export interface TermsAgreement {
  readonly brxagreeterms: boolean;
  readonly brxagree: boolean;
  readonly agreeIdValidation: boolean;
}

/** A yes to a job, with what has been asked for it so far. */
export interface PendingAcceptance {
  /** An offer, a vacancy that becomes a contract, or one that is a contract as soon as it is signed. */
  readonly kind: 'offer' | 'vacancy' | 'instant';
  /** Its chosen shifts are marked. */
  readonly job: CandidateJobDetails;
  readonly terms?: Partial<TermsAgreement>;
  readonly schoolDayWorkReasonId: number;
  readonly shoeOwner?: ShoesOwner;
  readonly shoeSize?: number;
  readonly acceptsDangerousOrUnhealthy?: boolean;
  readonly signInformationDocument?: SignedDocument;
}
