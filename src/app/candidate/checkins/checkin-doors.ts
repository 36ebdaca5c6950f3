import { Door } from '#core/navigation/door';
import type { CheckInPossibilities } from '#domain/jobs/clock-records';
import type { LoggedCheckIn } from '#shared/work/check-ins/check-in-groups';

interface Possibilities {
  /** Gives each scan a screen of its own. */
  readonly timestamp: number;
  readonly tagId?: string;
  readonly data?: CheckInPossibilities;
}

export const checkInPossibilities = new Door<Possibilities>('candidate/checkins/possibilities/:timestamp?tagId');

export const checkInHistory = new Door<{
  readonly checkins: readonly LoggedCheckIn[];
  readonly hire: Pick<CheckInPossibilities['hire'], 'start'>;
}>('candidate/checkins/history');
