import type { Sandbox } from '#sandbox/sandbox';
import type { Person } from '#sandbox/world/people';
import { write } from '#sandbox/world/work/chats';
import { catalogue } from './catalogue';

const an = { as: 'An Verhaeghe' };
const katrin = { as: 'Katrin Becker' };
const lena = { as: 'Lena Hoffmann' };
const pair = { customer: 2005, candidate: 1007 };
const at = `chat/detail?customer=${pair.customer}&candidate=${pair.candidate}`;

function say(author: 'customer' | 'candidate', content: string) {
  return ({ world }: Sandbox) => {
    const [customer, candidate] = [world.customer(pair.customer), world.candidate(pair.candidate)];
    const sender: Person = { customer, candidate }[author];
    write(world, { customer, candidate, sender, content });
  };
}

/** With everybody in the customer's pool. */
const findAn = ({ world }: Sandbox) => world.customers.find(({ firstName }) => firstName === 'An')!;
function talkToAll(sandbox: Sandbox): void {
  const { world } = sandbox;
  const customer = findAn(sandbox);
  for (const { candidateId } of world.dossiers.customer(customer.id).pool) {
    const candidate = world.candidate(candidateId);
    write(world, { customer, candidate, sender: candidate, content: 'Hallo! Wann soll ich morgen da sein, und wo?' });
  }
}

const block = ({ world }: Sandbox) => void (world.candidate(pair.candidate).profile['allActivitiesDisallowed'] = true);
const silence = ({ world }: Sandbox) => void (world.messages.length = 0);

catalogue('Chat', [
  { name: 'list', ...an, at: 'customer/chat', given: talkToAll, shows: 'Wann soll ich' },
  {
    name: 'list of a candidate',
    ...lena,
    at: 'candidate/chat',
    given: say('customer', 'Bis morgen!'),
    shows: 'Bis morgen!',
  },
  { name: 'empty list', ...katrin, at: 'customer/chat', given: silence, shows: 'noch keine Chats' },
  { name: 'empty list of a candidate', ...lena, at: 'candidate/chat', given: silence, shows: 'noch keine Chats' },
  { name: 'conversation', ...katrin, at: `customer/${at}`, shows: 'Kleiderordnung' },
  {
    name: 'conversation of a candidate',
    ...lena,
    at: `candidate/${at}`,
    given: say('customer', 'Der Plan steht auf www.example.com'),
    shows: 'Kleiderordnung',
  },
  { name: 'first message', ...katrin, at: `customer/${at}`, given: silence, shows: 'begrüßen' },
  { name: 'blocked candidate', ...katrin, at: `customer/${at}`, given: block, shows: 'wurde deaktiviert' },
  {
    name: 'ended conversation',
    ...lena,
    at: `candidate/${at}`,
    given: ({ world }) => {
      for (const { hiddenFrom } of world.messages) hiddenFrom.add(world.customer(pair.customer));
    },
    shows: 'Chat beendet',
  },
  {
    name: 'question before it goes',
    ...katrin,
    at: `customer/${at}`,
    tap: ['Chat löschen'],
    shows: 'wirklich gelöscht',
  },
  { name: 'new chat', ...an, at: 'customer/chat/users', shows: 'Nachricht an mehrere' },
  {
    name: 'new chat without a pool',
    ...katrin,
    at: 'customer/chat/users',
    given: ({ world }) => void (world.dossiers.customer(pair.customer).pool = []),
    shows: 'noch niemand zum Chatten',
  },
  {
    name: 'choice of people',
    ...an,
    at: 'customer/chat/users',
    tap: ['Nachricht an mehrere'],
    shows: 'Ausgewählt: 0',
  },
  {
    name: 'message to several people',
    ...an,
    at: 'customer/chat/broadcast',
    input: (sandbox) => {
      const ids = sandbox.world.dossiers.customer(findAn(sandbox).id).pool.map(({ candidateId }) => candidateId);
      return { selectedCandidateIds: ids, allCandidateIds: ids };
    },
    shows: 'Ihre Nachricht',
  },
]);
