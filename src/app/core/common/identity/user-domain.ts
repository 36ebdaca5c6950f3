import type { ValueOf } from '../values/value-of';

/** The role in which somebody uses the app. */
export const UserDomain = {
  candidate: 'candidate',
  customer: 'customer',
} as const;
export type UserDomain = ValueOf<typeof UserDomain>;
