/*
 * Defines the one user URL type, as value and type.
 */
import type { ValueOf } from '../values/value-of';

export const UserUrlTypes = {
  VideoMyJob: 'videomyjob',
} as const;
export type UserUrlTypes = ValueOf<typeof UserUrlTypes>;
