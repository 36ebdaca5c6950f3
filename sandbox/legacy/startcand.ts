import type { Area } from './area';

export const startcand: Area = {
  /** Tells a signed-in session whom it belongs to. */
  login: (_, { login, world }) => {
    const person = world.people.find(({ id }) => id === login.id);
    if (!person) return { status: 'NOK' };
    const { id, role, language, country } = person;
    return { user: { id, domain: role, language: `${language}_${country}`, country } };
  },
};
