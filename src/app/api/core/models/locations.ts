import type { ApiAddress } from './shared';

export interface ApiLocationRequest extends ApiAddress {
  readonly id?: number;
  readonly candidateId: number;
  readonly name?: string | null;
  readonly additionalInformation?: string | null;
  /** How far the candidate wants to travel, in kilometres. */
  readonly radius: number;
  /** The seal that the address got when it was validated. */
  readonly hash?: string | null;
}

export interface ApiLocation extends ApiAddress {
  readonly id: number;
  readonly name: string | null;
  readonly countryName?: string | null;
  readonly additionalInformation?: string | null;
  readonly radius: number;
}

export interface ApiCustomerLocationRequest extends ApiAddress {
  readonly name?: string | null;
  readonly additionalInformation?: string | null;
  readonly hash: string;
}

export interface ApiCustomerLocation extends ApiAddress {
  readonly id: number;
  readonly name: string | null;
  readonly additionalInformation: string | null;
}

export interface ApiPosition {
  readonly latitude: number;
  readonly longitude: number;
}

export interface ApiSuggestionsRequest {
  readonly searchText: string;
  readonly sessionToken?: string;
}

export interface ApiSuggestion {
  readonly placeId: string;
  readonly description: string;
}

export interface ApiSuggestions {
  readonly sessionToken: string;
  readonly suggestions: readonly ApiSuggestion[];
}

export interface ApiSuggestionDetails extends ApiAddress {
  readonly countryName: string;
}

export interface ApiLocationSeal {
  /** Null when there is no such address. */
  readonly hash: string | null;
}
