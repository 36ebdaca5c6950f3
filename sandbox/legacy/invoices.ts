import { hashOf } from '../files/invoice-file';
import { remainderOf } from '../world/invoices';
import type { Area } from './area';

/** What customers owe. */
export const invoices: Area = {
  invoices: (_, { customer, world }) => ({
    invoices: world.invoices
      .filter((invoice) => invoice.negotiation.job.customer === customer && remainderOf(invoice))
      .map((invoice) => ({
        invoicetype: invoice.kind,
        externalinvoicenumber: String(invoice.id),
        remainingamount: remainderOf(invoice),
        duedate: invoice.due,
        invoicehash: hashOf(invoice),
      })),
  }),
};
