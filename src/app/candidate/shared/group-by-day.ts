export interface DayGroup<Slot> {
  readonly at: string;
  readonly slots: readonly Slot[];
}

/** Days in the order in which they first occur, slots as they come. */
export function groupByDay<Slot extends { readonly at: string }>(slots: readonly Slot[]): DayGroup<Slot>[] {
  const days = [...new Set(slots.map(({ at }) => at))];
  return days.map((at) => ({ at, slots: slots.filter((slot) => slot.at === at) }));
}
