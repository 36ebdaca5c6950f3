import { catalogue } from './catalogue';

const sofie = 'Sofie Claes';
const at = (page: string) => `customer/account/settings/${page}`;
const terms = (page: string) => `customer/account/support-terms/${page}`;

catalogue('Customer settings', [
  { name: 'menu', as: sofie, at: at('main'), shows: 'Mitteilungen und Nachrichten' },
  { name: 'language', as: 'Nadia Fournier', at: at('applanguage'), shows: 'Français' },
  { name: 'notifications', as: sofie, at: at('notifications'), shows: 'Jemand hat Interesse' },
  { name: 'password', as: sofie, at: at('password'), shows: 'mit einem Link für ein neues Passwort' },
  {
    name: 'code for hours',
    as: sofie,
    at: at('time-registration'),
    given: (sandbox) => void (sandbox.features['clockinout'] = false),
    shows: 'Code teilen',
  },
  { name: 'clocking in', as: sofie, at: at('time-registration'), shows: 'Kandidaten stempeln ein und aus' },
  {
    name: 'deletion with work ahead',
    as: sofie,
    at: at('delete-account'),
    shows: 'Es ist noch Arbeit geplant',
  },
  { name: 'support and terms', as: sofie, at: terms('main'), shows: 'AGB und Datenschutz' },
  { name: 'support', as: sofie, at: terms('support'), shows: 'Version' },
  { name: 'terms', as: sofie, at: terms('terms'), shows: 'Anerkennung Flandern' },
]);

const contact = (page: string) => `customer/account/personal-info/${page}`;

catalogue('Customer contact', [
  { name: 'menu', as: sofie, at: contact('main'), shows: 'Sofie Claes' },
  { name: 'name', as: 'Julien Mercier', at: contact('name'), shows: 'Position im Unternehmen' },
  { name: 'mobile number', as: sofie, at: contact('mobile'), shows: 'Handynummer' },
  {
    name: 'mobile number not confirmed',
    as: sofie,
    at: contact('mobile'),
    given: ({ world }) => void (world.customer(2001).profile['phoneok'] = 'N'),
    tap: ['Code senden'],
    shows: 'Code senden',
  },
  { name: 'e-mail address', as: sofie, at: contact('email'), shows: 'E-Mail-Adresse' },
  {
    name: 'e-mail address not confirmed',
    as: sofie,
    at: contact('email'),
    given: ({ world }) => void (world.customer(2001).profile['emailok'] = 'N'),
    shows: 'Code aus der',
  },
]);
