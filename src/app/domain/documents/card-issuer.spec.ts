import { belgianBirthData } from './belgian-birth-data';
import { cardIssuerFor } from './card-issuer';

const holder = { dayOfBirth: new Date(1986, 7, 21) };

describe('the national number on documents', () => {
  it.each<[string, readonly string[], readonly string[]]>([
    // Born in 1985, in 2001, and on an unknown day.
    [
      'BEL',
      ['85.07.30-033.28', '85073003328', '01.03.09-001.91', '40.00.00-959.75'],
      ['', '85.07.30-033.57x', '850730033'],
    ],
    ['BEL', [], ['85.07.30-033.29', '01.03.09-001.63']],
    [
      'NLD',
      ['123456782', '010000008', '10000008', '123.456.782', '1234 56 782'],
      ['', '123456789', '000000000', '12345678X'],
    ],
    ['DEU', ['12210886M003', '12 210886 Y 003', '12210886y003'], ['', '12220886M003', '122108860003']],
    ['FRA', [], ['', '85.07.30-033.28']],
    ['POL', [], ['', '85.07.30-033.28']],
  ])('is judged as in %s', (code, right, wrong) => {
    const isValid = (number: string) => cardIssuerFor(code).isValidNationalNumber(number, holder);
    expect(right.filter((number) => !isValid(number))).toEqual([]);
    expect(wrong.filter(isValid)).toEqual([]);
  });

  it.each([
    ['85.07.30-033.28', { dateofbirth: '1985-07-30', gender: 'M' }],
    ['85.47.30-034.28', { dateofbirth: '1985-07-30', gender: 'F' }],
    ['85.40.01-034.28', { dateofbirth: '', gender: 'F' }],
    ['85.00.30-034.28', { dateofbirth: '', gender: 'F' }],
    ['25.01.02-001.28', { dateofbirth: '2025-01-02', gender: 'M' }],
    ['26.01.02-001.28', { dateofbirth: '1926-01-02', gender: 'M' }],
    ['85.07.30-033', undefined],
  ])('tells who was born when: %s', (number, data) => {
    expect(belgianBirthData(number, new Date(2026, 2, 9))).toEqual(data);
  });

  it('stays open to change where the document does not carry it', () => {
    const locking = ['BEL', 'NLD', 'DEU', 'FRA', ''].filter((code) => cardIssuerFor(code).isLocked('nationalnr'));
    expect(locking).toEqual(['BEL', 'NLD']);
  });
});
