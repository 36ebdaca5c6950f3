import { hugo } from '../worked-days';
import { catalogue } from './catalogue';

const invoices = { as: hugo, at: 'candidate/account/invoices/list' };

catalogue('Candidate invoices', [
  { name: 'invoices', ...invoices, shows: 'Rechnungen exportieren' },
  { name: 'no invoices', ...invoices, as: 'Emma Peeters', shows: 'Noch keine Rechnungen' },
  { name: 'an invoice', ...invoices, at: 'candidate/account/invoices/100401', shows: 'F-1004-2' },
  { name: 'export', ...invoices, at: 'candidate/account/invoices/export', shows: 'In eine Datei packen' },
  {
    name: 'exported',
    ...invoices,
    at: 'candidate/account/invoices/export',
    tap: ['2026', 'In eine Datei packen'],
    shows: 'Die Datei ist fertig',
  },
]);
