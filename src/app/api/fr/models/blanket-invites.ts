import type { ApiAddress } from '#api/core/models/shared';

export interface ApiBlanketInvite {
  readonly id: number;
  /** An application knows the invite that it came from. */
  readonly inviteId?: number;
  readonly vacancyId: number;
  readonly status: string;
}

/** Regular work as those read it who were invited. */
export interface ApiBlanketVacancyForCandidate {
  readonly id: number;
  readonly customerId: number;
  readonly customerSubfunctionId: number;
  readonly title: string;
  readonly description: string;
  readonly from: string;
  readonly to: string;
  readonly grossPerHour: number;
  readonly clothes?: { readonly dressCode?: string | null } | null;
  readonly address: ApiAddress;
  readonly distance?: number;
  readonly roster: unknown;
}

/** The same in a list, by the number of the invite. */
export interface ApiInvitedBlanketVacancy extends ApiBlanketVacancyForCandidate {
  readonly inviteId: number;
  readonly isExpired: boolean;
}
