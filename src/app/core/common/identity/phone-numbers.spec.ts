/*
 * Checks which fault is reported for a phone number, and that made-up numbers belong to their
 * country.
 */
import { generatePhoneNumber, getParsedPhoneNumber, validatePhoneNumber } from './phone-numbers';

// The Dutch mobile number passes the type check and fails on its region; the landline fails only
// where a mobile is asked for.
it.each([
  ['0470 12 34 56', 'BE', true, true],
  ['+32470123456', 'BE', true, true],
  ['02 555 12 12', 'BE', true, 'not-mobile'],
  ['02 555 12 12', 'BE', false, true],
  ['+31612345678', 'BE', true, 'invalid-country'],
  ['+3247012345678901', 'BE', true, 'too-long'],
  ['', 'BE', true, 'not-mobile'],
  ['047', 'BE', false, 'invalid'],
] as const)('%s in %s, mobile only: %s', (number, region, mobileOnly, outcome) => {
  expect(validatePhoneNumber(number, region, mobileOnly)).toBe(outcome);
});

it('makes up a number of the country', () => {
  // The last digits are random, so just the region is compared.
  expect(getParsedPhoneNumber(generatePhoneNumber('NL'), 'NL').regionCode).toBe('NL');
  expect(() => generatePhoneNumber('XX')).toThrow('Could not generate phone number for country XX and type mobile');
});
