/*
 * Types what is exchanged about a candidate's SIRET registration, residence card, public transport
 * pass and social security. Request types hold what is sent, and their counterparts add what is
 * read back, such as document addresses and validation data.
 */
import type { ApiSiretStatus } from '#core/common/wire/rest-models/candidate-models';
import type { ApiDate } from '#api/runtime/endpoint';

export interface ApiSiretRequest {
  readonly siretNumber: string;
}

export interface ApiSiret {
  readonly status: ApiSiretStatus;
  readonly siretNumber: string;
  /** Address of the uploaded document. */
  readonly url: string | null;
  readonly firstName: string | null;
  readonly lastName: string | null;
  /**
   * The address is null as a whole; when present, all five parts are there.
   */
  readonly address: {
    readonly street: string;
    readonly number: string;
    readonly zipcode: string;
    readonly city: string;
    readonly country: string;
  } | null;
  readonly validatedOn: string | null;
  readonly validatedBy: string | null;
  readonly startedOn: string | null;
  readonly endedOn: string | null;
}

export interface ApiResidenceCard {
  readonly residenceCardNature: string;
  readonly residenceCardComment: string | null;
}

export interface ApiLegalEligibility {
  /** True for regular temp work, false for a student's. */
  readonly isIfmEligible: boolean;
}

export interface ApiPublicTransportRequest {
  readonly subscription: boolean;
  /** Days of validity. */
  readonly duration: number | null;
  readonly expirationdate: ApiDate | null;
  readonly price: number | null;
}

/**
 * Reading narrows `expirationdate` to a string. An interface may only narrow an inherited field,
 * so `string` has to stay assignable to the request's `ApiDate`.
 */
export interface ApiPublicTransport extends ApiPublicTransportRequest {
  readonly expirationdate: string | null;
  /** Address of the picture of the pass. */
  readonly front: string | null;
}

export interface ApiSocialSecurity {
  /** Addresses of the stored proof. */
  readonly socialSecurityFront?: { readonly urls: { readonly regular: string } } | null;
}

export interface ApiSocialSecurityRequest {
  readonly socialSecurityNumber: string;
}
