import type { Sandbox } from '#sandbox/sandbox';
import { catalogue } from './catalogue';

const at = 'customer/account/company-info/functions';
const sofie = 'Sofie Claes';
const katrin = 'Katrin Becker';

/** A customer of these joint committees. */
const of =
  (customer: number, ...codes: readonly string[]) =>
  ({ world }: Sandbox) =>
    void (world.dossiers.customer(customer).jointCommittees = codes.map((code, index) => ({
      id: index + 1,
      code,
      pc: code,
      wt: code,
      type: customer === 2001 ? 'B' : '*',
      evtype: 'B',
    })));

catalogue('Contract defaults', [
  { name: 'in Belgium', as: sofie, at, shows: '302 Horeca' },
  {
    name: 'with scales and promises',
    as: sofie,
    at,
    given: of(2001, '118.03', '304', '314', '201'),
    shows: 'Mittlere Bäckerei',
  },
  {
    name: 'with a week of its own',
    as: sofie,
    at,
    given: of(2001, '145.04'),
    shows: 'Wie lang ist eine Vollzeitwoche?',
  },
  {
    name: 'meal vouchers',
    as: sofie,
    at,
    tap: ['Essensgutscheine für Arbeiter'],
    shows: 'Davon zahlt die Person selbst',
  },
  { name: 'in France', as: 'Nadia Fournier', at, shows: 'Wir sind mit Bus und Bahn erreichbar' },
  {
    name: 'in the Netherlands',
    as: 'Ruben Bakker',
    at,
    given: of(2002, '000'),
    shows: 'Vollzeitwoche ohne Tarifvertrag',
  },
  { name: 'in Germany', as: katrin, at, shows: 'Hotels' },
  { name: 'German sector', as: katrin, at, tap: [/Ihre Branche/], shows: 'Eine andere Branche' },
  { name: 'German wage table', as: katrin, at, tap: [/Kategorie/], shows: 'Gaststätten' },
  { name: 'job sheets that stand ready', as: sofie, at: `${at}/subfunction-defaults`, shows: 'Was machen die Leute' },
]);
