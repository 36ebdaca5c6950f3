import { CustomerSubfunctionState } from '#core/common/work/subfunction-kinds';

interface StatedSubfunction {
  readonly id: number;
  readonly state?: unknown;
  readonly signedOn?: unknown;
}

/** New jobs need a sub-function that is approved and whose job sheet is signed. */
export function isSubfunctionUsable({ state, signedOn }: StatedSubfunction): boolean {
  return state === CustomerSubfunctionState.Approved && Boolean(signedOn);
}

/** Key of the text that says why a sub-function can't be chosen. */
export function subfunctionStatusKey({ state }: StatedSubfunction): string {
  return `customer.subfunction.status.${state || 'S'}`;
}
