import { toServerValue } from '#core/common/wire/wire-flags';
import type { Extras, Negotiation } from '#sandbox/world/jobs';

/** What was registered so far. */
export function extrasOf({ hire }: Negotiation): Extras {
  return hire?.extras ?? { extratype: 'N', extraone: 0, extratwo: 0, extrathree: 0 };
}

/** Zeros take back what the other side has filled in. */
export function readExtras({ extratype = 'N', extraone, extratwo, extrathree }: Partial<Extras>): Extras | undefined {
  const sent = [extraone, extratwo, extrathree];
  if (sent.every((value) => value === undefined)) return undefined;
  const [one, two, three] = sent.map((value) => Number(value) || 0);
  return { extratype, extraone: one, extratwo: two, extrathree: three };
}

/** Hours in the cold are asked for in two steps. */
export function extraFlags({ job }: Negotiation) {
  const [mobility, isCold] = [job.subfunction.isOnTheRoad, job.subfunction.isCold].map((is) => toServerValue(!!is));
  return { mobility, temperature: isCold, temp1: 'N', temp2: isCold, temp3: 'N' } as const;
}
