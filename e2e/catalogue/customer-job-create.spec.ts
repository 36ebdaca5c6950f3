import type { Sandbox } from '#sandbox/sandbox';
import { bring } from '#sandbox/world/history';
import { NegoStatus } from '#core/common/work/nego-status';
import { catalogue } from './catalogue';

/** The advice to pay more has been read. */
const advised = ({ world }: Sandbox) => {
  for (const { profile } of world.customers) profile['higherwagealert'] = 'N';
};
/** Only work for freelancers. */
const freelance = (sandbox: Sandbox) => {
  advised(sandbox);
  const { list } = sandbox.world.jobs;
  list.splice(0, list.length, ...list.filter(({ contract }) => contract === 'Freelance'));
};
const sofie = { as: 'Sofie Claes', at: 'customer/home', given: advised };
const nadia = { as: 'Nadia Fournier', at: 'customer/home', given: advised };
const julien = { as: 'Julien Mercier', at: 'customer/home', given: freelance };
const gallery = { as: 'Sofie Claes', at: 'gallery?section=jobs', given: advised };

const vacancyOf = ({ world }: Sandbox) =>
  world.jobs.list.find(({ contract, customer }) => contract === 'Freelance' && customer.id === 2004)!;
const oneJob = { at: 'customer/job-manage/shifts?jobId&freelance', given: advised };
const vacancy = {
  ...oneJob,
  as: 'Julien Mercier',
  input: (sandbox: Sandbox) => ({ jobId: vacancyOf(sandbox).id, freelance: true }),
};
const weekend = {
  ...oneJob,
  as: 'Sofie Claes',
  input: ({ world }: Sandbox) => ({
    jobId: world.jobs.list.find(({ customer, shifts }) => customer.firstName === 'Sofie' && shifts.length === 2)!.id,
  }),
};
const changeShift = [/^Mehr zu/, 'Schicht bearbeiten'];

const newJob = ['Job erstellen', 'Ein neuer Job'];
const earlier = ['Job erstellen', 'Wie ein früherer Job'];
const toRequirements = [...earlier, 'Een drukke avond', /Tätigkeitsprofil stimmt/, 'Weiter'];
const toDates = [...toRequirements, 'Weiter'];
const toHours = [...toDates, /^Kurzer Job/, /14 maart/, /15 maart/, 'Weiter'];
const toOverview = [...toHours, 'Weiter'];
const toVacancy = [...earlier, /^Un coup de main/, /Freelancer passt/, 'Weiter', 'Weiter'];
const toWeek = [
  ...['Job erstellen', 'Wie ein früherer Job', 'Une soirée animée', /Tätigkeitsprofil stimmt/, 'Weiter'],
  ...[/^Anlass/, 'Surcroît d’activité', 'Weiter', 'Weiter'],
  ...[/^Langer Job/, /^Enddatum/, /31 mars/, 'OK', 'Weiter'],
];
const period = { ...gallery, as: 'Julien Mercier', tap: ['From when to when'] };
const toRoster = [...period.tap, 'Weiter'];
const toFreelanceHours = [...toVacancy, /12 mars/, /13 mars/, 'Weiter'];
const toFee = [...toFreelanceHours, 'Weiter'];

catalogue('Job creation', [
  { name: 'earlier jobs', ...sofie, tap: earlier, shows: 'Een drukke avond' },
  { name: 'what', ...sofie, tap: newJob, shows: 'Wählen Sie, um welche Arbeit es geht.' },
  { name: 'function', ...sofie, tap: [...newJob, 'Tätigkeit'], shows: 'Bediening' },
  { name: 'all about it', ...sofie, tap: [...newJob, 'Tätigkeit', 'Bediening'], shows: 'Wer kann sich melden?' },
  { name: 'place', ...sofie, tap: [...newJob, 'Tätigkeit', 'Bediening', 'Wo wird gearbeitet?'], shows: /Vismarkt/ },
  {
    name: 'wage',
    ...sofie,
    tap: [...newJob, 'Tätigkeit', 'Bediening', /^Tariflohn/],
    shows: /Es gilt der Mindestlohn/,
  },
  { name: 'freelancers, too', ...nadia, tap: [...newJob, 'Freelance'], shows: /^Auch mit Freelancern/ },
  { name: 'its address', ...sofie, at: 'customer/job-create', tap: ['Tätigkeit'], shows: 'Bediening' },
  { name: 'languages', ...sofie, tap: [...toRequirements, 'Sprachen'], shows: 'Sprache hinzufügen' },
  { name: 'more languages', ...sofie, tap: [...toRequirements, 'Sprachen', 'Sprache hinzufügen'], shows: 'Engels' },
  { name: 'vehicles', ...sofie, tap: [...toRequirements, 'Fahrzeug'], shows: 'Fahrzeug wählen' },
  { name: 'equipment', ...sofie, tap: [...toRequirements, 'Ausrüstung'], shows: 'Sicherheitsschuhe' },
  {
    name: 'fields of study',
    ...sofie,
    tap: [...toRequirements, 'Mindestabschluss', 'Bachelor', 'Fachrichtung'],
    shows: 'Techniek',
  },
  {
    name: 'motive',
    ...nadia,
    tap: [...earlier, 'Une soirée animée', /Tätigkeitsprofil stimmt/, 'Weiter'],
    shows: 'Anlass',
  },
  { name: 'when', ...sofie, tap: toDates, shows: 'Wie lange dauert der Job?' },
  { name: 'days', ...sofie, tap: [...toDates, /^Kurzer Job/], shows: 'Wählen Sie mindestens einen Tag.' },
  { name: 'period', ...sofie, tap: [...toDates, /^Langer Job/], shows: 'Wählen Sie ein Anfangs- und ein Enddatum.' },
  { name: 'usual week', ...nadia, tap: toWeek, shows: 'An welchen Tagen wird gearbeitet?' },
  {
    name: 'changing week',
    ...nadia,
    tap: [...toWeek, 'Flexible Arbeitszeiten'],
    shows: 'Schreiben Sie, wann Sie meist jemanden brauchen.',
  },
  { name: 'hours', ...sofie, tap: toHours, shows: 'Jeden Tag dieselben Zeiten' },
  { name: 'hours of each day', ...sofie, tap: [...toHours, 'Jeden Tag dieselben Zeiten'], shows: /15\. März|15 mrt/ },
  {
    name: 'unknown hours',
    ...sofie,
    tap: [...toHours, 'Ich kenne die Zeiten noch nicht'],
    shows: 'Es kann spät werden',
  },
  { name: 'overview', ...sofie, tap: [...toOverview, /Ich stimme/], shows: 'Job im Überblick' },
  {
    name: 'whom to invite',
    ...sofie,
    tap: [...toOverview, /Ich stimme/, 'Weiter', 'Aus meinen Favoriten wählen'],
    shows: 'Emma Peeters',
  },
  { name: 'for whom', ...sofie, tap: ['Job erstellen', /^Ein Angebot an Leute/], shows: /^Emma/ },
  { name: 'freelance days', ...julien, tap: toVacancy, shows: 'Wählen Sie mindestens einen Tag.' },
  { name: 'freelance hours', ...julien, tap: toFreelanceHours, shows: 'Wie viele Leute brauchen Sie?' },
  { name: 'fee', ...julien, tap: toFee, shows: 'Was zahlen Sie für eine Stunde?' },
  { name: 'vacancy', ...julien, tap: [...toFee, 'Weiter', /Ich stimme/], shows: 'Job im Überblick' },
  {
    name: 'freelancers to invite',
    ...julien,
    tap: [...toFee, 'Weiter', /Ich stimme/, 'Weiter', 'Aus meinen Favoriten wählen'],
    shows: /^Hugo Moreau$/,
  },
  {
    name: 'a vacancy that is out',
    ...vacancy,
    tap: ['Bearbeiten', 'Weiter'],
    shows: 'Fahrzeug und Ausrüstung',
  },
  { name: 'freelance period', ...period, tap: [...toRoster, /^Ändern/], shows: 'Von wann bis wann?' },
  { name: 'freelance roster', ...period, tap: toRoster, shows: 'Flexible Arbeitszeiten' },
  {
    name: 'freelance roster in words',
    ...period,
    tap: [...toRoster, 'Flexible Arbeitszeiten'],
    shows: 'Stunden pro Woche',
  },
  {
    name: 'vacancy over a period',
    ...period,
    tap: [...toRoster, 'Weiter', 'Weiter', /Ich stimme/],
    shows: 'Job im Überblick',
  },
  { name: 'thanks', ...gallery, tap: ['Thanks for it'], shows: 'Ihr Job ist online' },
  { name: 'change a job', ...weekend, tap: ['Bearbeiten'], shows: 'Job bearbeiten' },
  { name: 'change a shift', ...weekend, tap: changeShift, shows: 'Wie viele Leute brauchen Sie?' },
  {
    name: 'change a contract day',
    ...vacancy,
    given: (sandbox) => {
      advised(sandbox);
      const job = vacancyOf(sandbox);
      const hugo = sandbox.world.candidates.find(({ firstName }) => firstName === 'Hugo')!;
      bring(sandbox.world, job, hugo, NegoStatus.Accepted);
    },
    tap: changeShift,
    shows: 'Schicht bearbeiten',
  },
]);
