import type { ApiInvoice } from '#api/fr/models/invoices';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { formatEuros } from '#core/common/values/number-texts';
import { round } from '#core/common/values/values';
import type { Call } from '../call';
import { pdf } from '../files/pdf';
import { zip } from '../files/zip';
import { Refusal } from '../refusal';
import type { Invoice } from '../world/invoices';
import { termsOf } from '../world/jobs';
import type { Upload } from '../world/uploads';
import type { RestHandlers } from './handlers';

type Id = number | string;

/** What customers owe to freelancers for their days, as the freelancers see it. */
export const invoices: RestHandlers = {
  candidatesFreelanceInvoiceGetAllForCandidate: ({ candidateid }, call) => invoicesOf(candidateid, call),
  candidatesFreelanceInvoiceGetInvoiceById: ({ candidateid, invoiceid }, call) => invoice(candidateid, invoiceid, call),
  candidatesFreelanceInvoiceDownloadInvoiceById: ({ candidateid, invoiceid }, call) =>
    toFile(invoice(candidateid, invoiceid, call), call),
  candidatesFreelanceInvoiceDownloadBulkInvoices: ({ candidateid, ...given }, call) => {
    const ids = given.candidateInvoicesBulkDownloadRequest?.invoiceIds ?? [];
    const chosen = ids.map((id) => toFile(invoice(candidateid, id, call), call));
    return { zipPath: call.keep(zip('invoices.zip', chosen)) };
  },
};

/** The latest first, then those from before the world began. */
function invoicesOf(id: Id, { world }: Call): ApiInvoice[] {
  const candidate = world.candidate(id);
  const own = world.invoices.filter(
    ({ negotiation }) => negotiation.candidate === candidate && negotiation.job.contract === 'Freelance',
  );
  return [...own.toReversed().map(toInvoice), ...world.dossiers.candidate(id).invoices];
}

function invoice(candidate: Id, id: Id, call: Call): ApiInvoice {
  const found = invoicesOf(candidate, call).find(({ invoiceId }) => invoiceId === Number(id));
  if (!found) throw new Refusal('There is no such invoice.', 404);
  return found;
}

function toInvoice({ id, negotiation, work, tip, expenses, due, sentAt }: Invoice): ApiInvoice {
  return {
    invoiceId: id,
    invoiceNumber: `F-${id}`,
    amount: round(work + tip + expenses, 2),
    startDate: termsOf(negotiation).at,
    payoutAt: sentAt ? dateTimeToDateString(sentAt) : null,
    expirationDate: due,
    payOutStatus: sentAt ? 'Paid' : 'Open',
    subfunctionId: negotiation.job.subfunction.id,
    customerId: negotiation.job.customer.id,
  };
}

function toFile({ invoiceNumber, amount }: ApiInvoice, call: Call): Upload {
  const title = `${call.say({ en: 'Invoice', nl: 'Factuur', fr: 'Facture', de: 'Rechnung' })} ${invoiceNumber}`;
  return { ...pdf(title, formatEuros(amount, call.language)), fileName: `${invoiceNumber}.pdf` };
}
