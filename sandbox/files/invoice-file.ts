import { pdf } from './pdf';
import { walletAlias as payee } from '../world/customer-dossier';
import { isDebited, type Invoice } from '../world/invoices';
import { termsOf } from '../world/jobs';
import { round } from '#core/common/values/values';
import type { Upload } from '../world/uploads';
import type { World } from '../world/world';

/** By this an invoice opens in a browser that isn't signed in. */
export const hashOf = ({ id }: Invoice): string => id.toString(36);

export function invoiceFile(invoice: Invoice, world: World): Upload {
  const { id, kind, negotiation, work, tip, expenses, credit, due } = invoice;
  const { job, candidate } = negotiation;
  const lines = { Work: work, Tip: tip, Expenses: expenses, Credit: -credit };
  return pdf(
    `${kind} ${id}`,
    job.customer.company.legalName,
    `${candidate.firstName} ${candidate.lastName}, ${termsOf(negotiation).at}`,
    ...Object.entries(lines).flatMap(([name, amount]) => (amount ? `${name}: ${amount} EUR` : [])),
    `Total: ${round(work + tip + expenses - credit, 2)} EUR, due ${due}`,
    ...(kind === 'Invoice' ? [howToPay(invoice, world)] : []),
  );
}

const howToPay = (invoice: Invoice, world: World): string =>
  isDebited(invoice, world)
    ? 'We collect it from your account that day.'
    : `Please pay to ${payee.owner}, ${payee.iban}, reference ${invoice.id}.`;
