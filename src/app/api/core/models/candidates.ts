import type { ApiStatute } from '#core/common/wire/rest-models/contract-models';
import type { ApiCard } from './accounts';

/** A candidate as customers see them. */
export interface ApiCandidate extends ApiCard {
  readonly firstName: string;
  readonly lastName: string;
  readonly city: string | null;
  readonly age: number | null;
  readonly aboutText: string | null;
  readonly score: number | null;
  readonly kpi: {
    readonly score: number;
    /** Quality, punctuality, kindness to customers, professionalism, motivation. */
    readonly score1: number;
    readonly score2: number;
    readonly score3: number;
    readonly score4: number;
    readonly score5: number;
    readonly workedMinutes: number;
  } | null;
  readonly statute: ApiStatute;
  /** What a student may still work this year. */
  readonly studentHours: number | null;
  readonly searchActivitiesDisallowed: boolean;
  readonly allActivitiesDisallowed: boolean;
  readonly allowed: boolean;
  readonly profileComplete: boolean;
  readonly contractReady: boolean;
}
