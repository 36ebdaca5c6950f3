import { catalogue } from './catalogue';

const emma = 'Emma Peeters';
const at = (page: string) => `candidate/account/work-preferences/${page}`;

catalogue('Candidate work preferences', [
  { name: 'menu', as: emma, at: at('main'), shows: 'Entfernung zur Arbeit' },
  { name: 'availability', as: emma, at: at('occupancies'), shows: 'Diese Tage eintragen' },
  {
    name: 'hours of new days',
    as: emma,
    at: at('occupancies'),
    tap: [/^dinsdag 10/, /^woensdag 11/, /^vrijdag 13/, 'Diese Tage eintragen'],
    shows: 'Jeden Tag dieselben Zeiten',
  },
  { name: 'a stored day', as: emma, at: at('occupancies'), tap: [/^donderdag 12/], shows: 'Verfügbarkeit löschen' },
  { name: 'companies', as: emma, at: at('employers'), shows: 'Du folgst noch keinem' },
  {
    name: 'companies in Germany',
    as: 'Lena Hoffmann',
    at: at('employers'),
    given: ({ world }) => void world.dossiers.candidate(1007).followedCustomers.push(2001),
    shows: 'Dein Arbeitgeber',
  },
  { name: 'distances', as: emma, at: at('radius'), shows: 'Meldeadresse' },
  { name: 'last-minute jobs', as: emma, at: at('last-minute-jobs'), shows: 'Wir fragen dich sofort' },
  { name: 'safety shoes', as: emma, at: at('safety-shoes'), shows: 'Welche Schuhgröße hast du?' },
]);
