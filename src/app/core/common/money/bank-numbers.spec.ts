/*
 * Checks IBANs and BICs as people type them, with blanks or in lower case.
 */
import { isBICValid, isIBANValid } from './bank-numbers';

// BE68539007547035 has the right form and one wrong digit.
it.each([
  ['BE68 5390 0754 7034', true],
  ['be68539007547034', true],
  ['FR76 3000 6000 0112 3456 7890 189', true],
  ['NL91ABNA0417164300', true],
  ['DE89370400440532013000', true],
  ['BE68539007547035', false],
  ['BE6853900754703', false],
  ['XX68539007547034', false],
  ['', false],
])('IBAN "%s": %s', (iban, isValid) => {
  expect(isIBANValid(iban)).toBe(isValid);
});

// XX in the fifth and sixth place is no country.
it.each([
  [' kredbebb ', true],
  ['BNPAFRPPXXX', true],
  ['KREDBE', false],
  ['KREDXXBB', false],
  ['  ', false],
])('BIC "%s": %s', (bic, isValid) => {
  expect(isBICValid(bic)).toBe(isValid);
});
