import type { DateValue } from '#core/common/dates/dates';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import type { JobDetailsStrategy } from './strategies/job-details-strategy';

/** What the screen was opened for, whatever kind of offer it is. */
export interface OpenedJob {
  readonly strategy: JobDetailsStrategy;
  /** What the strategy loads. */
  readonly id: number;
  /** Of the freelance invite or application. */
  readonly invitedId?: number;
  readonly contractType: 'Interim' | 'Freelance';
  readonly isFreelanceVacancy: boolean;
  readonly selectedDate?: DateValue;
}

type Ids = Pick<OpenedJob, 'id' | 'invitedId'>;

export function openedJobOf(data: JobDetailNavData, strategy: JobDetailsStrategy): OpenedJob {
  return {
    strategy,
    ...idsOf(data),
    contractType: data.type.startsWith('fixedFreelance') ? 'Freelance' : 'Interim',
    isFreelanceVacancy: data.type === 'fixedFreelance',
    selectedDate: data.date,
  };
}

function idsOf(data: JobDetailNavData): Ids {
  switch (data.type) {
    case 'fixedFreelance':
      return { id: data.jobId, invitedId: data.inviteId };
    case 'fixedFreelanceVacancyViaApplication':
      return { id: data.vacancyId, invitedId: data.applicationId };
    case 'fixedFreelanceContract':
      return { id: data.componentId };
    case 'fixedContract':
      return { id: data.negoId };
    case 'blanketVacancyViaApplication':
      return { id: data.applicationId };
    case 'blanketContract':
      return { id: data.contractId };
    case 'autoBackupContract':
      return { id: data.autobackupId };
    default:
      return { id: data.inviteId };
  }
}
