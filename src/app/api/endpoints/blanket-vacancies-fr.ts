import type { ApiBlanketVacancyForCandidate, ApiInvitedBlanketVacancy } from '../fr/models/blanket-invites';
import type { ApiCreated, ApiPoolValidation, ApiValidation } from '../core/models/shared';
import type { ApiBlanketWork, ApiBlanketWorkRequest } from '../fr/models/blanket-work';
import { answers, get, optional, post } from '../runtime/endpoint';

export const blanketVacanciesFR = {
  blanketApplicationFRAcceptApplication: post('/vacancies/blanket/applications/{id}/accept', {
    body: { customersBlanketApplicationFRAcceptApplicationRequest: optional() },
  }),
  blanketVacancyFRCreateVacancy: post('/vacancies/blanket', {
    body: { customersBlanketVacancyFRGetPricingRequest: optional() },
  }),
  blanketVacancyFRFindByCustomer: get('/vacancies/blanket/customers/{id}'),
  blanketVacancyFRFindById: get('/vacancies/blanket/{id}'),
  blanketVacancyFRFindByIds: post('/vacancies/blanket/list', { body: { requestBody: optional() } }),
  blanketVacancyFRFindFilledBlanketVacancyByCustomer: get('/vacancies/blanket/customers/{id}/filled'),
  blanketVacancyFRFindOpenBlanketVacancyByCustomer: get('/vacancies/blanket/customers/{id}/open'),
  blanketVacancyFRGetPricing: post('/vacancies/blanket/pricing', {
    body: { customersBlanketVacancyFRGetPricingRequest: optional() },
  }),
  blanketVacancyFRGetVacancyByInviteIds: post('/vacancies/blanket/invites', { body: { requestBody: optional() } }),
  blanketVacancyValidationFRValidateVacancy: post('/vacancies/blanket/validate', {
    body: { customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: optional() },
  }),
  blanketVacancyValidationFRValidateVacancyForCandidates: post('/vacancies/blanket/validate/candidates', {
    body: { customersBlanketVacancyValidationFRValidateVacancyForCandidatesRequest: optional() },
  }),
  blanketVacancyValidationFRValidateVacancyForPool: post('/vacancies/blanket/validate/pool', {
    body: { customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: optional() },
  }),
  candidatesBlanketVacancyFRFindById: get('/candidates/{id}/vacancies/blanket/{vacancy}', {
    answer: answers<ApiBlanketVacancyForCandidate>(),
  }),
  candidatesBlanketVacancyFRFindByIds: post('/candidates/{id}/vacancies/blanket/list', {
    body: { requestBody: optional() },
  }),
  candidatesBlanketVacancyFRGetVacancyByInviteIds: post('/candidates/{id}/vacancies/blanket/invites', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<readonly ApiInvitedBlanketVacancy[]>(),
  }),
  customerBlanketInterimVacancyInviteFRInviteCandidateManual: post(
    '/customers/{customerid}/vacancies/blanket/interim/{vacancyid}/invites/candidates',
    { body: { blanketInterimInviteCandidateManualRequest: optional() } },
  ),
  customersBlanketApplicationFRAcceptApplication: post(
    '/customers/{id}/vacancies/blanket/applications/{application}/accept',
    { body: { customersBlanketApplicationFRAcceptApplicationRequest: optional() } },
  ),
  customersBlanketVacancyFRCreateVacancy: post('/customers/{id}/vacancies/blanket', {
    body: { customersBlanketVacancyFRGetPricingRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<Partial<ApiCreated>>(),
  }),
  customersBlanketVacancyFRFindByCustomer: get('/customers/{id}/vacancies/blanket'),
  customersBlanketVacancyFRFindById: get('/customers/{id}/vacancies/blanket/{vacancy}', {
    answer: answers<ApiBlanketWork>(),
  }),
  customersBlanketVacancyFRFindByIds: post('/customers/{id}/vacancies/blanket/list', {
    body: { requestBody: optional() },
  }),
  customersBlanketVacancyFRFindFilledBlanketVacancyByCustomer: get('/customers/{id}/vacancies/blanket/filled'),
  customersBlanketVacancyFRFindOpenBlanketVacancyByCustomer: get('/customers/{id}/vacancies/blanket/open'),
  customersBlanketVacancyFRGetPricing: post('/customers/{id}/vacancies/blanket/pricing', {
    body: { customersBlanketVacancyFRGetPricingRequest: optional() },
  }),
  customersBlanketVacancyFRGetVacancyByInviteIds: post('/customers/{id}/vacancies/blanket/invites', {
    body: { requestBody: optional() },
  }),
  customersBlanketVacancyValidationFRValidateVacancy: post('/customers/{id}/vacancies/blanket/validate', {
    body: { customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<ApiValidation>(),
  }),
  customersBlanketVacancyValidationFRValidateVacancyForCandidates: post(
    '/customers/{id}/vacancies/blanket/validate/candidates',
    {
      body: {
        customersBlanketVacancyValidationFRValidateVacancyForCandidatesRequest: optional<ApiBlanketWorkRequest>(),
      },
      answer: answers<ApiPoolValidation>(),
    },
  ),
  customersBlanketVacancyValidationFRValidateVacancyForPool: post('/customers/{id}/vacancies/blanket/validate/pool', {
    body: { customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<ApiPoolValidation>(),
  }),
};
