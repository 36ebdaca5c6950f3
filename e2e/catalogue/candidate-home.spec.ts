import { catalogue } from './catalogue';

const emma = { as: 'Emma Peeters' };
const lena = { as: 'Lena Hoffmann' };

catalogue('Candidate home', [
  { name: 'home', ...lena, at: 'candidate/home', shows: 'Wann kannst du arbeiten?' },
  { name: 'home of a freelancer', as: 'Hugo Moreau', at: 'candidate/home', shows: 'Zu erledigen' },
  { name: 'home of a newcomer', as: 'Lotte Janssens', at: 'candidate/home', shows: 'Zu erledigen' },
  {
    name: 'home of a blocked person',
    ...emma,
    at: 'candidate/home',
    given: ({ world }) =>
      Object.assign(world.candidate(1001).profile, {
        allActivitiesDisallowed: true,
        disallowedreasons: [{ reason: 'documents' }],
      }),
    shows: 'Dieses Profil ist vorübergehend gesperrt',
  },
  {
    name: 'missing information',
    as: 'Lotte Janssens',
    at: 'candidate/home/missing-information',
    shows: 'Bankkonto',
  },
  {
    name: 'address',
    ...emma,
    at: 'candidate/home/missing-information',
    given: ({ world }) => Object.assign(world.candidate(1001).address, { street: '' }),
    tap: [/^Adresse/],
    shows: 'Adresse',
  },
  {
    name: 'weekly availability',
    ...lena,
    at: 'candidate/home/availability-weekly',
    shows: 'Wann hast du an diesen',
  },
  {
    name: 'availability request',
    as: 'Karim Benali',
    at: 'candidate/home',
    tap: [/fragt, wann/],
    shows: '08:00 – 12:00',
  },
  { name: 'contract', as: 'Daan de Vries', at: 'candidate/home/todo-contract-proposal', shows: 'Ja, ' },
]);
