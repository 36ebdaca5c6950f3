import type { Observable, OperatorFunction } from 'rxjs';
import type { ApiCustomerSummary } from '#api/core/models/customers';
import { enrichWith, forSingleRecords, type Enriched } from './enrich-with';

interface CustomerSource {
  getList(ids: readonly number[]): Observable<ApiCustomerSummary[]>;
}
interface OfCustomer {
  readonly customerId?: number | null;
}

interface CustomerBasicInfo {
  readonly name: string;
  readonly logoUrl: string | null;
}
export type WithCustomer<T> = Enriched<T, 'enrichedCustomerBasicInfo', CustomerBasicInfo>;
export type CustomerExtendedInfo = Pick<ApiCustomerSummary, 'commercialName' | 'logoUrl' | 'showHourlyWage'>;
type WithCustomers<T> = Enriched<T, 'enrichedCustomerExtendedInfo', CustomerExtendedInfo>;

/** Adds the name and the logo of its customer to each record of a list. */
export function enrichAllWithCustomer<T extends OfCustomer>(
  customers: CustomerSource,
): OperatorFunction<readonly T[], WithCustomer<T>[]> {
  return enrichWith({
    name: 'enrichedCustomerBasicInfo',
    idOf: ({ customerId }: T) => customerId,
    read: (ids) => customers.getList(ids),
    select: ({ commercialName, cieName, logoUrl }) => ({ name: commercialName || cieName, logoUrl }),
  });
}

export function enrichWithCustomer<T extends OfCustomer>(
  customers: CustomerSource,
): OperatorFunction<T, WithCustomer<T>> {
  return forSingleRecords(enrichAllWithCustomer<T>(customers));
}

/** Adds to each record of a list how its customer presents jobs. */
export function enrichWithCustomers<T extends OfCustomer>(
  customers: CustomerSource,
): OperatorFunction<readonly T[], WithCustomers<T>[]> {
  return enrichWith({
    name: 'enrichedCustomerExtendedInfo',
    idOf: ({ customerId }: T) => customerId,
    read: (ids) => customers.getList(ids),
    select: ({ commercialName, logoUrl, showHourlyWage }) => ({ commercialName, logoUrl, showHourlyWage }),
  });
}
