import type { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { SchooldayWorkReasonModal, type SchooldayReason } from './schoolday-work-reason';

/** The number of the reason; nothing if people go back. */
export async function askSchooldayReason(modals: BrxModalService): Promise<number | undefined> {
  return (await modals.openModal<SchooldayReason>(SchooldayWorkReasonModal))?.schooldayworkreasonid;
}
