import type { InvoiceType } from '../common/money/invoices';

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
