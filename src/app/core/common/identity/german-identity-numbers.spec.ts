/*
 * Checks German personal and company tax numbers, pension insurance numbers and identity card
 * numbers, with the blanks and slashes people type.
 */
import {
  isValidGermanCandidateTaxIdNumber,
  isValidGermanCustomerTaxIdNumber,
  isValidGermanIdCardNr,
  isValidGermanSocialSecurityNr,
} from './german-identity-numbers';

// In 8609574271 the 7 stands twice, in 6592997048 the 9 three times but never in a row. Ten
// different digits are refused whatever the check digit.
it.each([
  ['one digit twice', '86 095 742 719', true],
  ['with slashes', '47/036/892/816', true],
  ['one digit three times', '65929970489', true],
  ['wrong check digit', '86095742718', false],
  ['all ten different', '12345678903', false],
  ['begins with 0', '06095742719', false],
  ['missing', undefined, false],
])('tax number of a person: %s', (_, number, valid) => expect(isValidGermanCandidateTaxIdNumber(number)).toBe(valid));

it.each([
  ['65 150872 M 123', true],
  ['65150872m123', true],
  ['65160872M123', false],
  ['651508720123', false],
  ['', false],
])('pension insurance number %s', (number, valid) => {
  // Months count from 0, so this is 15 August 1972, '150872' inside the number.
  expect(isValidGermanSocialSecurityNr(number, new Date(1972, 7, 15))).toBe(valid);
});

it('checks the form of the others', () => {
  // Company numbers have 10 to 13 digits.
  expect(['1234567890', '123456789', '12345678901234'].map(isValidGermanCustomerTaxIdNumber)).toEqual([
    true,
    false,
    false,
  ]);
  expect(['L01X00T47', 'L01X00T4', 'L01X00T4-'].map(isValidGermanIdCardNr)).toEqual([true, false, false]);
});
