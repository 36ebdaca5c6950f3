import type { ApiPoolValidation } from '../core/models/shared';
import type { ApiBlanketWork, ApiBlanketWorkRequest, ApiPeriod, ApiWeeklyFee } from '../fr/models/blanket-work';
import { answers, answersFile, get, optional, post } from '../runtime/endpoint';

export const blanketContractsFR = {
  blanketContractFRAcceptContract: post('/contracts/blanket/{id}/accept', {
    body: { blanketContractFRAcceptContractRequest: optional() },
  }),
  blanketContractFRFindFilledDirectContractsByCustomer: get('/contracts/blanket/customers/{id}/direct/filled'),
  blanketContractFRFindOpenDirectContractsByCustomer: get('/contracts/blanket/customers/{id}/direct/open'),
  blanketContractFRGetByCustomerId: get('/contracts/blanket/customers/{id}'),
  blanketContractFRGetById: get('/contracts/blanket/{id}'),
  blanketContractFRGetByIds: post('/contracts/blanket/list', { body: { requestBody: optional() } }),
  blanketContractFRGetEmploymentDocumentByContractId: get('/contracts/blanket/{id}/employmentdocument', {
    answer: answersFile('application/pdf'),
  }),
  blanketContractFRGetPricing: post('/contracts/blanket/pricing', {
    body: { customerBlanketContractsFRCreateRequest: optional() },
  }),
  blanketContractFRResendContract: post('/contracts/blanket/{id}/resend', {
    body: { resendBlanketContractRequest: optional() },
  }),
  blanketContractVacancyFRGetByVacancyId: get('/vacancies/blanket/{id}/contracts'),
  blanketContractValidationFRValidateContract: post('/contracts/blanket/validate', {
    body: { customerBlanketContractsFRCreateRequest: optional() },
  }),
  candidateBlanketContractsFRAcceptContract: post('/candidates/{candidateid}/contracts/blanket/{id}/accept'),
  candidateBlanketContractsFRFindOffersByCandidate: get('/candidates/{candidateid}/contracts/blanket/offers', {
    answer: answers<ApiBlanketWork[]>(),
  }),
  candidateBlanketContractsFRGetById: get('/candidates/{candidateid}/contracts/blanket/{id}', {
    answer: answers<ApiBlanketWork>(),
  }),
  candidateBlanketContractsFRGetByIds: post('/candidates/{candidateid}/contracts/blanket/list', {
    body: { requestBody: optional() },
  }),
  customerBlanketContractVacancyFRGetByVacancyId: get('/customers/{customerid}/contracts/blanket/vacancies/{id}', {
    answer: answers<ApiBlanketWork[]>(),
  }),
  customerBlanketContractValidationFRValidateContract: post('/customers/{customerid}/contracts/blanket/validate', {
    body: { customerBlanketContractsFRCreateRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<ApiPoolValidation>(),
  }),
  customerBlanketContractsFRCreate: post('/customers/{customerid}/contracts/blanket/offer', {
    body: { customerBlanketContractsFRCreateRequest: optional<ApiBlanketWorkRequest>() },
  }),
  customerBlanketContractsFRFindFilledDirectContractsByCustomer: get(
    '/customers/{customerid}/contracts/blanket/customers/:id/direct/filled',
  ),
  customerBlanketContractsFRFindOpenDirectContractsByCustomer: get(
    '/customers/{customerid}/contracts/blanket/customers/:id/direct/open',
  ),
  customerBlanketContractsFRGetByCustomerId: get('/customers/{customerid}/contracts/blanket', {
    answer: answers<ApiBlanketWork[]>(),
  }),
  customerBlanketContractsFRGetById: get('/customers/{customerid}/contracts/blanket/{id}', {
    answer: answers<ApiBlanketWork>(),
  }),
  customerBlanketContractsFRGetByIds: post('/customers/{customerid}/contracts/blanket/list', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<ApiBlanketWork[]>(),
  }),
  customerBlanketContractsFRGetEmploymentDocumentByContractId: get(
    '/customers/{customerid}/contracts/blanket/{id}/employmentdocument',
    { answer: answersFile('application/pdf') },
  ),
  customerBlanketContractsFRGetPricing: post('/customers/{customerid}/contracts/blanket/pricing', {
    body: { customerBlanketContractsFRCreateRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<ApiWeeklyFee[]>(),
  }),
  customerBlanketContractsFRResendContract: post('/customers/{customerid}/contracts/blanket/{id}/resend', {
    body: { resendBlanketContractRequest: optional<ApiPeriod>() },
  }),
};
