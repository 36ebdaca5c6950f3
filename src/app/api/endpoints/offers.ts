/*
 * Groups the endpoints a candidate uses to read, accept or decline fixed contract offers, split by
 * freelance and interim. Accept and decline are separate PUT paths, not a status field.
 */
import type { ApiValidationMessage } from '../core/models/shared';
import { answers, get, optional, put } from '../runtime/endpoint';

export const fixedFreelanceOffers = {
  candidateFixedFreelanceOffersGetDetail: get('/candidates/{candidateid}/contracts/offers/fixed/freelance/{offerid}'),
  candidateFixedFreelanceOffersAccept: put(
    '/candidates/{candidateid}/contracts/offers/fixed/freelance/{offerid}/accept',
  ),
  candidateFixedFreelanceOffersDecline: put(
    '/candidates/{candidateid}/contracts/offers/fixed/freelance/{offerid}/decline',
  ),
};

/**
 * Missing requirements are keyed by contractid, whereas accept and decline take an offerid, so the
 * two ids must not be swapped.
 */
export const fixedInterimOffers = {
  candidateContractRequirementsGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/fixed/interim/{contractid}/requirements/missing',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateFixedInterimOffersAccept: put('/candidates/{candidateid}/contracts/offers/fixed/interim/{offerid}/accept', {
    body: { fixedInterimCandidateContractAcceptOfferRequest: optional() },
  }),
  candidateFixedInterimOffersDecline: put('/candidates/{candidateid}/contracts/offers/fixed/interim/{offerid}/decline'),
};

/**
 * Kept apart from the accept and decline entries so that an API class can spread it in separately.
 */
export const fixedInterimOfferDetails = {
  candidateFixedInterimOffersGetDetails: get('/candidates/{candidateid}/contracts/offers/fixed/interim/{offerid}'),
};
