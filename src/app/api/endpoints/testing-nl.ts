/*
 * Declares the POST endpoints that create Dutch test candidates and customers; the body keys carry
 * the NL suffix.
 */
import { optional, post } from '../runtime/endpoint';

export const testingNL = {
  candidatesTestingNLCreateTestingCandidate: post('/testing/candidates', {
    body: { candidatesTestingCandidateRegisteredRequestNL: optional() },
  }),
  customersTestingNLCreateTestingCustomer: post('/testing/customers', {
    body: { customerTestingCreateRequestNL: optional() },
  }),
};
