import { formatIban } from '#core/common/money/bank-numbers';
import { BankDraft, getBankFeaturesInterim } from './bank-details';

describe('a bank account', () => {
  it.each([
    ['BE', true],
    ['NL', true],
    ['DE', false],
    ['FR', false],
  ] as const)('in %s is complete with holder and IBAN: %s', (country, isComplete) => {
    const draft = new BankDraft(getBankFeaturesInterim(country));
    draft.load({ fullName: 'An Berg', iban: 'BE68539007547034' });
    expect([draft.isComplete(), draft.isChanged()]).toEqual([isComplete, false]);
    draft.change({ iban: 'be68 5390 0754 7034' });
    expect(draft.isChanged()).toBe(false);
    draft.change({ fullName: 'Jo Berg' });
    expect([draft.isChanged(), draft.toSend().iban]).toEqual([true, formatIban('BE68539007547034')]);
  });
});
