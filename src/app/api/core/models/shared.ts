import type { ApiDate } from '#api/runtime/endpoint';

/** Whether it worked: a refusal in this form is an ordinary answer. */
export interface ApiSuccess {
  readonly success: boolean;
}

export interface ApiCreated {
  readonly id: number;
}

export interface ApiNamed {
  readonly id: number;
  readonly name: string;
}

/** Hours of work in minutes from midnight. An end above 1440 lies on the next day. */
export interface ApiSlot {
  readonly from: number;
  readonly to: number;
  readonly break?: number | null;
  /** Only a slot that is stored has one. */
  readonly id?: number;
}

export interface ApiDaySlots {
  readonly at: ApiDate;
  readonly slots: readonly ApiSlot[];
}

export type ApiWeek<Day> = Readonly<
  Record<'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday', Day | null>
>;

export interface ApiAddress {
  readonly street: string;
  readonly number: string;
  readonly bus?: string | null;
  readonly zipcode: string;
  readonly city: string;
  readonly country: string;
  readonly latitude: number;
  readonly longitude: number;
}

export interface ApiValidationMessage {
  readonly code: string;
  readonly message?: string;
}

export interface ApiValidation {
  readonly isValid: boolean;
  readonly validationMessages: readonly ApiValidationMessage[];
}

export interface ApiCandidateValidation extends ApiValidation {
  readonly candidateId: number;
}

export interface ApiPoolValidation {
  readonly isJobValid?: boolean;
  readonly jobErrors?: readonly ApiValidationMessage[];
  readonly candidates: readonly ApiCandidateValidation[];
}
