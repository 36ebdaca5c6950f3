import { isCustomerRole, mapLoggedInUser, toCountryEnum } from './logged-in-user';

describe('the logged-in user', () => {
  it.each([
    ['FR', 'FR'],
    ['nl', 'BE'],
    ['', 'BE'],
    [undefined, 'BE'],
  ])('with the country code %s belongs to %s', (code, country) => {
    expect(toCountryEnum(code)).toBe(country);
  });

  it.each([
    [['candidate'], false],
    [['candidate', 'xcust'], true],
    ['customer', true],
  ])('with the roles %s is a customer: %s', (roles, isCustomer) => {
    expect(isCustomerRole(roles)).toBe(isCustomer);
  });

  it('keeps nothing else of the answer', () => {
    const known = {
      id: 7,
      roles: ['candidate'],
      email: 'a@example.com',
      firstName: 'A',
      lastName: 'B',
      language: 'fr',
    };
    const answer = { ...known, country: 'DE', ticket: 'secret' };
    expect(mapLoggedInUser(answer)).toEqual({ ...known, country: 'DE' });
  });
});
