import type { SuccessState } from './success-kinds';
import { successCard } from './success-cards';

const linesOf = (state: SuccessState) =>
  successCard(state, { amount: String })?.lines.map((line) => ('key' in line ? line.key : line.words));

it.each([
  [{ screen: 'offersent', name: 'Emma' }, ['Emma', 'payment.thankyoumessage']],
  [{ screen: 'offersent', name: 'Emma', isSigned: true }, ['Emma', 'payment.signed.message']],
  [{ screen: 'offersent', jobtype: 'D' }, ['payment.thankyoumessage.jobday']],
  [{ screen: 'declinedJob', jobtype: 'N', isJobDay: true }, ['jobdetail.toobad.jobday']],
  [{ screen: 'declinedJob', jobtype: 'A' }, ['jobdetail.toobad']],
  [{ screen: 'canfeedback', nett: 0 }, []],
  [{ screen: 'cusfeedback', price: 0 }, ['ShiftManage.paymessage']],
  [{ screen: 'cusfeedback', isVolunteerWork: true }, ['payment.free.volunteer']],
  [{ screen: 'cusfeedback', price: 1 }, ['ShiftManage.paymessage', 'ShiftManage.payprice']],
  [{}, undefined],
] as const)('%o', (state: SuccessState, lines) => expect(linesOf(state)).toEqual(lines));
