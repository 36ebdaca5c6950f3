import type { Country } from './places';

/** After so many hours at work the law asks for a break of so many minutes. Both sides read the same. */
export const legalBreaks: Readonly<Record<Country, { readonly after: number; readonly minutes: number }>> = {
  BE: { after: 6, minutes: 15 },
  DE: { after: 6, minutes: 30 },
  FR: { after: 6, minutes: 20 },
  NL: { after: 5.5, minutes: 30 },
};
