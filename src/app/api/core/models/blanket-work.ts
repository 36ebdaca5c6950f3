import type { ApiWeek } from './shared';

export interface ApiBlanketConfiguration {
  readonly minDate: string;
  readonly maxDate?: string | null;
  readonly minFlexibleRosterHours: number;
  readonly maxRosterHours: number;
  readonly defaultFlexibleRosterHours: number;
}

export type ApiWeekPlanning = ApiWeek<{
  /** Minutes from midnight. */
  readonly parts: readonly { readonly start: number; readonly stop: number }[];
  readonly hasBreak: boolean;
}>;

export interface ApiPlanningState {
  readonly blanketContractId: number;
  /** "Planned" when the week is done. */
  readonly status: string;
}

export interface ApiPlanningAvailability {
  readonly at: string;
  readonly unavailable: 'Unavailable' | 'Partial' | null;
  readonly unavailableParts: readonly { readonly start: number; readonly stop: number }[];
}

export interface ApiBlanketVacancyUpdate {
  readonly description: string;
}
