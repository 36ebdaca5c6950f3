import type { ApiDate } from '#api/runtime/endpoint';

type PromoTarget = 'Regular' | 'Student' | 'Flexi' | 'Interim' | 'Freelance';

export interface ApiPromoRequest {
  readonly name: string;
  readonly startAt: ApiDate;
  /** Null when the promotion has no end. */
  readonly endAt: ApiDate | null;
  readonly messages: unknown;
  readonly candidateTargets: readonly PromoTarget[];
}

export interface ApiPromo extends ApiPromoRequest {
  readonly id: number;
  readonly country: string;
  readonly startAt: string;
  readonly endAt: string | null;
  readonly isActive: boolean;
  readonly background: unknown;
}

/** A tile on the home page. It has a button when both the action and its label are there. */
export interface ApiUserPromo {
  readonly background: string;
  readonly title?: string | null;
  readonly description?: string | null;
  readonly action?: string | null;
  readonly actionLabel?: string | null;
  readonly startAt: string;
}

export interface ApiPromoConfiguration {
  readonly candidateTarget: { readonly options: readonly PromoTarget[]; readonly default: readonly PromoTarget[] };
}
