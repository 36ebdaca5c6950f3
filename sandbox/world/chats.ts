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
      [customer, candidate].includes(person) && sender !== person && !seen && !hiddenFrom.has(person),
  );
}

/** Who talks to whom, and what either side has said on which of the last days. */
const conversations: readonly [customer: number, candidate: number, lines: readonly Line[]][] = [
  [
    2005,
    1007,
    [
      ['candidate', 'Guten Morgen! Gibt es beim Frühstück eine Kleiderordnung?', -6, 9],
      ['customer', 'Guten Morgen Lena, dunkle Hose und weißes Hemd, bitte.', -6, 10],
      ['candidate', 'Alles klar, danke.', -6, 10],
    ],
  ],
  [
    2003,
    1003,
    [
      ['customer', 'Bonjour Camille, la livraison arrive à 7 h demain.', -2, 16],
      ['candidate', 'Bonjour, c’est noté. À demain !', -2, 17],
    ],
  ],
  [
    2002,
    1006,
    [
      ['customer', 'Hoi Daan, neem je je veiligheidsschoenen mee?', -5, 11],
      ['candidate', 'Doe ik.', -5, 12],
    ],
  ],
  [
    2001,
    1001,
    [
      ['customer', 'Dag Emma, kun je zaterdag een half uur vroeger beginnen?', -4, 14],
      ['candidate', 'Ja hoor, dat lukt!', -4, 15],
      ['customer', 'Top, tot zaterdag.', -3, 9],
    ],
  ],
];
type Line = readonly [author: 'customer' | 'candidate', content: string, day: number, hour: number];

export function firstMessages(world: World, clock: Clock): Message[] {
  return conversations.flatMap(([customerId, candidateId, lines]) => {
    const pair = { customer: world.customer(customerId), candidate: world.candidate(candidateId) };
    return lines.map(([author, content, day, hour]) => ({
      ...pair,
      id: world.newId(),
      sender: pair[author],
      content,
      sent: clock.at(day, hour),
      seen: true,
      hiddenFrom: new Set<Person>(),
    }));
  });
}
