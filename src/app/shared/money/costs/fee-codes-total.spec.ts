import { calculateFeeCodesTotal } from './fee-codes-total';

const hours = { code: 101, type: 'V', amount: 8, value: 12.5, coefficient: 1, description: '' } as const;
const surcharge = { code: 205, type: 'P', amount: 1, value: 0.1, coefficient: 1, description: '' } as const;

it('counts percentages from the plain wage', () => {
  expect(calculateFeeCodesTotal([surcharge, hours])).toBe(101.25);
  expect(calculateFeeCodesTotal([surcharge])).toBe(0);
});
