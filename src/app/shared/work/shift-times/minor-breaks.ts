import { Country } from '#core/common/places/country';

/** Hours that people under 18 may work without a break. */
export const longestShiftForMinor = 4.5;

/** An age of 0 is not known: most people are grown up. */
export function isMinor(age: number): boolean {
  return age > 0 && age < 18;
}

/** The break that a shift gets when minors work it. The same in every country. */
export function getCountryMinimumBreakDurationForMinor(): number {
  return 30;
}

/** What the law asks for. What the break lacks of it is paid. */
export function getLegalCountryMinimumBreakForMinor(country: string): number {
  return country === Country.France ? 30 : 60;
}
