import type { ApiGroupedInvite } from '#api/core/models/vacancies';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import type { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import type { IconType } from '#design-system/icon/icon-types';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import type { VacancySchedule } from '../schedule/vacancy-schedule-mapper';

/** An invite as a row of the calendar. */
export interface VacanciesCandidateVacancy {
  readonly id: number;
  readonly firstDay?: Date;
  readonly isInstantContract: boolean;
  readonly name: string;
  readonly commercialName: string;
  readonly isVolunteer: boolean;
  readonly isFlexJob: boolean;
  readonly interimOrFreelance: CustomerContractType;
  readonly city: string;
  /** Kilometres; -1 when nobody knows. */
  readonly distance: number;
  readonly logoUrl?: string;
  readonly vacancyType: CandidateInviteVacancyType;
  readonly isJobDay: boolean;
  readonly showHourlyWage: boolean;
  readonly showWage: boolean;
  readonly wagePerHour?: number;
  readonly nettPerHour?: number;
  readonly totalNett?: number;
  readonly totalWage?: number;
  readonly showInterimFreelanceBadge: boolean;
  readonly icon: IconType;
  readonly isFavorite: boolean;
  readonly customerId?: number;
  readonly schedule?: VacancySchedule;
  readonly navData: JobDetailNavData;
}

/** Invites for like work at one customer: a card of the carousel. */
export interface VacanciesCandidateGroupedVacancy extends Pick<
  ApiGroupedInvite,
  | 'hasMultipleInvites'
  | 'vacancyType'
  | 'contractType'
  | 'distance'
  | 'city'
  | 'wage'
  | 'nett'
  | 'paidBreakType'
  | 'customerId'
  | 'subfunctionId'
  | 'vacancyWeight'
  | 'nrOfDays'
> {
  readonly commercialName: string;
  readonly functionName: string;
  readonly invites: readonly VacanciesCandidateGroupedSingleInvite[];
  readonly isFavorite: boolean;
  readonly showInterimFreelanceBadge: boolean;
  readonly avatarUrl?: string;
  readonly shareData?: VacancyShareData;
  readonly isVolunteer: boolean;
  readonly isFlexJob: boolean;
  readonly showHourlyWage: boolean;
}

export interface VacanciesCandidateGroupedSingleInvite {
  readonly id: number;
  readonly isInstantContract: boolean;
  readonly wagePerHour?: number;
  readonly nettPerHour?: number;
  readonly totalHours?: number;
  readonly days?: VacancySchedule;
  readonly vacancyWeight: number;
  readonly navData: JobDetailNavData;
  readonly totalWage?: number;
}

export interface VacancyShareData {
  readonly shareUrl: string;
  readonly days: readonly Date[];
  readonly commercialName: string;
}
