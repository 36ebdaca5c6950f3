/*
 * Gives the statuses of a fixed freelance offer once and shares them between candidate and
 * customer.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const ApiFixedFreelanceOfferModel = {
  ContractTypeEnum: {
    FixedFreelance: 'FixedFreelance',
  },
  StatusEnum: {
    Offered: 'Offered',
    Accepted: 'Accepted',
    Declined: 'Declined',
    Revoked: 'Revoked',
    Expired: 'Expired',
  },
} as const;

/**
 * This name and the next point to the same object, so a status added above reaches both sides.
 */
export const ApiCandidateFixedFreelanceOfferModel = ApiFixedFreelanceOfferModel;
export const ApiCustomerFixedFreelanceOfferModel = ApiFixedFreelanceOfferModel;

export type ApiFixedFreelanceOfferStatus = ValueOf<typeof ApiFixedFreelanceOfferModel.StatusEnum>;
