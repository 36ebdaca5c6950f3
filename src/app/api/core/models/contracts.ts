import type {
  ApiContractDayModel,
  ApiContractType,
  ApiNotWorkedReason,
} from '../../../core/common/rest-models/contract-models';
import type { ApiFixedFreelanceOfferStatus } from '../../../core/common/rest-models/offer-models';
import type { ValueOf } from '../../../core/common/value-of';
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
  };
  readonly contractDays: readonly (ApiContractDay & {
    readonly status: ValueOf<typeof ApiContractDayModel.StatusEnum>;
    readonly vacancyDayId: number | null;
  })[];
}

export interface ApiEditRequestState {
  readonly contractDayId: number;
  readonly status: string;
}
