import type { ValueOf } from '../values/value-of';

export const MigrationsStatus = {
  Succeeded: 'Succeeded',
  Failed: 'Failed',
  Reverted: 'Reverted',
} as const;
export type MigrationsStatus = ValueOf<typeof MigrationsStatus>;

/** The exchange of a candidate's data with the sister company's database. */
export const DravonencodageStatus = {
  inprogress: 'inprogress',
  failed: 'failed',
  done: 'done',
  manual: 'manual',
} as const;
export type DravonencodageStatus = ValueOf<typeof DravonencodageStatus>;
