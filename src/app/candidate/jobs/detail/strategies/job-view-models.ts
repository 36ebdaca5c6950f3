import type { DateValue } from '#core/common/dates/dates';
import type { NegoStatus } from '#core/common/work/nego-status';
import type { ApiInviteSource } from '#core/common/wire/rest-models/pool-models';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { CandidateJobDetails, CandidateJobShift, Employment } from '#domain/jobs/candidate-job-details';
import type { RosterSummary } from '#shared/work/schedule/roster-overview';

/** What the screen says of a job in one state only. */
export interface StateLine {
  readonly isShown: boolean;
  readonly transKey: string;
}

interface ShownWage {
  readonly isShown: boolean;
  readonly amountPerHour: boolean;
  readonly amount: number;
}

/** The states of an answer to a job, of which one at most is shown. */
export interface JobStateLines {
  readonly waitingForOffer: StateLine;
  readonly rejectedOffer: StateLine;
  readonly offerReceived: StateLine & { readonly declineTransKey: string };
  readonly offerAccepted: StateLine & {
    readonly config: { readonly canCancel: boolean; readonly cancelTransKey: string };
  };
  /** Accepted, but the company has still to look at a certificate. */
  readonly offerFrozen: StateLine;
  readonly changeAsked: StateLine;
  readonly contractCancelled: StateLine;
  readonly contractTooLate: StateLine;
  readonly contractDeclined: StateLine;
  readonly contractNotInterested: StateLine;
}

export interface JobHeaderViewModel extends JobStateLines {
  readonly title: string;
  readonly subTitle: string;
  readonly customerId: number;
  readonly customerName: string;
  /** How many places are left, while that should hurry people. */
  readonly openPositions?: number;
  readonly totalInterested: { readonly isShown: boolean; readonly peopleLooking: number };
  readonly isAbsent: boolean;
  /** Until when the offer stands. */
  readonly answerBy?: Date;
  /** What the candidate clocked, where the company has confirmed something else. */
  readonly otherHours?: { readonly at: string | Date; readonly clocked: readonly ShiftPart[] };
  readonly feedback: {
    readonly isShown: boolean;
    readonly customerFirstName: string;
    readonly scores?: CandidateJobDetails['scores'];
  };
  readonly showNotInterestedAfterAll: boolean;
  readonly date: { readonly start: DateValue; readonly end?: DateValue };
  /** All days between them that count. */
  readonly dates: readonly DateValue[];
  readonly hasPaidBreak: boolean;
  readonly firstShift: { readonly isShown: boolean; readonly shift?: CandidateJobShift };
  readonly hoursPerWeek: { readonly isShown: boolean; readonly hours?: number };
  readonly wage: ShownWage;
  readonly showFollowCustomer: boolean;
  readonly isVolunteerJob: boolean;
  readonly isJobDay: boolean;
  readonly isInstantContract: boolean;
  readonly why?: ApiInviteSource;
}

export interface JobTabViewModel {
  readonly isAvailabilityJob: boolean;
  readonly informationDoc: { readonly isAvailable: boolean; readonly link?: string };
  readonly description: string;
  readonly blanketRoster?: RosterSummary;
  readonly clothing: { readonly isAvailable: boolean; readonly description?: string };
  readonly requiresShoes: boolean;
  readonly appearance: { readonly isShown: boolean; readonly sector?: string };
  readonly practicalText?: string;
  readonly location: {
    /** "C" for a place from which people drive on together. */
    readonly sameLocation: string;
    readonly street: string;
    readonly nr: string;
    readonly bus: string;
    readonly zip: string;
    readonly city: string;
    readonly carpoolTime: number;
    readonly distance?: number;
    readonly latitude: number;
    readonly longitude: number;
  };
}

export interface CustomerTabViewModel {
  readonly logoUrl: string;
  readonly bannerPicture: { readonly isAvailable: boolean; readonly url: string };
  readonly customerRating: number;
  readonly customerStory: { readonly url: string; readonly text: string };
  readonly openingHours?: string;
  readonly paymentSpeed: {
    readonly isShown: boolean;
    readonly paymentSpeed: number | null;
    readonly automateAdvances: unknown;
  };
  readonly legalBenefits: { readonly isAvailable: boolean; readonly text: string };
  readonly previousFeedback: readonly PreviousFeedback[];
}

interface PreviousFeedback {
  readonly score: number;
  readonly functionName: string;
  readonly at: DateValue;
  readonly candidateName: string;
  readonly feedback?: string;
}

export interface ShiftRow {
  readonly id: number;
  readonly status?: NegoStatus;
  readonly statusText?: string;
  readonly at: DateValue;
  readonly canBeSelected: boolean;
  readonly isSelected: boolean;
  readonly hideSelectOption: boolean;
  readonly showHours: boolean;
  readonly wage: ShownWage;
  readonly parts: readonly ShiftPart[];
}

export interface ShiftsTabViewModel {
  readonly isShown: boolean;
  readonly mustAcceptAllDays: boolean;
  /** Some are at the same time, so they are chosen one in place of the other. */
  readonly hasAlternatives: boolean;
  readonly shifts: readonly ShiftRow[];
  readonly shiftTotals: {
    readonly isShown: boolean;
    readonly isTotalShown: boolean;
    readonly showSelectAllOptions: boolean;
    readonly areAllSelected: boolean;
    readonly selectedShiftsWage: ShownWage;
  };
}

export interface EmploymentTabViewModel {
  readonly isShown: boolean;
  readonly employments: readonly Employment[];
  readonly subfunctionStatute?: string;
  readonly wtCategoryDescription?: string;
  readonly grossPerHour: number;
}

export interface JobDetailActionsViewModel {
  readonly interested: { readonly isAvailable: boolean; readonly transKey: string };
  readonly notInterested: { readonly isAvailable: boolean };
  readonly acceptOffer: { readonly isAvailable: boolean; readonly transKey: string };
  readonly acceptAutobackup: { readonly isAvailable: boolean };
  readonly callCustomer: { readonly isAvailable: boolean; readonly phoneNumber: string; readonly name: string };
}
