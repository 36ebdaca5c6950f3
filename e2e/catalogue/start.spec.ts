import { catalogue } from './catalogue';

catalogue('Start', [
  { name: 'login', at: 'login', shows: 'Anmelden, um zu arbeiten' },
  { name: 'country and language', at: 'onboarding/country-language', shows: 'Frankreich' },
  {
    name: 'role',
    brand: 'brellix',
    at: 'onboarding/country-language',
    tap: ['Deutschland', 'Deutsch', 'Weiter'],
    shows: 'Ich möchte arbeiten',
  },
  { name: 'registration: role', at: 'registerdomainselect', shows: 'Ich möchte arbeiten' },
  { name: 'registration: country', at: 'registercountryselect', shows: 'Frankreich' },
  { name: 'welcome, candidate', as: 'Lena Hoffmann', at: 'welcomecandidate', shows: 'Dein Konto ist fertig' },
  { name: 'welcome, customer', as: 'Katrin Becker', at: 'welcomecustomer', shows: 'Danke!' },
  { name: 'no network', at: 'errors/no-network', shows: 'Noch einmal versuchen' },
  { name: 'something went wrong', at: 'errors/something-went-wrong', shows: 'Noch einmal versuchen' },
]);
