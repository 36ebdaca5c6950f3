import type { ApiLoggedInUser } from '#api/general/models/authentication';
import { Country } from '#core/common/places/country';

export interface LoggedInUser extends Omit<ApiLoggedInUser, 'country'> {
  readonly country: Country;
}

export function mapLoggedInUser(user: ApiLoggedInUser): LoggedInUser {
  const { id, country, roles, email, firstName, lastName, language } = user;
  return { id, country: toCountryEnum(country), roles, email, firstName, lastName, language };
}

/** Belgium, where the product began, stands for every code that is unknown. */
export function toCountryEnum(code: string | null | undefined): Country {
  return Object.values(Country).find((country) => country === code) ?? Country.Belgium;
}

export function isCustomerRole(roles: ApiLoggedInUser['roles']): boolean {
  return roles.includes('customer') || roles.includes('xcust');
}
