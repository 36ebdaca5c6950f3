import type { ApiCustomer } from '../../../../api/core/models/customers';
import type { ApiBlanketVacancyForCandidate } from '../../../../api/fr/models/blanket-invites';
import type { NegoStatus } from '../../../../core/common/nego-status';
import { weekDaysFromMonday } from '../../../../core/common/weekdays';
import type { CandidateJobDetails } from '../../../../domain/jobs/candidate-job-details';
import type { BlanketRoster } from '../../../../domain/vacancies/blanket-job';
import { type RosterRow, summarizeWeeklyRoster } from '../../../../domain/vacancies/weekly-roster';
import { emptyJob, ofCustomer, ofDress, ofPlace } from './empty-job';
import { headerOf } from './job-header';
import type { JobHeaderViewModel, JobTabViewModel } from './job-view-models';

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
  hoursPerWeek: (roster as { hoursPerWeek: number }).hoursPerWeek,
  roster: roster as BlanketRoster,
});

export function mapBlanketWorkToJobDetails(
  id: number,
  work: Partial<ApiBlanketVacancyForCandidate>,
  customer: ApiCustomer,
  name: string | undefined,
  status: NegoStatus | undefined,
): CandidateJobDetails {
  const { grossPerHour = 0 } = work;
  return {
    ...emptyJob,
    ...ofCustomer(customer),
    ...ofPlace(work.address),
    ...ofDress(work.dressCode),
    ...{ id, status, jobid: work.id ?? id, at: work.from ?? '' },
    name: name ?? work.title ?? '',
    description: work.description ?? '',
    distance: work.distance,
    customersubfunction: work.customerSubfunctionId ?? -1,
    showhourlywage: true,
    nph: grossPerHour,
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

export function rosterOf(
  { roster }: RegularWork,
  translate: (key: string) => string,
): JobTabViewModel['blanketRoster'] {
  if (roster.type === 'flexible') return { ...roster, description: roster.unstableHoursDescription ?? '' };
  const isWorked = weekDaysFromMonday.map((name) => Boolean(roster[name]));
  const lines = summarizeWeeklyRoster(roster, translate).filter(({ partStart }) => partStart);
  return {
    description: lines.map(toLine).join('\n'),
    workInWeek: isWorked.slice(0, 5).some(Boolean),
    workInWeekend: isWorked.slice(5).some(Boolean),
  };
}

function toLine({ title, partStart, partEnd }: RosterRow): string {
  const hours = [partStart, partEnd].flatMap((part) => (part ? `${part.from} – ${part.to}` : []));
  return `${title} ${hours.join(', ')}`;
}
