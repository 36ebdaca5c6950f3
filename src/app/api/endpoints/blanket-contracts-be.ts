/*
 * Defines the calls for blanket contracts under three roots: a general one, one below a candidate
 * and one below a customer. Several actions exist under more than one root; accepting, for
 * instance, is possible with or without a candidateid in the path, and takes the same body name
 * both times. Pricing, validation and the customer's offer share createBlanketContractRequest, so
 * one request can be priced and checked before it is offered.
 */
import { get, optional, post } from '../runtime/endpoint';

/**
 * What id stands for depends on the path: a contract in /contracts/blanket/{id}, a customer in
 * /contracts/blanket/customers/{id}, a vacancy in /vacancies/blanket/{id}/contracts. The lookups
 * by several ids are posts, since they send their list as a body. The keys carry no BE, so a group
 * spread after this one would replace any operation of the same name.
 */
export const blanketContractsBE = {
  blanketContractAcceptContract: post('/contracts/blanket/{id}/accept', {
    body: { candidateBlanketContractsAcceptContractRequest: optional() },
  }),
  blanketContractFindFilledDirectContractsByCustomer: get('/contracts/blanket/customers/{id}/direct/filled'),
  blanketContractFindOpenDirectContractsByCustomer: get('/contracts/blanket/customers/{id}/direct/open'),
  blanketContractGetByCustomerId: get('/contracts/blanket/customers/{id}'),
  blanketContractGetById: get('/contracts/blanket/{id}'),
  blanketContractGetByIds: post('/contracts/blanket/list', { body: { requestBody: optional() } }),
  blanketContractGetPricing: post('/contracts/blanket/pricing', { body: { createBlanketContractRequest: optional() } }),
  blanketContractResendContract: post('/contracts/blanket/{id}/resend', {
    body: { resendBlanketContractRequest: optional() },
  }),
  blanketContractVacancyGetByVacancyId: get('/vacancies/blanket/{id}/contracts'),
  blanketContractValidationValidateContract: post('/contracts/blanket/validate', {
    body: { createBlanketContractRequest: optional() },
  }),
  candidateBlanketContractsAcceptContract: post('/candidates/{candidateid}/contracts/blanket/{id}/accept', {
    body: { candidateBlanketContractsAcceptContractRequest: optional() },
  }),
  candidateBlanketContractsFindOffersByCandidate: get('/candidates/{candidateid}/contracts/blanket/offers'),
  candidateBlanketContractsGetById: get('/candidates/{candidateid}/contracts/blanket/{id}'),
  candidateBlanketContractsGetByIds: post('/candidates/{candidateid}/contracts/blanket/list', {
    body: { requestBody: optional() },
  }),
  customerBlanketContractVacancyGetByVacancyId: get('/customers/{customerid}/contracts/blanket/vacancies/{id}'),
  customerBlanketContractValidationValidateContract: post('/customers/{customerid}/contracts/blanket/validate', {
    body: { createBlanketContractRequest: optional() },
  }),
  customerBlanketContractsCreate: post('/customers/{customerid}/contracts/blanket/offer', {
    body: { createBlanketContractRequest: optional() },
  }),
  customerBlanketContractsGetByCustomerId: get('/customers/{customerid}/contracts/blanket'),
  customerBlanketContractsGetById: get('/customers/{customerid}/contracts/blanket/{id}'),
  customerBlanketContractsGetByIds: post('/customers/{customerid}/contracts/blanket/list', {
    body: { requestBody: optional() },
  }),
  customerBlanketContractsGetPricing: post('/customers/{customerid}/contracts/blanket/pricing', {
    body: { createBlanketContractRequest: optional() },
  }),
  customerBlanketContractsResendContract: post('/customers/{customerid}/contracts/blanket/{id}/resend', {
    body: { resendBlanketContractRequest: optional() },
  }),
};
