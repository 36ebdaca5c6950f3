import type { ApiNotificationType } from '#core/common/wire/rest-models/api-notification-type';

export interface ApiEmailRequest {
  readonly email: string;
}

export interface ApiEmailCode {
  readonly code: string;
  readonly email: string;
}

export interface ApiPhone {
  readonly countryPhone: string;
  readonly phoneNumber: string;
}

export interface ApiPhoneCode extends ApiPhone {
  readonly code: string;
}

export interface ApiPhoneChallenge extends ApiPhone {
  readonly language?: string;
  /** Proof that a person asks. */
  readonly challenge: string;
}

export interface ApiCommunicationSettings {
  readonly canSMS: boolean;
  /** Minutes from midnight. */
  readonly quietHours: { readonly start: number; readonly stop: number } | null;
  readonly bannedNotifications: readonly ApiNotificationType[];
}

export interface ApiDevice {
  readonly appVersion: string;
  readonly brand: string;
  readonly notiToken: string;
  readonly manufacturer: string;
  readonly model: string;
  readonly osVersion: string;
  readonly platform: string;
}

export interface ApiTemporaryFile {
  readonly id: string;
  readonly fileUrl: string;
}

/** The card by which others know a person. */
export interface ApiCard {
  readonly id: number;
  readonly name: string;
  readonly pictureUrl: string | null;
}

/** Who has signed in, and what stands between them and the app. */
export interface ApiLoggedInCandidate {
  readonly userInfo?: { readonly id: number; readonly language: string } | null;
  readonly userConsent?: { readonly needsToConsent: boolean } | null;
  readonly sharedInfo?: { readonly needsToSetup: boolean; readonly brands: readonly string[] } | null;
  readonly hasToRegister?: boolean;
  readonly knownInfo?: ApiKnownInfo | null;
  readonly newIdentity?: { readonly needsToLink: boolean; readonly email?: ApiEmailRequest | null } | null;
}

export interface ApiKnownInfo {
  readonly firstName?: string;
  readonly lastName?: string;
  readonly email?: ApiEmailRequest;
  readonly phone?: Partial<ApiPhone> & { readonly phoneVerificationCode?: string };
  readonly identityId?: string;
}

export interface ApiPhoneAvailability {
  readonly isAvailable: boolean;
  readonly errors: readonly { readonly message: string }[];
}
