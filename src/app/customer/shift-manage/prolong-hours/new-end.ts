const midnight = 24 * 60;
const halfDay = 12 * 60;

/**
 * The minutes of a time on the clock that comes after the planned end, on the same night if need be. Nothing for a time
 * that lies before it.
 */
export function endAfter(planned: number, clockTime: number): number | undefined {
  const later = (((clockTime - planned) % midnight) + midnight) % midnight;
  return later > 0 && later < halfDay ? planned + later : undefined;
}
