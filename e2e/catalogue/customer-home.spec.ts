import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };

catalogue('Customer home', [
  { name: 'home', ...sofie, at: 'customer/home', shows: 'kann nicht zum Gespräch kommen' },
  {
    name: 'home of a hotel',
    as: 'Katrin Becker',
    at: 'customer/home',
    shows: 'kann nicht zum Gespräch kommen',
  },
  {
    name: 'home of an agency',
    as: 'Julien Mercier',
    at: 'customer/home',
    shows: 'kann nicht zum Gespräch kommen',
  },
  {
    name: 'missing information',
    ...sofie,
    at: 'customer/home/missing-information',
    given: ({ world }) => Object.assign(world.customer(2001).company.locations[0], { street: '' }),
    shows: /Adresse|[Aa]nschrift/,
  },
  {
    name: 'nothing missing for who hires freelancers only',
    as: 'Julien Mercier',
    at: 'customer/home/missing-information',
    given: ({ world }) => (world.people.find(({ lastName }) => lastName === 'Mercier')!.intentions = ['Freelance']),
    shows: 'Ihr Unternehmen ist startklar',
  },
]);
