import { isCompleteAddress } from './places/addresses';
import { toLocaleCode } from './places/locale-codes';
import { paidBreakFromCode } from './money/paid-break';
import { isContactAllowed } from './work/pool-members';
import { isExternalServiceRequired } from './work/prevention';
import { shallowEqual } from './values/records';
import { getCountryFromWt } from './money/wage-tables';

describe('isExternalServiceRequired', () => {
  it.each([
    [['302', '201'], 4, false],
    [['302', '201'], 5, true],
    [['302', '200'], 2, true],
    [['201'], 1, true],
    [[], 1, true],
  ])('%j with %d people: %s', (committees, people, isRequired) => {
    expect(isExternalServiceRequired(committees, people)).toBe(isRequired);
  });
});

it('getCountryFromWt knows the tables of each country', () => {
  expect(['314H', '703.02', '001', '004G'].map(getCountryFromWt)).toEqual(['BE', 'FR', 'NL', 'DE']);
  expect(() => getCountryFromWt('*')).toThrow('unknown wt *');
});

it('paidBreakFromCode reads "Y" by country', () => {
  expect([paidBreakFromCode('Y', 'BE'), paidBreakFromCode('Y', 'NL'), paidBreakFromCode('X', 'BE')]).toEqual([
    'L',
    'F',
    undefined,
  ]);
});

it('toLocaleCode knows only what the app speaks', () => {
  const warning = vi.spyOn(console, 'warn').mockReturnValue();
  expect([toLocaleCode('en_DE'), toLocaleCode('de_BE')]).toEqual(['en-DE', null]);
  expect(warning).toHaveBeenCalledOnce();
  warning.mockRestore();
});

it('isCompleteAddress wants coordinates, but lets an absent street pass', () => {
  const address = { street: 'Kouter', city: 'Gent', zip: '9000', country: 'BE', latitude: 0.89, longitude: 0.06 };
  expect(isCompleteAddress(address)).toBe(true);
  expect(isCompleteAddress({ ...address, street: undefined })).toBe(true);
  expect(isCompleteAddress({ ...address, street: '' })).toBe(false);
  expect(isCompleteAddress({ ...address, latitude: 0 })).toBe(false);
  expect(isCompleteAddress(null)).toBe(false);
});

it('shallowEqual takes a field that holds nothing for an absent one', () => {
  expect(shallowEqual({ a: 1 }, { a: 1, b: undefined })).toBe(true);
  expect(shallowEqual({ a: 1 }, { a: '1' })).toBe(false);
});

it('isContactAllowed lets customers call staff, and favourites who worked for them', () => {
  expect(isContactAllowed('Favorite', false, false)).toBe(false);
  expect(isContactAllowed('Favorite', false, true)).toBe(true);
  expect(isContactAllowed('Payroll', false, false)).toBe(true);
  expect(isContactAllowed('Payroll', true, true)).toBe(false);
  expect(isContactAllowed('Potential', false, true)).toBe(false);
});
