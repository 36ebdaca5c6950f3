import type { Clock } from '../clock';
import type { Candidate, Customer, Person } from './people';
import type { World } from './world';

/** A line in the conversation of a customer and a candidate. */
export interface Message {
  readonly id: number;
  readonly customer: Customer;
  readonly candidate: Candidate;
  readonly sender: Person;
  readonly content: string;
  readonly sent: Date;
  seen: boolean;
  /** Who has deleted the conversation since. */
  readonly hiddenFrom: Set<Person>;
}

/** What somebody has not read yet. */
export function unreadBy(person: Person, { messages }: World): Message[] {
  return messages.filter(
    ({ customer, candidate, sender, seen, hiddenFrom }) =>
      [customer, candidate].includes(person as never) && sender !== person && !seen && !hiddenFrom.has(person),
  );
}

export function firstMessages(world: World, clock: Clock): Message[] {
  const [customer, candidate] = [world.customer(2001), world.candidate(1001)];
  const said: [Person, string, Date][] = [
    [customer, 'Dag Emma, kun je zaterdag een half uur vroeger beginnen?', clock.at(-4, 14, 5)],
    [candidate, 'Ja hoor, dat lukt!', clock.at(-4, 14, 20)],
    [customer, 'Top, tot zaterdag.', clock.at(-3, 9)],
  ];
  return said.map(([sender, content, sent]) => ({
    id: world.newId(),
    ...{ customer, candidate, sender, content, sent },
    seen: true,
    hiddenFrom: new Set(),
  }));
}
