import { MessageTarget } from '#core/common/wire/server-messages';
import type { Area } from './area';

export const messages: Area = {
  getmessages: (_, { person, world }) => {
    const audience = person.role === 'customer' ? MessageTarget.Customer : MessageTarget.Candidate;
    return { messages: world.serverMessages.filter(({ target }) => [MessageTarget.All, audience].includes(target)) };
  },
};
