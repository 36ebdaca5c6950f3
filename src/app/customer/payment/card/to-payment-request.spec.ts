import type { OfferShift } from '#domain/jobs/managed-job';
import { isCardOk, type PaymentCard } from './payment-card';
import { toPaymentRequest } from './to-payment-request';

const card: PaymentCard = { number: '4111 1111 1111 4242', expiry: '4/2028', name: ' Sofie Claes ', cvc: '123' };
const shift = (negotiation: number, chosen: boolean) =>
  ({ negotiation, chosen, gross: negotiation * 10, job: 7, type: 'N' }) as OfferShift;
const shifts = [shift(1, false), shift(2, true), shift(3, true)];
const chosen = [2, 3].map((id) => ({ id, gross: id * 10 }));

it.each<[string, Partial<PaymentCard>, isNew: boolean, isOk: boolean]>([
  ['a whole card', {}, true, true],
  ['a number that is too short', { number: '4111 1111 1111 424' }, true, false],
  ['a month that does not exist', { expiry: '13/28' }, true, false],
  ['a code of five digits', { cvc: '12345' }, true, false],
  ['a card without a name', { name: ' ' }, true, false],
  ['the code of a card that is known', { number: '', expiry: '', name: '' }, false, true],
  ['no code for a card that is known', { cvc: '' }, false, false],
])('takes %s: %#', (_, given, isNew, isOk) => {
  expect(isCardOk({ ...card, ...given }, isNew)).toBe(isOk);
});

it('sends and pays what was chosen, and of the card only what is needed', () => {
  const offer = { orderid: 'J7', negotiations: chosen, jobtype: 'N', availabilityshifts: [] };
  expect(toPaymentRequest(shifts, [])).toEqual({ ...offer, prepaid: false });
  const paid = { ...offer, prepaid: true, customer: 5, cvc: '123', amount: 50 };
  expect(toPaymentRequest(shifts, [], { customer: 5, alias: '4242_1', card })).toEqual({ ...paid, alias: '4242_1' });
  expect(toPaymentRequest(shifts, [], { customer: 5, card })).toEqual({
    ...paid,
    cardno: '4111111111114242',
    custname: 'Sofie Claes',
    expiry: '04/28',
    alias: expect.stringMatching(/^4242_\d+$/),
  });
});
