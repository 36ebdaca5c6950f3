import { round } from '#core/common/values/values';
import type { Negotiation } from './jobs';
import { agreesToDebits } from './people';
import type { World } from './world';

/** What a customer owes for a day's work, in euros. */
export interface Invoice {
  readonly id: number;
  readonly negotiation: Negotiation;
  readonly kind: 'Invoice' | 'Credit Memo';
  readonly work: number;
  readonly tip: number;
  readonly expenses: number;
  /** What credit and discounts have paid of it. */
  readonly credit: number;
  /** yyyy-MM-dd */
  readonly due: string;
  /** By the customer, and to the candidate. */
  paidAt?: Date;
  sentAt?: Date;
}

export function remainderOf({ work, tip, expenses, credit, paidAt }: Invoice): number {
  return paidAt ? 0 : round(work + tip + expenses - credit, 2);
}

/** Whether the customer has allowed the bank to take it. */
export function isDebited({ negotiation: { job } }: Invoice, { dossiers }: World): boolean {
  return job.contract === 'Freelance'
    ? dossiers.customer(job.customer.id).paymentType?.mandate?.status === 'Active'
    : agreesToDebits(job.customer);
}
