import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };

catalogue('Customer meetings', [
  {
    name: 'plan an interview',
    ...sofie,
    at: 'customer/meetings/schedule',
    input: ({ world }) => {
      const { job, candidate } = world.jobs.negotiations.find((one) => one.job.customer.firstName === 'Sofie')!;
      return { job: job.id, candidate: candidate.id, candidatename: candidate.firstName, shifts: job.shifts };
    },
    shows: 'Korenmarkt 4, 9000 Gent',
  },
  {
    name: 'interview feedback',
    ...sofie,
    at: 'customer/home',
    tap: [/^Wie war das Gespräch mit/],
    shows: 'Gesamtbewertung',
  },
]);
