import { map, type OperatorFunction } from 'rxjs';
import type { ApiPermit } from '#api/core/models/papers';
import { withDates, type WithDates } from '../with-dates';

export type Permit = WithDates<ApiPermit, 'expiresAt'>;

export interface PermitScan {
  readonly front?: Blob;
  readonly back?: Blob;
  readonly expiresAt: Date;
}

export const toPermit = (): OperatorFunction<ApiPermit, Permit> => map((permit) => withDates(permit, 'expiresAt'));
