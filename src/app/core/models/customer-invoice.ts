import type { ValueOf } from '../common/values/value-of';

export const InvoiceType = { Invoice: 'Invoice', CreditMemo: 'Credit Memo', Payment: 'Payment' } as const;
export type InvoiceType = ValueOf<typeof InvoiceType>;

/** What a customer still has to pay. */
export interface CustomerInvoice {
  readonly invoicetype: InvoiceType;
  /** As it is printed on the invoice. */
  readonly externalinvoicenumber: string;
  readonly remainingamount: number;
  readonly duedate: string;
  /** By this the document opens. */
  readonly invoicehash: string;
}
