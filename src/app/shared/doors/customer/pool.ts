import { Door } from '#core/navigation/door';

/** Suggests people for the pool. */
export const buildPool = new Door('customer/pool/builder');
