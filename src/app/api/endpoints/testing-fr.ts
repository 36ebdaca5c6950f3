/*
 * Declares the POST endpoints that create French test candidates and customers; the body keys
 * carry the FR suffix.
 */
import { optional, post } from '../runtime/endpoint';

export const testingFR = {
  candidatesTestingFRCreateTestingCandidate: post('/testing/candidates', {
    body: { candidatesTestingCandidateRegisteredRequestFR: optional() },
  }),
  customersTestingFRCreateTestingCustomer: post('/testing/customers', {
    body: { customerTestingCreateRequestFR: optional() },
  }),
};
