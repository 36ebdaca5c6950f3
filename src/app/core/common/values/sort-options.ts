import type { ValueOf } from './value-of';

export const OrderOptions = {
  Descending: 'desc',
  Ascending: 'asc',
} as const;
export type OrderOptions = ValueOf<typeof OrderOptions>;

export const OrderByOptions = {
  Customer: 'customername',
  Date: 'at',
  Nett: 'nett',
  Status: 'status',
} as const;
export type OrderByOptions = ValueOf<typeof OrderByOptions>;
