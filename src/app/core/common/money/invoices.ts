import type { ValueOf } from '../values/value-of';

/** How close an invoice is to its due date. */
export const InvoiceExpiry = {
  Normal: 'N',
  WithInThreeDays: 'O',
  Expired: 'R',
} as const;
export type InvoiceExpiry = ValueOf<typeof InvoiceExpiry>;

export const InvoiceType = {
  Invoice: 'Invoice',
  CreditMemo: 'Credit Memo',
  Payment: 'Payment',
} as const;
export type InvoiceType = ValueOf<typeof InvoiceType>;
