import type { Sandbox } from '../sandbox/sandbox';
import { PaymentMethod } from '../src/app/core/common/work/customer-kinds';

/** The restaurant pays by itself, and owes these invoices and no others: one for each number of days until it is due. */
export function owe({ world, clock }: Sandbox, ...days: readonly number[]): void {
  Object.assign(world.customer(2001).profile, { paymentmethod: PaymentMethod.PostPaid });
  const [negotiation] = world.jobs.ofCustomer(world.customer(2001));
  world.invoices.splice(
    0,
    Infinity,
    ...days.map((day) => ({
      id: 900 + day,
      negotiation,
      kind: 'Invoice' as const,
      work: 120,
      tip: 0,
      expenses: 0,
      credit: 0,
      due: clock.day(day),
    })),
  );
}
