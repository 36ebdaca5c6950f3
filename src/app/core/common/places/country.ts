import type { ValueOf } from '../values/value-of';

export const Country = {
  Belgium: 'BE',
  Netherlands: 'NL',
  France: 'FR',
  Germany: 'DE',
} as const;
export type Country = ValueOf<typeof Country>;

export const CountryIso3 = {
  Belgium: 'BEL',
  Netherlands: 'NLD',
  France: 'FRA',
  Germany: 'DEU',
} as const;
export type CountryIso3 = ValueOf<typeof CountryIso3>;
