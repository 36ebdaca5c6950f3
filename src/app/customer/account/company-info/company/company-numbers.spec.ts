import type { Country } from '#core/common/places/country';
import { checkVatNumber, formatVatNo, splitVatNo } from './company-numbers';

it.each<[string, Country, string, string]>([
  ['its country', 'BE', 'BE 0999.000.129', '0999.000.129'],
  ['a German number', 'DE', '136 695 976', '136 695 976'],
  ['a German one with its country', 'DE', 'DE999000121', '999000121'],
])('writes %s as the register does', (_, country, typed, written) => expect(formatVatNo(typed, country)).toBe(written));

it.each<[Country, string, string]>([
  ['BE', 'BE-0999.000.129', '0999.000.129'],
  ['BE', 'BE0999000129', '0999000129'],
  ['DE', 'DE136695976', '136695976'],
])('takes the country off a number from %s', (country, stored, shown) =>
  expect(splitVatNo(stored, country)).toBe(shown),
);

it.each<[Country, string, boolean]>([
  ['BE', '0999.000.129', true],
  ['BE', '0999.000.128', false],
  ['BE', '', true],
  ['DE', '136695976', true],
  ['DE', '136695975', false],
  ['FR', 'anything', true],
])('%s: VAT number "%s"', (country, vatno, isValid) => expect(checkVatNumber(vatno, country)).toBe(isValid));
