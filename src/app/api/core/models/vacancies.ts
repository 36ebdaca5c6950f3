/*
 * Declares open vacancies, the invites sent to candidates and the applications that come back. The
 * four kinds of open vacancy extend one unexported base and form a union told apart by
 * vacancyType. Fixed work keeps its head counts on each day or shift, while blanket work spans a
 * period and keeps them on the vacancy itself. Invites come singly or grouped, and both forms use
 * the same day shape, whose slots carry ids of their own.
 */
import type { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import type { StatuteTarget } from '#core/common/work/job-kinds';
import type { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import type { ApiSlot } from './shared';

export interface ApiCriteriaQuestion {
  readonly id: number;
  readonly question: string;
}

export interface ApiCriteriaAnswer {
  readonly questionId: number;
  readonly answer: string;
}

export interface ApiOfferedRecommendation {
  readonly recommendation: { readonly reason: string | null } | null;
}

interface OpenVacancy {
  readonly id: number;
  /**
   * Both this and jobTitle can be missing or null, so a caller that shows a name needs a fallback
   * for when neither is there.
   */
  readonly title?: string | null;
  readonly jobTitle?: string | null;
  readonly address: {
    readonly street: string;
    readonly number: string | null;
    readonly bus: string | null;
    readonly zipcode: string;
    readonly city: string;
  };
}

/** A day of fixed work. */
export interface VacancyDay {
  readonly at: string;
  /** Somebody has cancelled, and the customer wants nobody instead. */
  readonly isGivenUp?: boolean;
}

/** Of candidates, by how far they are with a vacancy. */
interface FreelanceCounts {
  /**
   * The two families count under different names: an accepted candidate is in currentAccepted here
   * and in amountCandidatesAccepted for interim work. Code that handles both has to narrow on
   * vacancyType first.
   */
  readonly currentAccepted: number;
  readonly currentOffered: number;
}
interface InterimCounts {
  readonly amountCandidatesWanted: number;
  readonly amountCandidatesInterested: number;
  readonly amountCandidatesAccepted: number;
  readonly amountCandidatesOffered: number;
}

export interface ApiOpenFreelanceVacancy extends OpenVacancy {
  /**
   * The literal is what lets the compiler narrow the union: after a check for 'FixedFreelance',
   * days can be read, and shifts is rejected.
   */
  readonly vacancyType: 'FixedFreelance';
  readonly subfunctionId: number;
  readonly isInstantContract: boolean;
  readonly currentInterested: number;
  /**
   * Each day joins its own counts and slots, so two days of one vacancy can differ in people
   * wanted and accepted.
   */
  readonly days: readonly (FreelanceCounts &
    VacancyDay & {
      readonly id: number;
      readonly slots: readonly ApiSlot[];
      readonly numberOfPeople: number;
      readonly totalInterested: number;
    })[];
}

export interface ApiOpenInterimVacancy extends OpenVacancy {
  /**
   * Three values share this one shape. Checking for any of them gives access to shifts, but tells
   * nothing more about the fields.
   */
  readonly vacancyType: 'LegacyFixedInterim' | 'LegacyAvailabilityVacancy' | 'LegacyJobDay';
  readonly customerSubfunctionId: number;
  readonly isInstantContract: boolean;
  readonly shifts: readonly (InterimCounts &
    VacancyDay & {
      /** All who ever reacted, with an offer or without. */
      readonly amountCandidatesInteracted: number;
    })[];
}

/**
 * The counts come from InterimCounts directly, so they hold for the whole period from from to to,
 * and there is no list of shifts to add up.
 */
export interface ApiOpenBlanketVacancy extends OpenVacancy, InterimCounts {
  readonly vacancyType: 'LegacyBlanketInterim';
  readonly customerSubfunctionId: number;
  readonly from: string;
  readonly to: string;
  readonly hoursPerWeek: number;
  readonly amountCandidatesCancelled: number;
}

export interface ApiOpenBlanketFreelanceVacancy extends OpenVacancy, FreelanceCounts {
  readonly vacancyType: 'BlanketStableFreelance' | 'BlanketUnstableFreelance';
  readonly subfunctionId: number;
  /**
   * The period is start and end here, but from and to in ApiOpenBlanketVacancy, so shared code
   * cannot read one pair for both.
   */
  readonly start: string;
  readonly end: string;
  readonly hoursPerWeek: number;
  readonly amountOfPeople: number;
  readonly currentInterested: number;
}

/**
 * A new kind needs a vacancyType literal that no other member uses; with a shared or plain string
 * type, narrowing would no longer single it out.
 */
export type ApiOpenVacancy =
  ApiOpenFreelanceVacancy | ApiOpenInterimVacancy | ApiOpenBlanketVacancy | ApiOpenBlanketFreelanceVacancy;

export interface ApiInviteDay {
  readonly id: number;
  readonly inviteId: number;
  readonly at: string;
  /**
   * Missing and null are both allowed, and zero is a valid number, so compare with null instead of
   * testing for truth.
   */
  readonly wage?: number | null;
  readonly nett?: number | null;
  readonly slots: readonly (ApiSlot & { readonly id: number })[];
}

/** A job that a candidate is asked for. */
export interface ApiInvite {
  readonly id: number;
  readonly vacancyId: number;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly vacancyType: CandidateInviteVacancyType;
  readonly address: { readonly city: string };
  readonly distance: number;
  readonly days: readonly ApiInviteDay[];
  readonly isInstantContract?: boolean;
  readonly jobTarget?: StatuteTarget;
  readonly workStatute?: string;
  readonly wagePerHour?: number;
  readonly nettPerHour?: number;
  readonly totalNett?: number;
  readonly totalWage?: number;
}

/** Invites for like jobs at one customer. */
export interface ApiGroupedInvite {
  readonly hasMultipleInvites: boolean;
  readonly vacancyType: CandidateInviteVacancyType;
  readonly contractType: CustomerContractType;
  readonly distance: number;
  readonly city: string;
  readonly wage: number;
  readonly nett: number;
  readonly paidBreakType: string | null;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly vacancyWeight: number;
  readonly nrOfDays: number;
  readonly workStatute?: string;
  /**
   * Inside a group the hourly amounts are required, while the same fields of ApiInvite are
   * optional.
   */
  readonly invites: readonly {
    readonly id: number;
    readonly vacancyId: number;
    readonly isInstantContract: boolean;
    readonly wagePerHour: number;
    readonly nettPerHour: number;
    readonly totalHours: number;
    readonly vacancyWeight: number;
    readonly days: readonly ApiInviteDay[];
  }[];
}

/** What a candidate has shown interest in. Freelance work has days, all else a single shift. */
export interface ApiApplication {
  readonly id: number;
  readonly vacancyType: ApiContractType;
  readonly customerId: number;
  readonly subfunctionId: number;
  readonly applicationId?: number;
  readonly days?: readonly { readonly at: string; readonly wage: number; readonly slots: readonly ApiSlot[] }[];
  readonly jobId?: number;
  readonly at?: string;
  readonly parts?: readonly { readonly start: number; readonly stop: number }[];
  readonly hasBreak?: boolean;
  readonly nett?: number;
  readonly target?: StatuteTarget;
}

export interface ApiBlanketApplication {
  readonly id: number;
  readonly candidateId: number;
  /**
   * A plain string, so the compiler will not catch a misspelt status in a comparison.
   */
  readonly status: string;
  readonly feePerHour: number;
}
