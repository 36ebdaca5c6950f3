import { catalogue } from './catalogue';

const newJob = ['Job erstellen', 'Ein neuer Job'];
const sofie = { as: 'Sofie Claes', at: 'customer/home' };
const toDates = [...newJob, 'Barista', 'Fortfahren', 'Fortfahren'];
const julien = { as: 'Julien Mercier', at: 'customer/home' };
const toVacancy = [
  'Job erstellen',
  'Wie ein früherer Job',
  /^Un coup de main/,
  /Freelancer passt$/,
  'Fortfahren',
  'Fortfahren',
];

catalogue('Job creation', [
  {
    name: 'earlier jobs',
    ...sofie,
    tap: ['Job erstellen', 'Wie ein früherer Job'],
    shows: 'Wählen Sie einen früheren Job',
  },
  { name: 'what', ...sofie, tap: newJob, shows: 'Wählen Sie, um welche Arbeit es geht.' },
  { name: 'its address', ...sofie, at: 'customer/job-create', tap: ['Barista', 'Fortfahren'], shows: 'Anforderungen' },
  { name: 'when', ...sofie, tap: toDates, shows: 'Wie lange dauert der Job?' },
  { name: 'days', ...sofie, tap: [...toDates, /^Kurzer Job/], shows: 'Wählen Sie mindestens einen Tag.' },
  { name: 'period', ...sofie, tap: [...toDates, /^Langer Job/], shows: 'Wählen Sie ein Anfangs- und ein Enddatum.' },
  { name: 'freelance days', ...julien, tap: toVacancy, shows: 'Wählen Sie mindestens einen Tag.' },
  {
    name: 'fee',
    ...julien,
    tap: [...toVacancy, /12 mars/, 'Fortfahren', 'Fortfahren'],
    shows: 'Was zahlen Sie für eine Stunde?',
  },
]);
