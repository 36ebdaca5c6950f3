/*
 * Types the traffic around freelance contracts: offering days directly or from a vacancy,
 * cancelling them, and changing the slots of a day. Edits are sent as separate delete, insert and
 * update lists, while a pending edit is read back as one list whose entries carry a `type`.
 */
import type { ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';
import type { ApiDaySlots, ApiSlot } from '#api/core/models/shared';

export interface ApiDirectOffer {
  readonly candidateId: number;
  readonly contract: {
    readonly subfunctionId: number;
    readonly description: string;
    readonly address: object;
    readonly title: string;
    readonly dressCode: string;
    readonly externalReference: string;
    readonly feePerHour: number;
    readonly contractDays: readonly ApiDaySlots[];
    /**
     * Either `true` or absent; the type does not admit `false`.
     */
    readonly acknowledgedSimilarWork?: true;
  };
}

export interface ApiContractDays {
  readonly contractDays: readonly ApiDaySlots[];
}

/**
 * Same field name as in `ApiContractDays`, but with plain numbers instead of days with slots.
 */
export interface ApiOfferedDays {
  readonly contractDays: readonly number[];
}

/** Without an id the offer failed. */
export interface ApiNewComponent {
  readonly contractComponentId?: number;
}

export interface ApiCancelledDays {
  readonly why: ApiNotWorkedReason;
  readonly reason: string;
  readonly contractDayIds: readonly number[];
}

/** Lists without a change are left out. */
export interface ApiDayEdit {
  readonly deleteSlots?: readonly ApiSlot[];
  readonly insertSlots?: readonly ApiSlot[];
  readonly updateSlots?: readonly ApiSlot[];
}

export interface ApiPendingEdit {
  readonly candidateId: number;
  readonly customerId: number;
  readonly contractDayId: number;
  readonly requestedOn: string;
  readonly status: string;
  /**
   * `slotId` can be missing or null, so do not rely on it as a key.
   */
  readonly slots: readonly (ApiSlot & { readonly slotId?: number | null; readonly type: string })[];
}
