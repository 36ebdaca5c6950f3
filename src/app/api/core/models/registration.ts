import type { ApiDate } from '#api/runtime/endpoint';
import type { ApiAddress } from './shared';

/** What every country asks of a new candidate. */
export interface ApiCandidateRegistration {
  readonly terms: boolean;
  readonly directMarketing: boolean;
  readonly language: string;
  readonly firstName: string;
  readonly callingName?: string | null;
  readonly lastName: string;
  readonly email: string;
  readonly password?: string;
  readonly countryPhone: string;
  readonly phoneNumber: string;
  readonly dateOfBirth: ApiDate;
  readonly address: ApiAddress;
  readonly phoneVerificationCode?: string | null;
  readonly emailVerificationCode?: string | null;
  readonly referralCode?: string | null;
  readonly origin?: string | null;
  readonly identityId?: string | null;
  readonly [further: string]: unknown;
}

export interface ApiRegisteredCandidate {
  readonly candidateId: number;
}
