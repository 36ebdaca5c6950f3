/**
 * Types invoices, a selection of them by id, the archive's address and the state of the payment
 * account. `payoutAt` and `expirationDate` may be absent or null, so check both cases.
 */
export interface ApiInvoice {
  readonly invoiceId: number;
  readonly invoiceNumber: string;
  readonly amount: number;
  readonly startDate: string;
  readonly payoutAt?: string | null;
  readonly expirationDate?: string | null;
  readonly payOutStatus: string;
  readonly subfunctionId?: number | null;
  readonly customerId?: number | null;
}

export interface ApiInvoiceSelection {
  readonly invoiceIds: readonly number[];
}

export interface ApiInvoiceArchive {
  /** Address of the finished archive. */
  readonly zipPath: string;
}

export interface ApiFinanceState {
  readonly isValidPaymentAccount: boolean;
}
