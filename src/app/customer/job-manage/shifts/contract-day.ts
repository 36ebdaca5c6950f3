import type { ApiSlot } from '#api/core/models/shared';
import type { ApiDayEdit } from '#api/fr/models/freelance-contracts';
import { NegoStatus } from '#core/common/work/app-enums';
import type { Job } from '#domain/jobs/job';
import { hasSlotChanged } from '#domain/time-slots/slot-changes';

const editable: readonly (string | undefined)[] = [NegoStatus.Offered, NegoStatus.Accepted];

/** The agreed days behind a day of a freelance vacancy: each freelancer has hours of their own. */
export function contractDaysOf({ candidates = [] }: Job, vacancyDayId: number) {
  return candidates
    .filter(({ status }) => editable.includes(status))
    .flatMap(({ fullName: name, contractDays = [] }) =>
      contractDays
        .filter((day) => day.vacancyDayId === vacancyDayId)
        .map(({ id, at = '', slots = [] }) => ({ id, at, slots, name })),
    );
}

/** What becomes of each slot. The id of a new one is nobody's. */
export function toDayEdit(before: readonly ApiSlot[], after: readonly ApiSlot[]): ApiDayEdit {
  const isKnown = ({ id }: ApiSlot) => before.some((slot) => slot.id === id);
  return {
    deleteSlots: before.filter(({ id }) => !after.some((slot) => slot.id === id)),
    insertSlots: after.filter((slot) => !isKnown(slot)).map(({ id: _, ...slot }) => slot),
    updateSlots: after.filter((slot) => isKnown(slot) && hasSlotChanged(before, slot)),
  };
}
