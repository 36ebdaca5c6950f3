/*
 * Declares the POST endpoints that create Belgian test candidates and customers; the body keys
 * carry the BE suffix.
 */
import { optional, post } from '../runtime/endpoint';

export const testingBE = {
  candidatesTestingBECreateTestingCandidate: post('/testing/candidates', {
    body: { candidatesTestingCandidateRegisteredRequestBE: optional() },
  }),
  customersTestingBECreateTestingCustomer: post('/testing/customers', {
    body: { customerTestingCreateRequestBE: optional() },
  }),
};
