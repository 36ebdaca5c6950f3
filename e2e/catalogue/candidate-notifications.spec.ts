import { catalogue } from './catalogue';

catalogue('Candidate notifications', [
  {
    name: 'companies to follow',
    as: 'Lena Hoffmann',
    at: 'candidate/notifications/followcustomer',
    input: ({ world }) => ({ type: 'ids', data: { customerIds: world.customers.slice(0, 2).map(({ id }) => id) } }),
    shows: 'Brasserie Zon',
  },
]);
