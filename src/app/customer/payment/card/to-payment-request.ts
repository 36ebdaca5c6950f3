import { JobType } from '#core/common/work/job-kinds';
import type { OfferShift } from '#domain/jobs/managed-job';
import type { PaymentRequest } from '#domain/payment/payment-request';
import { isInOffer, priceOf } from '../offered-people';
import { digitsOf, readExpiry, type PaymentCard } from './payment-card';

export interface CardPayment {
  readonly customer: number;
  /** The card that is known, or none for a new one. */
  readonly alias?: string;
  readonly card: PaymentCard;
}

/** The offer of the chosen shifts. `payment` only comes from customers who pay in advance. */
export function toPaymentRequest(
  shifts: readonly OfferShift[],
  availabilityshifts: readonly unknown[],
  payment?: CardPayment,
): PaymentRequest {
  const [{ job, type = JobType.Normal }] = shifts;
  const chosen = shifts.filter(isInOffer);
  return {
    ...(payment && { ...cardFields(payment), amount: priceOf(chosen) }),
    orderid: `J${job}`,
    prepaid: !!payment,
    negotiations: chosen.map(({ negotiation: id, gross }) => ({ id, gross })),
    jobtype: type,
    availabilityshifts,
  };
}

function cardFields({ customer, alias, card }: CardPayment) {
  const cvc = card.cvc.trim();
  if (alias) return { customer, alias, cvc };
  const cardno = digitsOf(card.number);
  return {
    customer,
    cardno,
    cvc,
    // The name under which the card is known from now on tells no more than its end.
    alias: `${cardno.slice(12)}_${Date.now()}`,
    custname: card.name.trim(),
    expiry: readExpiry(card.expiry),
  };
}
