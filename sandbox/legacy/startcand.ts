import type { Call } from '../call';
import { fullLanguage, type Person } from '../world/people';
import type { Country } from '../world/places';
import type { Area } from './area';

export const startcand: Area = {
  /** Tells a signed-in session whom it belongs to. */
  login: (_, call) => {
    if (call.bankToken) return loginFromBank(call.bankToken, call);
    const person = call.world.people.find(({ id }) => id === call.login.id);
    if (!person) return { status: 'NOK' };
    return { user: userRecord(person) };
  },
  cities: ({ country, query }: { country: Country; query: string }, { world }) => ({
    cities: world.atlas.searchTowns(country, query),
  }),
};

/** The partner bank's customers come with a token that works once, and go on with one that stays. */
function loginFromBank(bankToken: string, { sandbox, world, language }: Call) {
  const login = sandbox.grants.takeBankToken(bankToken);
  if (!login) return { status: 'NOK', message: 'unauthorized' };
  const person = world.people.find(({ id }) => id === login.id);
  return {
    user: {
      ...(person
        ? userRecord(person)
        : { id: login.id, domain: login.role, language: `${language}_BE`, country: 'BE' }),
      userType: 'RAVOLA',
      ravolaUserStatus: person ? 'A' : 'N',
      ravolaProfile: { phone: '0470000299', ciename: 'Bakkerij De Korenbloem BV' },
      accessToken: sandbox.tokens.issueTicket(login),
    },
  };
}

function userRecord(person: Person) {
  return { id: person.id, domain: person.role, language: fullLanguage(person), country: person.country };
}
