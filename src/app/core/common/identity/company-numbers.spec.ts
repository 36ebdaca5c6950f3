import { isBelgianVatNumber, isDutchChamberOfCommerceNumber, isGermanVatNumber } from './company-numbers';

it.each([
  { check: isBelgianVatNumber, right: ['0999.000.129', 'BE0999000129'], wrong: ['0999.000.128', '2999000129', ''] },
  { check: isGermanVatNumber, right: ['DE999000121', '999000121'], wrong: ['DE999000122', 'DE99900012', ''] },
  { check: isDutchChamberOfCommerceNumber, right: ['99900012'], wrong: ['9990001', '9990001a', ''] },
])('$check.name tells real numbers from typing errors', ({ check, right, wrong }) => {
  expect(right.filter(check)).toEqual(right);
  expect(wrong.filter(check)).toEqual([]);
});
