/*
 * Types freelance vacancies from creation to reading: requests, updates, limits, applications and
 * the vacancy as its customer sees it. A common base holds what the creation requests share. One
 * branch adds separate days; the other adds a period, with either a roster of slots or a described
 * one. The reading types do not extend the requests, so a field added on one side has to be added
 * on the other by hand.
 */
import type {
  ApiApplicationStatus,
  ApiInstantContractType,
  ApiJobTool,
  ApiSkillLevel,
  ApiVacancyStatusFR,
} from '#core/common/wire/rest-models/vacancy-models';
import type { ApiAddress, ApiDaySlots, ApiSlot, ApiWeek } from '#api/core/models/shared';
import type { ApiDate } from '#api/runtime/endpoint';

export interface ApiSkill {
  readonly id: number;
  readonly level: ApiSkillLevel;
}

/**
 * `type` may be a number or a string, and a strict comparison of 3 with "3" fails.
 */
export interface ApiNeed {
  readonly type: string | number;
  readonly required: boolean;
}

/**
 * `vehicles` and `equipments` may be left out, but `software`, `programmingLanguages` and
 * `languages` must be present, if only as empty lists.
 */
interface FreelanceVacancy {
  readonly subfunctionId: number;
  readonly title: string;
  readonly description: string;
  readonly address: object;
  readonly dressCode: string;
  readonly educationId?: number | null;
  readonly educationFields: readonly { readonly category: number; readonly subcategory?: number | null }[];
  readonly vehicles?: readonly ApiNeed[];
  readonly equipments?: readonly ApiNeed[];
  readonly software: readonly ApiSkill[];
  readonly programmingLanguages: readonly ApiSkill[];
  readonly languages: readonly ApiSkill[];
  readonly externalReference: string;
  readonly tool: ApiJobTool;
  readonly feePerHour: number;
  /** Only after the customer has confirmed that the job may go ahead beside similar work. */
  readonly acknowledgedSimilarWork?: true;
}

/**
 * The number of people belongs to each day here, so one vacancy can ask for 2 people on the first
 * day and 5 on the next.
 */
export interface ApiFixedVacancyRequest extends FreelanceVacancy {
  readonly days: readonly (ApiDaySlots & { readonly numberOfPeople: number; readonly practical: string })[];
  readonly isInstantContract: boolean;
  readonly applyToAllDays: boolean;
}

/**
 * Unlike the request with separate days, this one has a single `amountOfPeople` for the whole
 * period.
 */
interface BlanketVacancy extends FreelanceVacancy {
  readonly amountOfPeople: number;
  readonly start: ApiDate;
  readonly end: ApiDate;
  readonly hoursPerWeek: number;
}

/**
 * The roster carries the slots themselves, where the unstable request has a description and a
 * start.
 */
export interface ApiStableVacancyRequest extends BlanketVacancy {
  readonly roster: ApiWeek<readonly ApiSlot[]>;
}

/**
 * `startHour` holds minutes in spite of its name: 08:30 is 8 * 60 + 30 = 510. The three flags are
 * independent, so several can be true together.
 */
export interface ApiUnstableVacancyRequest extends BlanketVacancy {
  readonly rosterDescription: string;
  /** Minutes from midnight. */
  readonly startHour: number;
  readonly includesNightWork: boolean;
  readonly includesWorkOnWeekday: boolean;
  readonly includesWorkInWeekend: boolean;
}

/**
 * Pairs a vacancy with the candidates it is for. `Vacancy` has no constraint, so the compiler
 * takes whatever type the caller names.
 */
export interface ApiVacancyForCandidates<Vacancy> {
  readonly candidateIds: readonly number[];
  readonly vacancy: Vacancy;
}

/** Locked parts are left out; a locked title is null. */
export type ApiFixedVacancyUpdate = Partial<
  Pick<
    ApiFixedVacancyRequest,
    | 'description'
    | 'vehicles'
    | 'software'
    | 'equipments'
    | 'languages'
    | 'address'
    | 'programmingLanguages'
    | 'educationId'
    | 'educationFields'
  >
> & { readonly title: string | null; readonly isInstantContract: boolean };

/** Minutes. */
export interface ApiSlotLimits {
  readonly minBreakDuration: number;
  readonly minSlotDuration: number;
  readonly maxSlotDuration: number;
}

export interface ApiStableLimits extends ApiSlotLimits {
  readonly minDays: number;
}

export interface ApiUnstableLimits {
  readonly minDays: number;
  /**
   * Counted in minutes, while the requests give `hoursPerWeek`: 20 hours there correspond to 1200
   * here.
   */
  readonly minMinutesPerWeek: number;
}

export interface ApiInvitedCandidate {
  readonly candidateId: number;
}

export interface ApiVacancyDays {
  readonly vacancyDayIds: readonly number[];
}

export interface ApiFreelanceApplication {
  readonly id: number;
  readonly candidateId: number;
  readonly status: ApiApplicationStatus;
  /** "Elite", "TopMatch" or "EITI"; anything else is a normal match. */
  readonly matchLevel?: string | null;
  /**
   * Each day has its own fee, so one application can hold different fees.
   */
  readonly days: readonly { readonly vacancyDay: number; readonly fee: number }[];
}

/** A freelance vacancy as it is, for its customer. */
export interface ApiFixedVacancy {
  readonly id: number;
  readonly subfunctionId: number;
  /**
   * Can be null on reading, although the creation request demands a string.
   */
  readonly title: string | null;
  readonly description: string;
  readonly dressCode: string | null;
  readonly status: ApiVacancyStatusFR;
  readonly isSearch: boolean;
  readonly expiry: string;
  readonly applyToAllDays: boolean;
  readonly isInstantContract: boolean;
  readonly instantContractType: ApiInstantContractType;
  readonly tool: ApiJobTool;
  readonly currentInterested: number;
  readonly feePerHour: number;
  readonly address: ApiAddress & { readonly carpoolTime?: number | null };
  readonly educationId: number | null;
  readonly educationFields: readonly { readonly category: number; readonly subcategory?: number | null }[];
  readonly languageIds: readonly number[];
  readonly languages: readonly ApiSkill[];
  readonly software: readonly ApiSkill[];
  readonly programmingLanguages: readonly ApiSkill[];
  readonly vehicles: readonly ApiNeed[];
  readonly equipments: readonly ApiNeed[];
  readonly days: readonly ApiFixedVacancyDay[];
}

/**
 * Expiry and counts are kept per day, so they can differ from the vacancy's own `expiry` and
 * `currentInterested`.
 */
export interface ApiFixedVacancyDay {
  readonly id: number;
  readonly at: string;
  readonly expiry: string;
  readonly slots: readonly ApiSlot[];
  readonly practical: string;
  readonly numberOfPeople: number;
  readonly currentAccepted: number;
  readonly currentOffered: number;
  readonly currentInterested: number;
  /** All who were ever interested. */
  readonly totalInterested: number;
  /** Somebody has cancelled, and the customer wants nobody instead. */
  readonly isGivenUp?: boolean;
}

/** A freelance vacancy for work over a period. */
export interface ApiBlanketVacancy {
  readonly id: number;
  readonly subfunctionId: number;
  readonly title: string | null;
  readonly description: string;
  readonly start: string;
  readonly end: string;
  readonly hoursPerWeek: number;
  /**
   * Lets other fields through as `unknown`, so narrow them before use.
   */
  readonly [detail: string]: unknown;
}
