import type { ApiPoolMemberOrigin, ApiPoolMemberType } from '../../../core/common/rest-models/pool-models';
import type { ValueOf } from '../../../core/common/value-of';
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
  readonly id?: number;
  readonly subfunction: { readonly name: string };
}
