import type { ApiDate } from '#api/runtime/endpoint';

/** Why a company may hire for a limited time. Which details go with it depends on the motive. */
export interface ApiMotive {
  readonly motiveId: number;
  readonly reasonId?: number | null;
  readonly reasonDetails?: string | null;
  readonly replacementInfo?: {
    readonly expectedReturnDate: ApiDate;
    readonly functionToReplace: string;
    readonly initials: string;
  } | null;
}

/** The job and its period as the creation flow holds them, with the French motive. */
export interface ApiBlanketWorkRequest {
  readonly motiveInfo?: ApiMotive | null;
  readonly candidateIds?: readonly number[];
  readonly [detail: string]: unknown;
}

/** A stretch of regular work: a vacancy, an offer or a contract. */
export interface ApiBlanketWork {
  readonly id: number;
  readonly from: string;
  readonly to: string;
  readonly roster: unknown;
  readonly status?: string;
  readonly customerSubfunctionId?: number;
  readonly languageIds?: readonly number[];
  readonly [detail: string]: unknown;
}

export interface ApiWeeklyFee {
  readonly candidateId: number;
  readonly feePerWeek: number;
}

export interface ApiPeriod {
  readonly start: string;
  readonly end: string;
}
