import type { Message } from '../chats';
import type { World } from '../world';
import { tell } from './notices';

/** Sends a message, and tells the other side of it. */
export function write(world: World, sent: Pick<Message, 'customer' | 'candidate' | 'sender' | 'content'>): void {
  const message: Message = { ...sent, id: world.newId(), sent: world.clock.now(), seen: false, hiddenFrom: new Set() };
  world.messages.push(message);
  const { customer, candidate, sender } = sent;
  if (sender === customer) tell(world, candidate, 'NewMessageCandidate', message);
  else tell(world, customer, 'NewMessageCustomer', message);
}
