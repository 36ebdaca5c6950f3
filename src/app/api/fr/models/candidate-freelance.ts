import type { ApiAddress, ApiSlot } from '#api/core/models/shared';

interface Day {
  readonly id: number;
  readonly at: string;
  readonly slots: readonly ApiSlot[];
  readonly wage?: number | null;
  readonly status?: string | null;
}

/** Freelance work as somebody sees it who may do it. */
export interface ApiFreelanceVacancy {
  readonly id: number;
  readonly customerId: number;
  readonly subfunctionId: number;
  /** Until the invite is answered. */
  readonly inviteId?: number | null;
  /** Once the candidate has applied. */
  readonly applicationId?: number | null;
  readonly description: string;
  readonly distance?: number;
  readonly dressCode?: string | null;
  readonly isInstantContract: boolean;
  readonly minimumDaysToSelectForInstantContract?: number;
  readonly applyToAllDays: boolean;
  readonly address: ApiAddress & { readonly carpoolTime?: number | null };
  readonly days: readonly Day[];
}

/** Days that a freelancer is offered, or has agreed to. */
export interface ApiFreelanceOffer {
  readonly id: number;
  readonly status: string;
  readonly offerExpiry?: string | null;
  readonly contractDays?: readonly Day[];
  readonly contract: {
    readonly customerId: number;
    readonly subfunctionId: number;
    readonly description: string;
    readonly distanceToWork?: number;
    readonly dressCode?: string | null;
    readonly wagePerHour: number;
    readonly address: ApiAddress;
  };
}
