import type { ApiCustomer } from '#api/core/models/customers';
import type { ApiBlanketVacancyForCandidate } from '#api/fr/models/blanket-invites';
import type { NegoStatus } from '#core/common/work/nego-status';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { type BlanketRoster, hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import { emptyJob, ofCustomer, ofDress, ofPlace } from './empty-job';
import { headerOf } from './job-header';
import type { JobHeaderViewModel } from './job-view-models';

/** Work over a period: it has a week in place of shifts. */
export interface RegularWork {
  readonly from: string;
  readonly to: string;
  readonly hoursPerWeek: number;
  readonly roster: BlanketRoster;
}

export const toRegularWork = ({
  from,
  to,
  roster,
}: Omit<RegularWork, 'hoursPerWeek' | 'roster'> & { readonly roster: unknown }): RegularWork => ({
  from,
  to,
  hoursPerWeek: hoursPerWeekOf(roster as BlanketRoster),
  roster: roster as BlanketRoster,
});

export function mapBlanketWorkToJobDetails(
  id: number,
  work: Partial<Omit<ApiBlanketVacancyForCandidate, 'roster'>>,
  customer: ApiCustomer,
  name: string | undefined,
  status: NegoStatus | undefined,
): CandidateJobDetails {
  const { grossPerHour = 0 } = work;
  return {
    ...emptyJob,
    ...ofCustomer(customer),
    ...ofPlace(work.address),
    ...ofDress(work.clothes?.dressCode),
    id,
    status,
    jobid: work.id ?? id,
    at: work.from ?? '',
    name: name ?? work.title ?? '',
    description: work.description ?? '',
    distance: work.distance,
    customersubfunction: work.customerSubfunctionId ?? -1,
    showhourlywage: true,
    gph: grossPerHour,
  };
}

export function headerOfRegularWork(job: CandidateJobDetails, work: RegularWork): JobHeaderViewModel {
  return {
    ...headerOf(job),
    date: { start: work.from, end: work.to },
    firstShift: { isShown: false },
    hoursPerWeek: { isShown: work.hoursPerWeek > 0, hours: work.hoursPerWeek },
  };
}
