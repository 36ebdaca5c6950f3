import type { Sandbox } from '../../sandbox/sandbox';
import { catalogue } from './catalogue';

const at = (page: string) => `customer/account/company-info/${page}`;
const sofie = 'Sofie Claes';

/** The first job sheet of the restaurant is approved, but not signed. */
const unsigned = ({ world }: Sandbox) => void (world.customer(2001).company.subfunctions[0].signedOn = undefined);
const start = ['Tätigkeitsprofil anlegen', 'Weiter'];

catalogue('Company information', [
  { name: 'menu', as: sofie, at: at('main'), shows: 'Zon Horeca BV' },
  { name: 'menu in France', as: 'Julien Mercier', at: at('main'), shows: 'Öffnungstage und -zeiten' },
]);

catalogue('Job sheets', [
  {
    name: 'list',
    as: sofie,
    at: at('create-sfx'),
    given: unsigned,
    shows: 'Tätigkeitsprofil noch nicht unterschrieben',
  },
  {
    name: 'none yet',
    as: sofie,
    at: at('create-sfx'),
    given: ({ world }) => void world.customer(2001).company.subfunctions.splice(0),
    shows: 'Wen brauchen Sie?',
  },
  {
    name: 'introduction',
    as: sofie,
    at: at('create-sfx'),
    tap: start.slice(0, 1),
    shows: 'Ein paar Fragen zur Arbeit',
  },
  { name: 'choice of work', as: sofie, at: at('create-sfx'), tap: start, shows: 'Um welche Arbeit geht es?' },
  {
    name: 'to sign',
    as: sofie,
    at: at('create-sfx'),
    given: unsigned,
    tap: ['Unterschreiben'],
    shows: 'ohne ärztliche Untersuchung anfangen',
  },
]);
