import type { ApiPoolMemberOrigin, ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import type { ValueOf } from '#core/common/values/value-of';
import type { ApiWeek } from './shared';

/** Minutes from midnight; a closed day is null. */
export type ApiOpeningHours = ApiWeek<{ readonly start: number; readonly stop: number }>;

export interface ApiPoolMember {
  readonly candidateId: number;
  readonly type: ApiPoolMemberType;
  readonly origin?: ValueOf<typeof ApiPoolMemberOrigin.OriginEnum> | null;
  readonly labelIds: readonly number[];
}

export interface ApiPoolSuggestion {
  readonly candidateId: number;
  /** Kilometres. */
  readonly distance: number;
}

export interface ApiPoolSettings {
  readonly candidatesAutoAcceptOffer: boolean;
  readonly mandatoryAvailability: boolean;
}

export interface ApiPoolInviteLinks {
  readonly referralCode: string;
  readonly link: string;
  readonly qr: string;
}

export interface ApiStatuteSettings {
  readonly isInterimEnabled: boolean;
  readonly isFreelanceEnabled: boolean;
}

export interface ApiBasicSubfunction {
  readonly id: number;
  readonly subfunction: { readonly id: number; readonly name: string };
  readonly requiresShoes: boolean;
  readonly isDangerousOrUnhealthy: boolean;
}

export interface ApiCustomerCard {
  readonly id: number;
  readonly name: string;
  readonly logoUrl: string | null;
}

export interface ApiCustomerSummary {
  readonly id: number;
  readonly cieName: string;
  readonly commercialName: string | null;
  readonly logoUrl: string | null;
  readonly showHourlyWage: boolean;
}

/** A customer as candidates see it. */
export interface ApiCustomer extends Omit<ApiCustomerSummary, 'showHourlyWage'> {
  readonly representative: { readonly firstName: string; readonly lastName: string };
  readonly phone: string | null;
  readonly rating: number | null;
  readonly bannerUrl?: string | null;
  readonly externalReference?: string | null;
  readonly companyWebsite?: string | null;
  readonly companyDescription?: string | null;
  /** Days. */
  readonly paymentSpeed?: number | string | null;
  readonly automatedAdvances?: boolean;
  readonly legalBenefitsText?: string | null;
  readonly paidBreak?: unknown;
}

export interface ApiJobSheet extends ApiBasicSubfunction {
  readonly certificates: readonly number[];
}

/** Whether people of an age may work then. */
interface WorkingDayRules {
  readonly allowSunday: boolean;
  readonly allowHoliday: boolean;
}

export interface ApiSubfunctionRules {
  readonly adults: WorkingDayRules;
  readonly minors: WorkingDayRules;
}

export interface ApiNewNamed {
  readonly name: string;
}
