import { CustomerContractType } from '#core/common/work/customer-contract-type';
import {
  type BaseJobState,
  type BlanketJobState,
  type FixedJobState,
  type FreelanceJobState,
  isFixedJobState,
  isFreelanceJobState,
  isStableBlanketJobState,
} from '#domain/vacancies/job-states/job-states';
import { mapRosterDaysToRows } from '#domain/vacancies/weekly-roster';
import type { RosterSummary } from '#shared/work/schedule/roster-overview';

type MergedJob = BaseJobState & FreelanceJobState & FixedJobState & BlanketJobState;

interface WorkNames {
  readonly functionName: string;
  readonly subfunctionName: string;
}

export interface GeneralInfo extends WorkNames, Omit<BaseJobState, 'languages'> {}

export type VacancyRoster =
  | { readonly type: 'fixed'; readonly rosterHours: ReturnType<typeof mapRosterDaysToRows> }
  | ({ readonly type: 'flexible' } & RosterSummary);

export interface JobCreateOverviewViewModel {
  readonly contractType: CustomerContractType;
  readonly general: GeneralInfo;
  /** People who were chosen before know on what terms they work. */
  readonly contractSettings?: { readonly isInstantContract: boolean };
  readonly wagePerHour: number;
  readonly mustAcceptAllDays: boolean;
  /** One of them. */
  readonly shifts?: NonNullable<FixedJobState['shifts']>;
  readonly roster?: VacancyRoster;
}

/** A vacancy, card by card. */
export function splitIntoToSubViews(
  job: MergedJob,
  names: WorkNames,
  isOffer: boolean,
  translate: (key: string) => string,
): JobCreateOverviewViewModel {
  return {
    contractType: isFreelanceJobState(job) ? CustomerContractType.Freelance : CustomerContractType.Interim,
    general: { ...job, ...names },
    ...(!isOffer && { contractSettings: { isInstantContract: !!job.isInstantContract } }),
    wagePerHour: job.wagePerHour ?? 0,
    mustAcceptAllDays: !!job.mustAcceptAllDays,
    ...(isFixedJobState(job) ? { shifts: job.shifts } : { roster: toRoster(job, translate) }),
  };
}

function toRoster(job: BlanketJobState, translate: (key: string) => string): VacancyRoster {
  if (isStableBlanketJobState(job))
    return { type: 'fixed', rosterHours: mapRosterDaysToRows(job.days ?? [], translate) };
  const { rosterDescription, hoursPerWeek, includesNightWork, includesWorkOnWeekday, includesWorkInWeekend } = job;
  return {
    type: 'flexible',
    description: rosterDescription ?? '',
    hoursPerWeek,
    nightWork: includesNightWork,
    workInWeek: includesWorkOnWeekday,
    workInWeekend: includesWorkInWeekend,
  };
}
