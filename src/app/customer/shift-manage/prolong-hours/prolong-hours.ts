import type { ShiftCalendarEntry } from '#domain/jobs/shift-calendar';
import type { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ProlongDimonaHoursCandidatesModal } from './prolong-dimona-hours-candidates-modal';
import { ProlongDimonaHoursModal } from './prolong-dimona-hours-modal';

/** Declares a later end to the authorities. Tells whether that was done. */
export async function prolongHours(modals: BrxModalService, job: ShiftCalendarEntry): Promise<boolean> {
  const modal = job.candidates.length > 1 ? ProlongDimonaHoursCandidatesModal : ProlongDimonaHoursModal;
  return (await modals.modal<{ readonly type: string }>(modal, { job }))?.type === 'success';
}
