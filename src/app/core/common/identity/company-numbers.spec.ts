/*
 * Runs the company number checks over right and wrong samples, first directly, then through the
 * rules by country, and checks how Belgian VAT numbers are written.
 */
import type { Country } from '../places/country';
import {
  enterpriseNumberRules,
  formatVatNumber,
  isBelgianVatNumber,
  isDutchChamberOfCommerceNumber,
  isGermanVatNumber,
} from './company-numbers';

// For 0999000129 the first eight digits leave 68 when divided by 97, and 97 - 68 = 29 matches the
// end.
it.each([
  { check: isBelgianVatNumber, right: ['0999.000.129', 'BE0999000129'], wrong: ['0999.000.128', '2999000129', ''] },
  { check: isGermanVatNumber, right: ['DE999000121', '999000121'], wrong: ['DE999000122', 'DE99900012', ''] },
  { check: isDutchChamberOfCommerceNumber, right: ['99900012'], wrong: ['9990001', '9990001a', ''] },
])('$check.name tells real numbers from typing errors', ({ check, right, wrong }) => {
  // Comparing lists instead of a boolean makes a failure show which number was misjudged.
  expect(right.filter(check)).toEqual(right);
  expect(wrong.filter(check)).toEqual([]);
});

it.each<{ country: Country; right: string[]; wrong: string[] }>([
  { country: 'NL', right: ['12345678', '1234 5678'], wrong: ['1234567', '123456789', '1234567a'] },
  { country: 'FR', right: ['732 829 320 00074'], wrong: ['73282932000075'] },
  { country: 'DE', right: ['1234567890', '133/8150/8159'], wrong: ['123456789', '123456789A'] },
])('knows the companies of $country by their number', ({ country, right, wrong }) => {
  // The record is partial and has no entry for Belgium, so the assertion holds just for countries
  // that have a rule.
  const { isValid } = enterpriseNumberRules[country]!;
  expect(right.filter(isValid)).toEqual(right);
  expect(wrong.filter(isValid)).toEqual([]);
});

// Digits after the tenth are dropped, a short number is grouped as far as it goes, and text
// without leading digits comes back in capitals.
it.each([
  ['0999000129', '0999.000.129'],
  ['0999-000 129', '0999.000.129'],
  ['099900012999', '0999.000.129'],
  ['be 0999 000 129', '0999.000.129'],
  ['01234', '0123.4'],
  ['none', 'NONE'],
])('writes the Belgian VAT number %s as %s', (typed, expected) => {
  expect(formatVatNumber(typed)).toBe(expected);
});
