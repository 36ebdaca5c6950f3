import { differenceInMinutes, getYear } from 'date-fns';
import { PaidBreakType } from '#core/common/money/paid-break';
import { round, sum } from '#core/common/values/values';
import { holidays } from './holidays';
import { startOf, stopOf, type Extras, type Hours, type Terms } from './jobs';
import { legalBreaks } from './legal-breaks';

/** Of each euro before taxes a temp gets this much; a freelancer gets it all. */
const netShare = 0.87;
/** What an hour of a temp costs the customer, compared with the wage. */
const coefficient = 1.95;
/** What the sector pays those for whom a company has set no wage. */
export const usualWage = 15.5;
/** What nobody may be paid less than. */
export const lowestWage = 12.5;
/** Euros for a kilometre as a passenger and as the driver, and for an hour in the cold. */
const [passengerFee, driverFee, coldFee] = [0.15, 0.2, 1.5];

type Wage = Pick<Terms, 'contract' | 'wage'>;

/** Hours at work. */
export function hoursOf({ at, parts }: Hours): number {
  const minutes = parts.map((part) => {
    const slot = { at, parts: [part] };
    return differenceInMinutes(stopOf(slot), startOf(slot)) - (part.break ?? 0);
  });
  return sum(minutes) / 60;
}

export function netPerHour({ contract, wage }: Wage): number {
  return contract === 'Freelance' ? wage : round(wage * netShare, 2);
}

export function netPay(terms: Terms): number {
  return round(netPerHour(terms) * paidHoursOf(terms) + feesOf(terms), 2);
}

export function pricePerHour({ contract, wage }: Wage): number {
  return contract === 'Freelance' ? wage : round(wage * coefficient, 2);
}

export function price(terms: Terms): number {
  return round(pricePerHour(terms) * paidHoursOf(terms) + feesOf(terms), 2);
}

/** With as much of the break as is paid. Some holidays count twice. */
export function paidHoursOf(terms: Terms): number {
  const { at, country, doubleOnHolidays } = terms;
  const isDouble = doubleOnHolidays && holidays(country, getYear(at)).includes(at);
  return (hoursOf(terms) + paidBreakOf(terms) / 60) * (isDouble ? 2 : 1);
}

/** The minutes between the parts of the day, as far as they are paid. */
function paidBreakOf({ country, paidBreak = PaidBreakType.unpaid, parts }: Terms): number {
  if (paidBreak === PaidBreakType.unpaid) return 0;
  const sorted = parts.toSorted((one, other) => one.start - other.start);
  const pause = sorted.slice(1).reduce((sum, { start }, index) => sum + Math.max(start - sorted[index].stop, 0), 0);
  return paidBreak === PaidBreakType.full ? pause : Math.min(pause, legalBreaks[country].minutes);
}

/** What comes on top of the hours, without taxes. */
export function feesOf({ travelFee = 0, extras }: Terms): number {
  return travelFee + (extras ? extrasFee(extras) : 0);
}

function extrasFee({ extratype, extraone, extratwo, extrathree }: Extras): number {
  if (extratype === 'T') return (extraone + extratwo + extrathree) * coldFee;
  return extraone * (extratype === 'D' ? driverFee : passengerFee) + extratwo * passengerFee;
}
