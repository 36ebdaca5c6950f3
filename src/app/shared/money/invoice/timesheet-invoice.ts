export interface InvoiceFeeLine {
  readonly amount: number;
  /** In euros. */
  readonly total: number;
}

/** What a customer pays for one timesheet. */
export interface TimesheetInvoice {
  readonly feeBreakDown: Readonly<
    Partial<Record<'workedHours' | 'bonus' | 'expenses' | 'credit', InvoiceFeeLine | null>>
  >;
}
