import { round } from '../values/values';

type Price = number | null | undefined;

/** A price that isn't told any more is no new one, and less than a cent nobody sees. */
export const isNewPrice = (now: Price, read: Price): now is number => !!now && round(now, 2) !== round(read ?? 0, 2);
