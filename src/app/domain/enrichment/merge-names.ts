import type { ApiCustomerSummary } from '#api/core/models/customers';
import type { ApiNamed } from '#api/core/models/shared';

/** Copies of the items with the names of what they point to by `key`. One whose match is unknown stays as it is. */

export function mergeFreelanceSubfunctions<T extends object>(
  found: readonly ApiNamed[],
  items: readonly T[],
  key: keyof T,
) {
  return merge(found, items, key, ({ name }) => ({ subfunctionName: name }));
}

export function mergeCustomers<T extends object>(
  found: readonly Pick<ApiCustomerSummary, 'id' | 'cieName' | 'commercialName'>[],
  items: readonly T[],
  key: keyof T,
) {
  return merge(found, items, key, ({ cieName, commercialName }) => ({ customerName: cieName, commercialName }));
}

function merge<Found extends { readonly id: number }, T extends object, Names extends object>(
  found: readonly Found[],
  items: readonly T[],
  key: keyof T,
  namesOf: (found: Found) => Names,
): (T & Partial<Names>)[] {
  const names = new Map(found.map((one) => [one.id, namesOf(one)]));
  return items.map((item) => ({ ...item, ...names.get(item[key] as number) }));
}
