import { formatAddressOneLine, addressCardView } from './address-lines';

const home = { street: 'Rue de Fer', number: '23', bus: 'B', zipcode: '5000', city: 'Namur' };

it.each([
  [home, false, 'Rue de Fer 23 B, 5000 Namur'],
  [home, true, '23 B Rue de Fer, 5000 Namur'],
  [{ ...home, number: null, bus: '' }, false, 'Rue de Fer, 5000 Namur'],
  [{ city: 'Namur' }, false, 'Namur'],
  [{}, true, ''],
])('writes %o on one line', (address, isFrench, line) => {
  expect(formatAddressOneLine(address, isFrench)).toBe(line);
});

it('gives a location card two lines and the name of the place', () => {
  expect(addressCardView({ ...home, bus: null, name: 'Kitchen' })).toEqual({
    addressLines: ['Rue de Fer 23', '5000 Namur'],
    description: 'Kitchen',
    selected: false,
  });
});
