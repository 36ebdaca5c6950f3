import { spreadPayment } from './spread-payment';

describe('a payment with discounts', () => {
  const discounts = [20, 15, 10].map((value, id) => ({ id, code: `${value} off`, value }));

  it.each([
    [30, [0, 5, 10]],
    [0, [20, 15, 10]],
    [45, [0, 0, 0]],
    [100, [0, 0, 0]],
  ])('of %i euros leaves %j', (amount, leftovers) => {
    expect(spreadPayment(amount, discounts).map(({ leftover }) => leftover)).toEqual(leftovers);
  });
});
