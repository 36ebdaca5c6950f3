import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { WeekDay } from '#core/common/dates/weekdays';
import type { ApiVacancySettings } from '#api/fr/models/contracts';
import type { JobEquipment, JobPlace, JobVehicle, Replacement } from '#domain/jobs/job';

export interface LevelRequirement {
  readonly id: number | string;
  /** "B", "I" or "E"; null while none is chosen. */
  readonly level: string | null;
}

export interface EducationFieldRequirement {
  readonly category: number;
  readonly subcategory: number | null;
}

/** What every vacancy has. */
export interface BaseJobState {
  readonly id?: number;
  /** On certain days, or over a period with a weekly roster. */
  readonly jobType?: 'fixed' | 'blanket';
  readonly title?: string;
  readonly description?: string;
  readonly functionId?: number;
  readonly subfunctionId?: number;
  readonly teamId?: number;

  readonly sameloc?: JobPlace;
  readonly street?: string;
  readonly nr?: string;
  readonly bus?: string;
  readonly zip?: string;
  readonly city?: string;
  readonly country?: string;
  readonly carpooltime?: number;
  readonly latitude?: number;
  readonly longitude?: number;
  readonly locationHash?: string;
  readonly locationId?: number;

  readonly contactpersonfirstname?: string;
  readonly contactpersonlastname?: string;
  readonly hasdress?: boolean;
  readonly dress?: string;

  readonly languages?: readonly LevelRequirement[];
  readonly software?: readonly LevelRequirement[];
  readonly programmingLanguages?: readonly LevelRequirement[];
  /** Null when the customer asks for no education. */
  readonly educationId?: number | null;
  readonly educationFields?: readonly EducationFieldRequirement[];
  readonly vehicles?: readonly JobVehicle[];
  readonly equipment?: readonly JobEquipment[];

  readonly isInstantContract?: boolean;
  readonly isAutoBackup?: boolean;
  readonly termsAndConditionsAccepted?: boolean;
  /** The customer has said that this is no copy of a similar vacancy. */
  readonly acknowledgedSimilarWork?: boolean;
  readonly vacancySettings?: ApiVacancySettings;
}

export interface FixedJobState {
  readonly shifts?: readonly {
    readonly at: string;
    readonly parts: ShiftPart[];
    readonly amountOfCandidates: number;
  }[];
  readonly amountOfCandidates?: number;
}

export const BlanketType = { fixed: 'fixed', flexible: 'flexible' } as const;
export type BlanketType = keyof typeof BlanketType;

export interface BlanketJobState {
  readonly start?: string;
  readonly end?: string;
  /** Fixed hours on each day of the week, or so many hours a week. */
  readonly blanketType?: BlanketType;
  readonly days?: readonly { readonly dayOfWeek: WeekDay; readonly parts: readonly ShiftPart[] }[];
  readonly hoursPerWeek?: number;
  readonly amountOfPeople?: number;
  readonly rosterDescription?: string;
  readonly includesNightWork?: boolean;
  readonly includesWorkOnWeekday?: boolean;
  readonly includesWorkInWeekend?: boolean;
  /** Minutes from midnight. */
  readonly startHour?: number;
  readonly shiftConfig?: { readonly maxRosterHours?: number; readonly defaultFlexibleRosterHours?: number };
}

export interface FreelanceJobState {
  readonly wagePerHour?: number;
  readonly mustAcceptAllDays?: boolean;
}

export interface InterimJobState {
  readonly motive?: {
    readonly motiveId?: number;
    readonly reason?: { readonly id: number };
    readonly reasonDetail?: string;
    readonly replacement?: Replacement;
  };
}

type JobState = BaseJobState & BlanketJobState & FixedJobState & FreelanceJobState;

/** These also tell the kind of a vacancy whose sides were merged into one record. */
export const isStableBlanketJobState = ({ blanketType }: JobState) => blanketType === BlanketType.fixed;
export const isUnstableBlanketJobState = ({ blanketType }: JobState) => blanketType === BlanketType.flexible;
export const isFixedJobState = ({ jobType, shifts }: JobState) => jobType !== 'blanket' && shifts !== undefined;
export const isFreelanceJobState = ({ wagePerHour }: JobState) => wagePerHour !== undefined;
