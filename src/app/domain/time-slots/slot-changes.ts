import { isDefined, warnNever } from '#core/common/values/values';
import type { TimeSlot } from './time-slot';

/** What somebody wants to do with a slot of a day. */
export interface TimeSlotChange extends TimeSlot {
  readonly type: 'insert' | 'update' | 'delete' | 'unchanged';
}

/** The id of a slot that only a change knows. */
const insertedId = -1;

/** Whether an edited slot differs from the one with its id in the list. */
export function hasSlotChanged(slots: readonly TimeSlot[], slot: TimeSlot): boolean {
  const stored = slots.find(({ id }) => id === slot.id);
  if (!stored) throw new Error('Slot does not match while editing');
  return slot.from !== stored.from || slot.to !== stored.to || slot.break !== Number(stored.break);
}

/** The slots as they are after the changes, made in their order. */
export function applySlotChanges(slots: readonly TimeSlot[], changes: readonly TimeSlotChange[]): TimeSlot[] {
  return changes
    .reduce(applyChange, [...slots])
    .map(({ from, to, break: pause, id }) => ({ from, to, break: pause, id }));
}

function applyChange(slots: TimeSlot[], change: TimeSlotChange): TimeSlot[] {
  const isMeant = ({ id }: TimeSlot) => isDefined(change.id) && id === change.id;
  switch (change.type) {
    case 'delete':
      return slots.filter((slot) => !isMeant(slot));
    case 'update':
      return slots.map((slot) => (isMeant(slot) ? change : slot));
    case 'insert':
      return [...slots, { ...change, id: insertedId }];
    case 'unchanged':
      return slots;
    default:
      warnNever(change.type);
      return slots;
  }
}
