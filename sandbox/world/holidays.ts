import { addDays, format } from 'date-fns';
import type { Country } from './places';

/** Days that have the same date each year, and days counted from Easter Sunday. */
const fixed: Readonly<Record<Country, readonly string[]>> = {
  BE: ['01-01', '05-01', '07-21', '08-15', '11-01', '11-11', '12-25'],
  FR: ['01-01', '05-01', '05-08', '07-14', '08-15', '11-01', '11-11', '12-25'],
  NL: ['01-01', '04-27', '12-25', '12-26'],
  DE: ['01-01', '05-01', '10-03', '12-25', '12-26'],
};
const moving: Readonly<Record<Country, readonly number[]>> = {
  BE: [1, 39, 50],
  FR: [1, 39, 50],
  NL: [1, 39, 50],
  DE: [-2, 1, 39, 50],
};

export function holidays(country: Country, year: number): string[] {
  const easter = easterSunday(year);
  return [
    ...fixed[country].map((day) => `${year}-${day}`),
    ...moving[country].map((days) => format(addDays(easter, days), 'yyyy-MM-dd')),
  ].sort();
}

/** The Sunday after the first full moon of spring, as the Gregorian calendar reckons it. */
function easterSunday(year: number): Date {
  const century = Math.floor(year / 100);
  const moon = year % 19;
  const shift = century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25);
  const epact = (19 * moon + shift + 15) % 30;
  const fullMoon = epact - Math.floor(epact / 28) * (1 - Math.floor(29 / (epact + 1)) * Math.floor((21 - moon) / 11));
  const weekday = (year + Math.floor(year / 4) + fullMoon + 2 - century + Math.floor(century / 4)) % 7;
  return new Date(year, 2, 28 + fullMoon - weekday);
}
