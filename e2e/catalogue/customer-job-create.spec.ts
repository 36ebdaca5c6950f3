import { catalogue } from './catalogue';

const newJob = ['Job erstellen', 'Ein neuer Job'];
const sofie = { as: 'Sofie Claes', at: 'customer/home' };
const toRequirements = [...newJob, 'Barista', 'Fortfahren'];
const toDates = [...newJob, 'Barista', 'Fortfahren', 'Fortfahren'];
const nadia = { as: 'Nadia Fournier', at: 'customer/home' };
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
  { name: 'languages', ...sofie, tap: [...toRequirements, 'Sprachen'], shows: 'Sprache hinzufügen' },
  {
    name: 'more languages',
    ...sofie,
    tap: [...toRequirements, 'Sprachen', 'Sprache hinzufügen'],
    shows: 'Engels',
  },
  { name: 'vehicles', ...sofie, tap: [...toRequirements, 'Fahrzeug'], shows: 'Fahrzeug wählen' },
  { name: 'equipment', ...sofie, tap: [...toRequirements, 'Ausrüstung'], shows: 'Sicherheitsschuhe' },
  {
    name: 'fields of study',
    ...sofie,
    tap: [...toRequirements, 'Mindestabschluss', 'Bachelor', 'Fachrichtung'],
    shows: 'Techniek',
  },
  { name: 'motive', ...nadia, tap: [...newJob, 'Caissier', 'Fortfahren'], shows: 'Anlass' },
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
  { name: 'thanks', ...sofie, at: 'customer/job-create/thank-you', shows: 'Ihr Job ist online' },
]);
