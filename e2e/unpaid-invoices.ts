import type { Sandbox } from '../sandbox/sandbox';

/** The restaurant owes these invoices and no others: one for each number of days until it is due. */
export function owe({ world, clock }: Sandbox, ...days: readonly number[]): void {
  const [negotiation] = world.jobs.ofCustomer(world.customer(2001));
  world.invoices.splice(
    0,
    Infinity,
    ...days.map((day) => ({
      ...{ id: 900 + day, negotiation, kind: 'Invoice' as const },
      ...{ work: 120, tip: 0, expenses: 0, credit: 0 },
      due: clock.day(day),
    })),
  );
}
