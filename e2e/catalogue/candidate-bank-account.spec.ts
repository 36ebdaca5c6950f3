import type { Sandbox } from '#sandbox/sandbox';
import { catalogue } from './catalogue';

const bank = 'candidate/account/legal-information/bank';

/** The server may also say so with a 404, which the browser writes into its console. */
const withoutAccount = ({ world }: Sandbox): void => {
  world.dossiers.candidate(1009).bank = { iban: '', bic: '', fullName: '', bankName: '', isOcr: false };
};

catalogue('Candidate bank account', [
  { name: 'bank account, Belgium', as: 'Emma Peeters', at: bank, shows: 'Zum Beispiel DE89' },
  { name: 'bank accounts, France', as: 'Hugo Moreau', at: bank, shows: 'was du als Freelancer verdienst' },
  { name: 'ways to show a bank card', as: 'Lotte Janssens', at: bank, given: withoutAccount, shows: 'Am schnellsten' },
  {
    name: 'picture of a bank card',
    as: 'Lotte Janssens',
    at: bank,
    given: withoutAccount,
    tap: ['Foto hinzufügen'],
    shows: 'Verdecke die lange Kartennummer',
  },
  {
    name: 'what a bank card says',
    as: 'Lotte Janssens',
    at: bank,
    given: withoutAccount,
    tap: ['Karte scannen', 'Weiter', 'Bank card'],
    shows: 'Zum Beispiel DE89',
  },
]);
