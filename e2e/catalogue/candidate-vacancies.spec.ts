import { catalogue } from './catalogue';

const emma = { as: 'Emma Peeters' };
const lena = { as: 'Lena Hoffmann' };
const sina = { as: 'Sina Vogel' };
const byDay = { stored: { CAN_vacancies_view_pref: 'calendar' } };

catalogue('Candidate vacancies', [
  { name: 'jobs', ...lena, at: 'candidate/vacancies', shows: 'Details ansehen' },
  { name: 'jobs of a freelancer', as: 'Hugo Moreau', at: 'candidate/vacancies', shows: 'Details ansehen' },
  { name: 'flexi-jobs', as: 'Karim Benali', at: 'candidate/vacancies', shows: 'Flexi-Job' },
  {
    name: 'voluntary work',
    ...emma,
    at: 'candidate/vacancies',
    given: ({ world }) =>
      void world.jobs.list.forEach((job) => Object.assign(job, { details: { ...job.details, target: 'V' } })),
    shows: 'Ehrenamt',
  },
  { name: 'several like jobs', ...sina, at: 'candidate/vacancies', shows: '3 Jobs zur Auswahl' },
  { name: 'group', ...sina, at: 'candidate/vacancies', tap: ['Alle ansehen'], shows: 'Freitag, 13. März' },
  {
    name: 'jobs by day',
    ...sina,
    at: 'candidate/vacancies',
    ...byDay,
    tap: [/^Freitag, 13. März/],
    shows: 'ohne Zuschläge',
  },
  {
    name: 'no jobs',
    ...emma,
    at: 'candidate/vacancies',
    given: ({ world }) => void world.jobs.list.forEach((job) => (job.isOpen = false)),
    shows: 'Gerade keine Jobs für dich',
  },
  { name: 'applications', ...sina, at: 'candidate/applications', shows: /Angebot erhalten/ },
  { name: 'applications of a freelancer', as: 'Hugo Moreau', at: 'candidate/applications', shows: /Wartet auf/ },
]);
