import type { Sandbox } from '#sandbox/sandbox';
import { hireForMornings } from '../regular-work';
import { catalogue } from './catalogue';

const nadia = { as: 'Nadia Fournier' };
const manage = 'customer/job-manage';

/** The grocer looks for somebody for the mornings, and Camille would like to. */
const vacancyOf = ({ world }: Sandbox) => world.blanketVacancies.find(({ customer }) => customer.id === 2003)!;
const offer = { startDate: new Date(2026, 2, 23), endDate: new Date(2026, 5, 15), customerSubfunctionName: 'Regale' };

/** Karim can't come to the brasserie. */
const standIn = (name: string, status: 'Active' | 'Closed' | 'Expired' | 'Filled', shows: string) => ({
  name,
  as: 'Sofie Claes',
  at: `${manage}/autobackup?autobackupid`,
  given: ({ world }: Sandbox) => {
    const replacement = world.jobs.negotiations.find((nego) => nego.status === 'A');
    Object.assign(searchOf(world), { status, ...(status === 'Filled' && { replacement }) });
  },
  input: ({ world }: Sandbox) => ({ autobackupid: searchOf(world).id }),
  shows,
});
const searchOf = ({ jobs }: Sandbox['world']) =>
  jobs.autoBackups.find(({ cancelled }) => cancelled.job.customer.id === 2001)!;

const hire = (sandbox: Sandbox) => void [1003, 1004].forEach((id) => hireForMornings(sandbox, id));

catalogue('Regular work', [
  {
    name: 'long job',
    ...nadia,
    at: `${manage}/blanket-vacancy-detail?type&vacancyId&contractId`,
    input: (sandbox) => ({ type: 'vacancy', vacancyId: vacancyOf(sandbox).id }),
    shows: /Trois matinées par semaine/,
  },
  {
    name: 'its description',
    ...nadia,
    at: `${manage}/blanket-vacancy-detail?type&vacancyId&contractId`,
    input: (sandbox) => ({ type: 'vacancy', vacancyId: vacancyOf(sandbox).id }),
    tap: ['Bearbeiten'],
    shows: 'Beschreibung bearbeiten',
  },
  {
    name: 'contract',
    ...nadia,
    at: `${manage}/blanket-vacancy-detail?type&vacancyId&contractId`,
    input: (sandbox) => ({ type: 'contract', contractId: hireForMornings(sandbox, 1003).id }),
    shows: /Trois matinées par semaine/,
  },
  {
    name: 'who wants it',
    ...nadia,
    at: `${manage}/blanket-candidates`,
    input: (sandbox) => ({ type: 'blanketVacancy', blanketVacancy: { blanketVacancyId: vacancyOf(sandbox).id } }),
    shows: 'Camille Laurent',
  },
  {
    name: 'offer to an applicant',
    ...nadia,
    at: `${manage}/blanket-send-contract-from-application`,
    input: (sandbox) => ({
      ...offer,
      candidateId: 1003,
      blanketApplicationId: vacancyOf(sandbox).applications[0].id,
    }),
    shows: 'Camille Laurent',
  },
  {
    name: 'offer sent again',
    ...nadia,
    at: `${manage}/blanket-resend-contract`,
    input: (sandbox) => ({ ...offer, candidateId: 1003, blanketContractId: hireForMornings(sandbox, 1003).id }),
    shows: 'Camille Laurent',
  },
  standIn('search for a stand-in', 'Active', 'Wir suchen noch'),
  standIn('stopped search', 'Closed', 'Sie haben die Suche beendet'),
  standIn('search without success', 'Expired', 'Niemand konnte einspringen'),
  standIn('stand-in', 'Filled', 'Kommt stattdessen'),
  {
    name: 'weeks to plan',
    ...nadia,
    at: 'customer/home',
    given: hire,
    tap: [/^Wochenplan teilen/],
    shows: 'Hugo Moreau',
  },
  {
    name: 'week to plan',
    ...nadia,
    at: 'customer/home',
    given: hire,
    tap: [/^Wochenplan teilen/, /^Camille/],
    shows: 'Mit Camille Laurent',
  },
  {
    name: 'planned week',
    as: 'Sofie Claes',
    at: 'gallery?section=jobs',
    tap: ['A planned week'],
    shows: 'Die Woche ist geplant',
  },
]);
