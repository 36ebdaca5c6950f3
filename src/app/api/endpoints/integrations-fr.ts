/*
 * Declares the ffa integration endpoints for candidates and customers. Candidate data is pushed by
 * separate sync calls for bank, general, KYC and legal entity details, so one sync does not stand
 * in for another. The customer entries manage payment types.
 */
import type { ApiMandateRequest, ApiPaymentType } from '../fr/models/bank';
import { answers, answersFile, get, optional, post } from '../runtime/endpoint';

/**
 * The current payment type is read through the literal current, while disabling one or downloading
 * its RIB needs a paymenttypeid. The RIB is declared as a PDF file, not as a typed answer.
 * Creating a mandate is the one entry here with a body.
 */
export const ffaIntegrationFR = {
  ffaCandidatesGetFfaCandidate: get('/integrations/ffa/candidates/{candidateid}'),
  ffaCandidatesSyncFfaCandidateBank: post('/integrations/ffa/candidates/{candidateid}/sync/bank'),
  ffaCandidatesSyncFfaCandidateGeneral: post('/integrations/ffa/candidates/{candidateid}/sync/general'),
  ffaCandidatesSyncFfaCandidateKYC: post('/integrations/ffa/candidates/{candidateid}/sync/kyc'),
  ffaCandidatesSyncFfaCandidateLegalEntity: post('/integrations/ffa/candidates/{candidateid}/sync/legalentity'),
  ffaCustomersCreateCustomerMandate: post('/integrations/ffa/customers/{customerid}/paymenttypes/mandates', {
    body: { ffaCustomersCreateCustomerMandateRequest: optional<ApiMandateRequest>() },
  }),
  ffaCustomersDisableCustomerPaymentType: post(
    '/integrations/ffa/customers/{customerid}/paymenttypes/{paymenttypeid}/disable',
  ),
  ffaCustomersDownloadCustomerRib: get(
    '/integrations/ffa/customers/{customerid}/paymenttypes/{paymenttypeid}/download_rib',
    { answer: answersFile('application/pdf') },
  ),
  ffaCustomersGetFfaCustomer: get('/integrations/ffa/customers/{customerid}'),
  ffaCustomersGetFfaCustomerCurrentPaymentType: get('/integrations/ffa/customers/{customerid}/paymenttypes/current', {
    answer: answers<ApiPaymentType>(),
  }),
};
