import { JobType } from '#core/common/work/job-kinds';
import { ShiftStatus } from '#core/common/work/shift-status';

interface DatedShift {
  readonly jobtype: string;
  readonly status: string;
  readonly shiftpassed: boolean;
}

/** How the customer's calendar shows a shift: its hours are open, called off, to be confirmed, done, or still to come. */
export function getShiftDisplayType({ jobtype, status, shiftpassed }: DatedShift) {
  if (jobtype === JobType.Availability) return JobType.Availability;
  if (status === ShiftStatus.Deleted) return 'canceled';
  if (status === ShiftStatus.Closed) return 'archive';
  return shiftpassed ? 'feedback' : undefined;
}
