import { Customer } from '#core/models/customer';
import { checkCustomerSection, type CustomerSection } from './check-customer-section';

const company = { country: 'BE', ciename: 'Zon', commercialname: 'Brasserie Zon', cietype: 'BV', vatnumber: 'BE0123' };
const place = { street: 'Vismarkt', city: 'Leuven', zip: '3000', country: 'BE', latitude: 50.9, longitude: 4.7 };
const signed = { state: 'A', signedOn: '2026-03-01' };

it.each<[CustomerSection, object, string]>([
  ['company', company, 'V'],
  ['company', { ...company, vatnumber: '' }, 'I'],
  ['company', { ...company, vatnumber: '', profilecomplete: 'Y' }, 'V'],
  ['company', { ...company, country: 'FR', enterprisenumber: '552' }, 'I'],
  ['name', { firstname: 'Sofie', lastname: '' }, 'I'],
  ['address', { officiallocation: place, sameasofficialaddr: 'Y' }, 'V'],
  ['address', { officiallocation: place, sameasofficialaddr: 'N' }, 'I'],
  ['functions', { pcs: [] }, 'I'],
  ['description', { storyurl: 'https://zon.example' }, 'I'],
  ['description', { storytext: 'We brew.' }, 'X'],
  ['storypict2', {}, 'X'],
  ['subfunctions', {}, 'I'],
  ['subfunctions', { subfunctions: [signed, { state: 'P' }] }, 'X'],
  ['subfunctions', { subfunctions: [signed] }, 'V'],
])('the section %s of %o is "%s"', (section, record, state) => {
  expect(checkCustomerSection(section, new Customer(record), false)).toBe(state);
});

it('a company needs its bank account where the country asks for it', () => {
  const complete = { ...company, profilecomplete: 'Y' };
  expect(checkCustomerSection('company', new Customer(complete), true)).toBe('I');
  expect(checkCustomerSection('company', new Customer({ ...complete, iban: 'BE68539007547034' }), true)).toBe('V');
});
