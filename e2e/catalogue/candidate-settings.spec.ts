import { catalogue } from './catalogue';

const emma = 'Emma Peeters';
const at = (page: string) => `candidate/account/settings-privacy/${page}`;

catalogue('Candidate settings', [
  { name: 'menu', as: emma, at: at('main'), shows: 'AGB und Datenschutz' },
  { name: 'menu without terms', as: emma, at: 'candidate/account/settings/main', shows: 'Mein Konto löschen' },
  { name: 'language', as: 'Camille Laurent', at: at('applanguage'), shows: 'Français' },
  { name: 'notifications', as: emma, at: at('notifications'), shows: 'Neue Studentenjobs' },
  { name: 'password', as: emma, at: at('password'), shows: 'mit einem Link für ein neues Passwort' },
  {
    name: 'deletion with work ahead',
    as: emma,
    at: at('forgetaboutme'),
    shows: 'Es ist noch Arbeit geplant',
  },
  { name: 'deletion', as: 'Lotte Janssens', at: at('forgetaboutme'), shows: 'Ja, mein Konto löschen' },
  { name: 'terms', as: emma, at: at('generaltermsandpolicies'), shows: 'Allgemeine Geschäftsbedingungen' },
]);

const contact = (page: string) => `candidate/account/personal-info/${page}`;

catalogue('Candidate contact', [
  { name: 'name', as: emma, at: contact('name'), shows: 'Das ist dein offizieller Name' },
  { name: 'mobile number', as: emma, at: contact('mobile'), shows: 'Handynummer' },
  {
    name: 'code by text message',
    as: emma,
    at: contact('mobile'),
    given: ({ world }) => void (world.candidate(1001).profile['phoneok'] = 'N'),
    tap: ['Code senden'],
    shows: 'Code senden',
  },
  { name: 'e-mail address', as: emma, at: contact('email'), shows: 'E-Mail-Adresse' },
  {
    name: 'e-mail address not confirmed',
    as: emma,
    at: contact('email'),
    given: ({ world }) => void (world.candidate(1001).profile['emailok'] = 'N'),
    shows: 'erneut senden',
  },
  { name: 'addresses', as: emma, at: contact('address'), shows: 'Von wo du zur Arbeit gehst' },
]);
