import type { Sandbox } from '#sandbox/sandbox';
import { owe } from '../unpaid-invoices';
import { catalogue } from './catalogue';

const at = (page: string) => `customer/account/company-info/${page}`;
const sofie = 'Sofie Claes';
const julien = 'Julien Mercier';

/** Without a status he has no mandate. The server may also say so with a 404, which the browser writes into its console. */
const julienPays = (status?: 'Created' | 'Error') => (sandbox: Sandbox) => {
  const dossier = sandbox.world.dossiers.customer(2004);
  const { mandate, ...others } = dossier.paymentType!;
  dossier.paymentType = status
    ? { ...others, mandate: { ...mandate!, status, signUrl: '/' } }
    : { ...others, mandate: null, walletAlias: null };
};

catalogue('Company information', [
  { name: 'menu', as: sofie, at: at('main'), shows: 'Zon Horeca BV' },
  { name: 'menu in France', as: julien, at: at('main'), shows: 'Öffnungstage und -zeiten' },
  { name: 'company in Belgium', as: sofie, at: at('company'), shows: 'Umsatzsteuer-ID' },
  { name: 'company in France', as: julien, at: at('company'), shows: 'Ort der Registrierung' },
  { name: 'company in the Netherlands', as: 'Ruben Bakker', at: at('company'), shows: 'Ja, bitte abbuchen' },
  { name: 'company in Germany', as: 'Katrin Becker', at: at('company'), shows: 'Steuernummer' },
  { name: 'picture', as: sofie, at: at('pictures'), shows: 'Es gibt noch kein Bild.' },
  { name: 'description', as: sofie, at: at('description'), shows: 'Wie arbeitet es sich bei Ihnen?' },
  { name: 'opening hours', as: julien, at: at('openinghours'), shows: 'An welchen Tagen haben Sie geöffnet?' },
  { name: 'addresses', as: sofie, at: at('address'), shows: 'Korenmarkt 4' },
  {
    name: 'invoices',
    as: sofie,
    at: at('invoices'),
    given: (sandbox) => owe(sandbox, 10, 2, 0, -4),
    shows: 'Seit 4 Tagen überfällig',
  },
  {
    name: 'no invoices',
    as: sofie,
    at: at('invoices'),
    given: (sandbox) => owe(sandbox),
    shows: 'Alles bezahlt, danke',
  },
  { name: 'mandate', as: julien, at: at('payment-method'), shows: 'Bezahlt von diesem Konto' },
  { name: 'no mandate', as: julien, at: at('payment-method'), given: julienPays(), shows: 'Kontoinhaber' },
  {
    name: 'bank transfers only',
    as: julien,
    at: at('payment-method'),
    given: ({ world: { dossiers } }) => {
      const dossier = dossiers.customer(2004);
      dossier.paymentType = { ...dossier.paymentType!, mandate: null };
    },
    shows: 'Oder per Überweisung',
  },
  {
    name: 'mandate to sign',
    as: julien,
    at: at('payment-method'),
    given: julienPays('Created'),
    shows: 'Nur noch eine Unterschrift',
  },
  {
    name: 'mandate refused',
    as: julien,
    at: at('payment-method'),
    given: julienPays('Error'),
    shows: 'Dieses Mandat gilt nicht mehr',
  },
]);
