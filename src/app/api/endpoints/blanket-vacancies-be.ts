import type { ApiCreated, ApiPoolValidation, ApiValidation } from '../core/models/shared';
import type { ApiBlanketWorkRequest, ApiPeriod } from '../fr/models/blanket-work';
import { answers, get, optional, post } from '../runtime/endpoint';

export const blanketVacanciesBE = {
  blanketApplicationAcceptApplication: post('/vacancies/blanket/applications/{id}/accept', {
    body: { customersBlanketApplicationAcceptApplicationRequest: optional() },
  }),
  blanketVacancyCreateVacancy: post('/vacancies/blanket', {
    body: { customersBlanketVacancyGetPricingRequest: optional() },
  }),
  blanketVacancyFindByCustomer: get('/vacancies/blanket/customers/{id}'),
  blanketVacancyFindById: get('/vacancies/blanket/{id}'),
  blanketVacancyFindByIds: post('/vacancies/blanket/list', { body: { requestBody: optional() } }),
  blanketVacancyFindFilledBlanketVacancyByCustomer: get('/vacancies/blanket/customers/{id}/filled'),
  blanketVacancyFindOpenBlanketVacancyByCustomer: get('/vacancies/blanket/customers/{id}/open'),
  blanketVacancyGetPricing: post('/vacancies/blanket/pricing', {
    body: { customersBlanketVacancyGetPricingRequest: optional() },
  }),
  blanketVacancyGetVacancyByInviteIds: post('/vacancies/blanket/invites', { body: { requestBody: optional() } }),
  blanketVacancyValidationValidateVacancy: post('/vacancies/blanket/validate', {
    body: { customersBlanketVacancyValidationValidateVacancyForPoolRequest: optional() },
  }),
  blanketVacancyValidationValidateVacancyForCandidates: post('/vacancies/blanket/validate/candidates', {
    body: { customersBlanketVacancyValidationValidateVacancyForCandidatesRequest: optional() },
  }),
  blanketVacancyValidationValidateVacancyForPool: post('/vacancies/blanket/validate/pool', {
    body: { customersBlanketVacancyValidationValidateVacancyForPoolRequest: optional() },
  }),
  candidatesBlanketVacancyFindById: get('/candidates/{id}/vacancies/blanket/{vacancy}'),
  candidatesBlanketVacancyFindByIds: post('/candidates/{id}/vacancies/blanket/list', {
    body: { requestBody: optional() },
  }),
  candidatesBlanketVacancyGetVacancyByInviteIds: post('/candidates/{id}/vacancies/blanket/invites', {
    body: { requestBody: optional() },
  }),
  customerBlanketInterimVacancyInviteInviteCandidateManual: post(
    '/customers/{customerid}/vacancies/blanket/interim/{vacancyid}/invites/candidates',
    { body: { blanketInterimInviteCandidateManualRequest: optional() } },
  ),
  customersBlanketApplicationAcceptApplication: post(
    '/customers/{id}/vacancies/blanket/applications/{application}/accept',
    { body: { customersBlanketApplicationAcceptApplicationRequest: optional<ApiPeriod>() } },
  ),
  customersBlanketVacancyCreateVacancy: post('/customers/{id}/vacancies/blanket', {
    body: { customersBlanketVacancyGetPricingRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<Partial<ApiCreated>>(),
  }),
  customersBlanketVacancyFindByCustomer: get('/customers/{id}/vacancies/blanket'),
  customersBlanketVacancyFindById: get('/customers/{id}/vacancies/blanket/{vacancy}'),
  customersBlanketVacancyFindByIds: post('/customers/{id}/vacancies/blanket/list', {
    body: { requestBody: optional() },
  }),
  customersBlanketVacancyFindFilledBlanketVacancyByCustomer: get('/customers/{id}/vacancies/blanket/filled'),
  customersBlanketVacancyFindOpenBlanketVacancyByCustomer: get('/customers/{id}/vacancies/blanket/open'),
  customersBlanketVacancyGetPricing: post('/customers/{id}/vacancies/blanket/pricing', {
    body: { customersBlanketVacancyGetPricingRequest: optional() },
  }),
  customersBlanketVacancyGetVacancyByInviteIds: post('/customers/{id}/vacancies/blanket/invites', {
    body: { requestBody: optional() },
  }),
  customersBlanketVacancyValidationValidateVacancy: post('/customers/{id}/vacancies/blanket/validate', {
    body: { customersBlanketVacancyValidationValidateVacancyForPoolRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<ApiValidation>(),
  }),
  customersBlanketVacancyValidationValidateVacancyForCandidates: post(
    '/customers/{id}/vacancies/blanket/validate/candidates',
    {
      body: { customersBlanketVacancyValidationValidateVacancyForCandidatesRequest: optional<ApiBlanketWorkRequest>() },
      answer: answers<ApiPoolValidation>(),
    },
  ),
  customersBlanketVacancyValidationValidateVacancyForPool: post('/customers/{id}/vacancies/blanket/validate/pool', {
    body: { customersBlanketVacancyValidationValidateVacancyForPoolRequest: optional<ApiBlanketWorkRequest>() },
    answer: answers<ApiPoolValidation>(),
  }),
};
