import type { Sandbox } from '#sandbox/sandbox';
import { catalogue } from './catalogue';

const at = 'customer/account/company-info/create-sfx';
const sofie = 'Sofie Claes';

/** The first job sheet of the restaurant is approved, but not signed. */
const unsigned = ({ world }: Sandbox) => void (world.customer(2001).company.subfunctions[0].signedOn = undefined);
/** Begins a job sheet and chooses the work, whose names come in the customer's language. */
const work = (group: string, speciality: string) => [
  'Tätigkeitsprofil anlegen',
  'Weiter',
  'Tätigkeit',
  group,
  'Spezialisierung',
  new RegExp(speciality),
  'Weiter',
];
const bartender = work('Bar', 'Barman');
const to = (steps: number) => [...bartender, ...Array<string>(steps).fill('Weiter')];

catalogue('Job sheets', [
  { name: 'list', as: sofie, at, given: unsigned, shows: 'Tätigkeitsprofil noch nicht unterschrieben' },
  {
    name: 'none yet',
    as: sofie,
    at,
    given: ({ world }) => void world.customer(2001).company.subfunctions.splice(0),
    shows: 'Wen brauchen Sie?',
  },
  { name: 'introduction', as: sofie, at, tap: to(0).slice(0, 1), shows: 'Ein paar Fragen zur Arbeit' },
  { name: 'choice of work', as: sofie, at, tap: bartender.slice(0, 6), shows: 'Müssen die Leute vorher zum Arzt?' },
  { name: 'place', as: sofie, at, tap: to(0), shows: 'Buiten' },
  { name: 'tasks', as: sofie, at, tap: to(1), shows: 'Gasten bedienen' },
  { name: 'tools', as: sofie, at, tap: to(2), shows: 'Dienblad' },
  { name: 'risks', as: sofie, at, tap: to(3), shows: 'Gladde vloer' },
  { name: 'qualifications', as: sofie, at, tap: to(4), shows: 'Erfahrung oder eine Ausbildung ist nötig' },
  { name: 'declarations', as: sofie, at, tap: to(5), shows: 'Alle Angaben im Profil sind richtig.' },
  { name: 'document', as: 'Ruben Bakker', at, tap: work('Magazijn', 'Heftruckchauffeur'), shows: 'Zoom' },
  { name: 'to sign', as: sofie, at, given: unsigned, tap: ['Unterschreiben'], shows: 'Kelner' },
  {
    name: 'promise',
    as: sofie,
    at,
    given: unsigned,
    tap: ['Unterschreiben', 'Ja', 'Weiter'],
    shows: 'Noch ein Versprechen',
  },
]);
