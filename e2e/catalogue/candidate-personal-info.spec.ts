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
  {
    name: 'identity, Belgium',
    as: 'Emma Peeters',
    at: at('identity'),
    shows: 'Wir haben das mit deinem Ausweis geprüft',
  },
  { name: 'identity, France', as: 'Camille Laurent', at: at('identity'), shows: 'Ausgestellt am' },
  { name: 'identity, Germany', as: 'Lena Hoffmann', at: at('identity'), shows: 'Du kannst sie später ergänzen' },
  { name: 'ways to show a document', as: 'Lotte Janssens', at: at('identity'), shows: 'Wie möchtest du ihn zeigen' },
  {
    name: 'pictures of a document',
    as: 'Lotte Janssens',
    at: at('identity'),
    tap: ['Fotos hochladen'],
    shows: 'Fotografier beide Seiten',
  },
  {
    name: 'how to scan',
    as: 'Lotte Janssens',
    at: at('identity'),
    tap: ['Karte scannen'],
    shows: 'Halte deinen Ausweis bereit',
  },
  {
    name: 'what a scan read',
    as: 'Lotte Janssens',
    at: at('identity'),
    tap: ['Karte scannen', 'Weiter', 'Belgian card'],
    shows: '00.02.14-002.09',
  },
]);
