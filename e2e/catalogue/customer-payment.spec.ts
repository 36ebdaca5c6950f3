import type { Sandbox } from '#sandbox/sandbox';
import { NegoStatus } from '#core/common/work/nego-status';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { freelanceOffer } from '../freelance-offer';
import { catalogue } from './catalogue';

const sofie = { as: 'Sofie Claes' };

/** Somebody's application, as the list of candidates hands it over. */
function application({ world }: Sandbox) {
  const isOpen = ({ job, status }: (typeof world.jobs.negotiations)[number]) =>
    job.customer.firstName === 'Sofie' && status === NegoStatus.Interested;
  const { id, job } = world.jobs.negotiations.find(isOpen)!;
  return { id: [id], chosen: [id], selectable: true, jobType: job.type, origin: 'applications', jobId: job.id };
}

catalogue('Payment', [
  {
    name: 'an offer on invoice',
    ...sofie,
    at: 'customer/payment/withnegos',
    input: application,
    shows: 'Die Rechnung folgt später',
  },
  {
    name: 'an offer paid by card',
    ...sofie,
    at: 'customer/payment/withnegos',
    given: ({ world }) => {
      Object.assign(world.customer(2001).profile, { paymentmethod: PaymentMethod.Credit });
    },
    input: application,
    shows: 'Kartennummer',
  },
  {
    name: 'an offer of regular work',
    ...sofie,
    at: 'gallery?section=jobs',
    tap: ['Mornings for Emma'],
    shows: 'Preis pro Woche',
  },
  {
    name: 'an offer to freelancers',
    as: 'Julien Mercier',
    at: 'customer/payment/freelance',
    input: freelanceOffer,
    shows: 'für 2 Verträge',
  },
  {
    name: 'an offer after an interview',
    ...sofie,
    at: 'customer/job-create/favorite-overview-page',
    input: (sandbox) => {
      const { id, jobId } = application(sandbox);
      return { id, jobId, favorites: [1001], origin: 'interview' };
    },
    shows: 'So entsteht der Preis',
  },
]);
