import type { Sandbox } from '../../sandbox/sandbox';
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
    shows: 'Halt deinen Ausweis bereit',
  },
  {
    name: 'what a scan read',
    as: 'Lotte Janssens',
    at: at('identity'),
    tap: ['Karte scannen', 'Weiter', 'Belgian card'],
    shows: '00.02.14-002.09',
  },
]);

const bank = 'candidate/account/legal-information/bank';

/** The server may also say so with a 404, which the browser writes into its console. */
const withoutAccount = ({ world }: Sandbox): void => {
  world.dossiers.candidate(1009).bank = { iban: '', bic: '', fullName: '', bankName: '', isOcr: false };
};

catalogue('Candidate bank account', [
  { name: 'bank account, Belgium', as: 'Emma Peeters', at: bank, shows: 'BE68 5390 0754 7034' },
  { name: 'bank accounts, France', as: 'Hugo Moreau', at: bank, shows: 'Auf dieses Konto zahlen wir deine Rechnungen' },
  { name: 'ways to show a bank card', as: 'Lotte Janssens', at: bank, given: withoutAccount, shows: 'Am schnellsten' },
  {
    name: 'picture of a bank card',
    as: 'Lotte Janssens',
    at: bank,
    given: withoutAccount,
    tap: ['Foto hinzufügen'],
    shows: 'Verdeck die lange Kartennummer',
  },
  {
    name: 'what a bank card says',
    as: 'Lotte Janssens',
    at: bank,
    given: withoutAccount,
    tap: ['Karte scannen', 'Weiter', 'Bank card'],
    shows: 'BE68 5390 0754 7034',
  },
]);
