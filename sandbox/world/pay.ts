import { differenceInMinutes } from 'date-fns';
import { round } from '#core/common/values/values';
import { startOf, stopOf, type Hours, type Terms } from './jobs';

/** Of each euro before taxes a temp gets this much; a freelancer gets it all. */
const netShare = 0.87;
/** What an hour of a temp costs the customer, compared with the wage. */
const coefficient = 1.95;
/** What nobody may be paid less than. */
export const lowestWage = 12.5;

type Wage = Pick<Terms, 'contract' | 'wage'>;

export function hoursOf({ at, parts }: Hours): number {
  const minutes = parts.map((part) => {
    const slot = { at, parts: [part] };
    return differenceInMinutes(stopOf(slot), startOf(slot)) - (part.break ?? 0);
  });
  return minutes.reduce((sum, one) => sum + one, 0) / 60;
}

export function netPerHour({ contract, wage }: Wage): number {
  return contract === 'Freelance' ? wage : round(wage * netShare, 2);
}

export function netPay(terms: Terms): number {
  return round(netPerHour(terms) * hoursOf(terms), 2);
}

export function pricePerHour({ contract, wage }: Wage): number {
  return contract === 'Freelance' ? wage : round(wage * coefficient, 2);
}

export function price(terms: Terms): number {
  return round(pricePerHour(terms) * hoursOf(terms), 2);
}
