import { catalogue } from './catalogue';

const at = (page: string) => `candidate/account/personal-info/${page}`;

catalogue('Candidate personal information', [
  { name: 'menu, Belgium', as: 'Emma Peeters', at: at('main'), shows: 'Naamsestraat 61' },
  { name: 'menu, France', as: 'Camille Laurent', at: at('main'), shows: 'Sozialversicherung' },
  { name: 'menu, Netherlands', as: 'Priya Sharma', at: at('main'), shows: 'BSN-Erklärung' },
  { name: 'about me', as: 'Emma Peeters', at: at('biography'), shows: 'Dein Text' },
  { name: 'social networks', as: 'Emma Peeters', at: at('socialnetwork'), shows: 'LinkedIn-Profil' },
  { name: 'BSN declaration', as: 'Priya Sharma', at: at('bsn-declaration'), shows: 'unterschriebene Erklärung' },
  { name: 'social security', as: 'Camille Laurent', at: at('social-security'), shows: 'Nachweis deiner Nummer' },
]);
