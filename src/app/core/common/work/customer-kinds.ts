import type { ValueOf } from '../values/value-of';

export const PaymentMethod = {
  Credit: 'C',
  PostPaid: 'P',
  NoDirectDebit: 'N',
  PendingDirectDebit: 'W',
  ApprovedDirectDebit: 'A',
} as const;
export type PaymentMethod = ValueOf<typeof PaymentMethod>;

/** How often advances are paid. */
export const AutomateAdvance = {
  Never: 'N',
  Daily: 'Y',
  Weekly: 'W',
} as const;
export type AutomateAdvance = ValueOf<typeof AutomateAdvance>;

/** The link between a customer and a candidate in the customer's pool. */
export const CustomerLinkTypes = {
  Favorite: 'F',
  Payroll: 'P',
  Deleted: 'D',
  Referral: 'K',
  Employee: 'E',
  Banned: 'B',
  Potential: 'S',
} as const;
export type CustomerLinkTypes = ValueOf<typeof CustomerLinkTypes>;

/** How a candidate came to a customer. */
export const CustomerLinkOrigin = {
  Referral: 'R',
  Print: 'P',
  PrintAndWorked: 'W',
  Link: 'L',
  QR: 'Q',
} as const;
export type CustomerLinkOrigin = ValueOf<typeof CustomerLinkOrigin>;

export const Customer_reviewsType = {
  Normal: 'Normal',
  Brellix: 'Brellix',
} as const;
export type Customer_reviewsType = ValueOf<typeof Customer_reviewsType>;

/** How often a customer confirms hours. */
export const ConfirmationFrequency = {
  Daily: 'Y',
  Weekly: 'W',
  NotConfirmingInApp: 'N',
} as const;
export type ConfirmationFrequency = ValueOf<typeof ConfirmationFrequency>;
