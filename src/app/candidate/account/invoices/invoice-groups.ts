/*
 * Searches invoices and sorts them into years and months with a count and a sum for each. The two
 * steps are separate, so a caller can group a full list or one that was searched before.
 */
import { formatDate } from '#core/common/dates/date-texts';
import { round, sum } from '#core/common/values/values';
import type { CandidateFreelanceInvoice } from './candidate-freelance-invoice-service';

export interface InvoiceMonthGroup {
  /** Any moment of the month. */
  readonly month: Date;
  readonly length: number;
  /**
   * Rounded to cents, since adding fractions leaves traces: 0.1 + 0.2 gives 0.30000000000000004,
   * and 0.3 after rounding.
   */
  readonly amount: number;
  readonly invoices: readonly CandidateFreelanceInvoice[];
}

export interface InvoiceYearGroup {
  readonly year: string;
  readonly length: number;
  readonly amount: number;
  readonly months: readonly InvoiceMonthGroup[];
}

/** Finds a number, a day such as "05/03/2024", what was done or for whom. */
export function filterInvoicesBySearch(
  invoices: readonly CandidateFreelanceInvoice[],
  searchText: string,
): CandidateFreelanceInvoice[] {
  const wanted = searchText.trim().toLocaleLowerCase();
  // One matching text is enough. A blank search finds everything, since each text includes it.
  return invoices.filter(({ invoiceNumber, startDate, enrichedSubFunction, enrichedCustomerBasicInfo }) =>
    [
      invoiceNumber,
      formatDate(startDate, 'numeric', 'fr'),
      enrichedSubFunction?.name,
      enrichedCustomerBasicInfo?.name,
    ].some((text) => text?.toLocaleLowerCase().includes(wanted)),
  );
}

/** The latest first, on all levels. */
export function groupInvoicesByYearAndMonth(invoices: readonly CandidateFreelanceInvoice[]): InvoiceYearGroup[] {
  // Sorts a copy, because sort changes the array it is called on. The groups below rely on this
  // order.
  const latestFirst = [...invoices].sort((first, second) => second.startDate.getTime() - first.startDate.getTime());
  return groupBy(latestFirst, ({ startDate }) => startDate.getFullYear()).map((ofYear) => ({
    ...sumUp(ofYear),
    year: String(ofYear[0].startDate.getFullYear()),
    months: groupBy(ofYear, ({ startDate }) => startDate.getMonth()).map((ofMonth) => ({
      ...sumUp(ofMonth),
      month: ofMonth[0].startDate,
      invoices: ofMonth,
    })),
  }));
}

/**
 * A Set keeps the order of first appearance, so groups come out in the order of the items: 2024,
 * 2024, 2023 gives 2024, then 2023. No group is empty, which is why callers may read its first
 * item.
 */
function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => number): Item[][] {
  const keys = [...new Set(items.map(keyOf))];
  return keys.map((key) => items.filter((item) => keyOf(item) === key));
}

const sumUp = (invoices: readonly CandidateFreelanceInvoice[]) => ({
  length: invoices.length,
  amount: round(
    sum(invoices, ({ amount }) => amount),
    2,
  ),
});
