import type { Customer } from '#core/models/customer';

/** The customer's names for the labels that somebody carries. */
export function namesOfLabels(
  { labels }: Pick<Customer, 'labels'>,
  carried: readonly { readonly label?: number }[],
): string {
  return labels
    .filter(({ id }) => carried.some(({ label }) => label === id))
    .map(({ name }) => name)
    .join(', ');
}
