import type {
  ApiContractDayModel,
  ApiContractType,
  ApiNotWorkedReason,
} from '#core/common/wire/rest-models/contract-models';
import type { StatuteTarget } from '#core/common/work/job-kinds';
import type { ApiFixedFreelanceOfferStatus } from '#core/common/wire/rest-models/offer-models';
import type { ValueOf } from '#core/common/values/value-of';
import type { ApiSlot } from './shared';

export interface ApiContractDay {
  readonly id: number;
  readonly at: string;
  readonly slots: readonly ApiSlot[];
}

/** A day that waits for the candidate to confirm the hours. */
export interface ApiCandidateContractDay {
  readonly customerId: number;
  readonly contractId: number;
  readonly contractType: ApiContractType;
  readonly subfunctionId: number;
  readonly title?: string | null;
  readonly day: ApiContractDay;
}

export interface ApiNewExpense {
  readonly amount: number;
  /** Receipts that were uploaded before. */
  readonly fileIds: readonly string[];
  readonly description: string;
}

export interface ApiContractDayConfirmation {
  readonly expenses: readonly ApiNewExpense[];
}

export interface ApiContractDayChange {
  readonly slots: readonly ApiSlot[];
  readonly remark?: string;
  readonly expenses?: readonly ApiNewExpense[];
}

export interface ApiContractDayNotWorked {
  readonly why: ApiNotWorkedReason;
}

export interface ApiContractComponent {
  readonly id: number;
  readonly contractType: ApiContractType;
  readonly status: ApiFixedFreelanceOfferStatus;
  readonly vacancyId?: number | null;
  readonly contract: {
    readonly id: number;
    readonly candidateId: number;
    readonly subfunctionId: number;
    readonly feePerHour: number;
    /** In kilometres. */
    readonly distanceToWork?: number;
  };
  /** Only freelance work has them. */
  readonly contractDays?: readonly (ApiContractDay & {
    readonly status: ValueOf<typeof ApiContractDayModel.StatusEnum>;
    readonly vacancyDayId: number | null;
    /** Its price. The contracts of a vacancy call it a fee. */
    readonly wage?: number;
    readonly fee?: number;
  })[];
}

export interface ApiEditRequestState {
  readonly contractDayId: number;
  readonly status: string;
}

interface PlannedShift {
  readonly at: string;
  readonly parts: readonly { readonly start: number; readonly stop: number }[];
  readonly plannedParts?: PlannedShift['parts'];
  readonly confirmedParts?: PlannedShift['parts'];
  readonly hasBreak: boolean;
  readonly nett: number;
  readonly grossPerHour?: number;
  readonly feePerHour?: number;
  readonly jobId: number;
  readonly negotiationId: number;
  readonly negotiationStatus?: string;
  /** Of the hire. */
  readonly status?: string;
  readonly target?: StatuteTarget;
}

/** Work that a candidate is offered or has. Freelance work has days, all else shifts. */
export interface ApiCandidateComponent extends Partial<Omit<PlannedShift, 'status'>> {
  readonly id: number;
  readonly contractType: ApiContractType;
  readonly status: string;
  readonly customerId?: number;
  readonly customerSubfunctionId?: number;
  readonly hires?: readonly PlannedShift[];
  readonly contract?: { readonly customerId: number; readonly subfunctionId: number };
  readonly contractDays?: readonly (ApiContractDay & { readonly status: string; readonly wage: number })[];
}

export interface ApiCancelRequest {
  readonly id: number;
  readonly candidateId: number;
  readonly contractId: number;
  readonly contractDayIds: readonly number[];
}

export interface ApiNotWorkedInfo {
  readonly type: string;
}
