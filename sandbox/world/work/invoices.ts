import { addDays, format } from 'date-fns';
import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { round } from '#core/common/values/values';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import type { Invoice } from '../invoices';
import { workedHours, type Negotiation } from '../jobs';
import { price } from '../pay';
import type { Customer } from '../people';
import type { World } from '../world';

interface Extras {
  readonly tip?: number;
  readonly expenses?: number;
  /** Ids of the discounts that pay a part of it. Each works once. */
  readonly discounts?: readonly number[];
}

/** What a day costs. What the customer has as credit comes off first, then codes, until the rest is paid. */
export function estimate(
  world: World,
  nego: Negotiation,
  { tip = 0, expenses = 0, discounts = [] }: Extras = {},
  terms = workedHours(nego),
) {
  const work = price(terms);
  const dossier = world.dossiers.customer(nego.job.customer.id);
  const fresh = world.discounts.filter(({ id }) => discounts.includes(id) && !dossier.usedDiscounts.includes(id));
  const total = work + tip + expenses;
  const credit = Math.min(total, dossier.credit);
  let rest = total - credit;
  // A code that isn't needed stays.
  const used = fresh.filter(({ value }) => {
    const isNeeded = rest > 0;
    rest -= Math.min(value, rest);
    return isNeeded;
  });
  return { work, tip, expenses, discount: total - credit - rest, credit, used: used.map(({ id }) => id) };
}

/** Nobody pays more than they have read, because a code has been used or has run out since. */
export function demandDiscounts(world: World, { id: customer }: Customer, ids: readonly number[] = []): void {
  const { usedDiscounts } = world.dossiers.customer(customer);
  for (const id of ids) {
    const found = world.discounts.find((one) => one.id === id);
    if (!found || !isThen(world.clock.day(), found.availablefrom, found.availableuntil))
      throw new Refusal(refusals.discountNotToday);
    if (usedDiscounts.includes(id)) throw new Refusal(refusals.discountUsed);
  }
}

/** Whether a day lies between two others. Either may be missing. */
export function isThen(day: string, from?: string | null, to?: string | null): boolean {
  return (!from || dateTimeToDateString(from) <= day) && (!to || day <= dateTimeToDateString(to));
}

/** Whoever confirms late has as much time to pay as others. */
export function bill(world: World, nego: Negotiation, extras?: Extras, day = world.clock.day()): Invoice {
  const { work, tip, expenses, discount, credit, used } = estimate(world, nego, extras);
  const dossier = world.dossiers.customer(nego.job.customer.id);
  dossier.usedDiscounts.push(...used);
  dossier.credit = round(dossier.credit - credit, 2);

  const invoice: Invoice = {
    id: world.newId(),
    negotiation: nego,
    kind: 'Invoice',
    work,
    tip,
    expenses,
    credit: round(discount + credit, 2),
    due: format(addDays(parseApiDate(day), 14), 'yyyy-MM-dd'),
  };
  world.invoices.push(invoice);
  return invoice;
}
