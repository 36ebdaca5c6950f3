import type { DateValue } from '#core/common/dates/dates';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import type { JobDetailsStrategy } from './strategies/job-details-strategy';

/** What the screen was opened for, whatever kind of offer it is. */
export interface OpenedJob {
  readonly strategy: JobDetailsStrategy;
  /** What the strategy loads. */
  readonly id: number;
  readonly selectedDate?: DateValue;
}

export function openedJobOf(data: JobDetailNavData, strategy: JobDetailsStrategy): OpenedJob {
  return { strategy, id: idOf(data), selectedDate: data.date };
}

function idOf(data: JobDetailNavData): number {
  switch (data.type) {
    case 'fixedFreelance':
      return data.jobId;
    case 'fixedFreelanceVacancyViaApplication':
      return data.vacancyId;
    case 'fixedFreelanceContract':
      return data.componentId;
    case 'fixedContract':
      return data.negoId;
    case 'blanketVacancyViaApplication':
      return data.applicationId;
    case 'blanketContract':
      return data.contractId;
    case 'autoBackupContract':
      return data.autobackupId;
    default:
      return data.inviteId;
  }
}
