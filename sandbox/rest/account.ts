import type { RestHandlers } from './handlers';

export const account: RestHandlers = {
  authenticationGetLoggedInUser: (_, { person }) => ({
    id: person.id,
    country: person.country,
    roles: [person.role],
    email: person.email,
    firstName: person.firstName,
    lastName: person.lastName,
    language: person.language,
  }),

  usersRegistrationGetUserInfo: (_, { login: { id, email, role } }) => ({ id, email, role }),
};
