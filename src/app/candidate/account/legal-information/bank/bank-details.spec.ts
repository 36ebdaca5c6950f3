import { BankDraft, formatIban, getBankFeaturesInterim, isBICValid, isIBANValid } from './bank-details';

describe('a bank account', () => {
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
  ])('has the IBAN "%s": %s', (iban, isValid) => {
    expect(isIBANValid(iban)).toBe(isValid);
  });

  it.each([
    [' kredbebb ', true],
    ['BNPAFRPPXXX', true],
    ['KREDBE', false],
    ['KREDXXBB', false],
    ['  ', false],
  ])('has the BIC "%s": %s', (bic, isValid) => {
    expect(isBICValid(bic)).toBe(isValid);
  });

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
