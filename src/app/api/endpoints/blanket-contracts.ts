import type {
  ApiBlanketConfiguration,
  ApiPlanningAvailability,
  ApiPlanningState,
  ApiWeekPlanning,
} from '../core/models/blanket-work';
import type { ApiBlanketWork } from '../fr/models/blanket-work';
import { type ApiDate, answers, get, optional, post, put, required } from '../runtime/endpoint';

export const blanketContracts = {
  blanketContractGetCreationConfiguration: get('/contracts/blanket/configuration/creation', {
    query: { from: optional<ApiDate>(), to: optional<ApiDate>(), isdirectcontractoffer: optional<boolean>() },
    answer: answers<ApiBlanketConfiguration>(),
  }),
  customerBlanketContractsGetCreationConfiguration: get(
    '/customers/{customerid}/contracts/blanket/configuration/creation',
    {
      query: { from: optional<ApiDate>(), to: optional<ApiDate>(), isdirectcontractoffer: optional<boolean>() },
      answer: answers<ApiBlanketConfiguration>(),
    },
  ),
  blanketContractPauseContract: post('/contracts/blanket/{id}/pause'),
  customerBlanketContractsPauseContract: post('/customers/{customerid}/contracts/blanket/{id}/pause'),
  blanketContractUnPauseContract: post('/contracts/blanket/{id}/unpause'),
  customerBlanketContractsUnPauseContract: post('/customers/{customerid}/contracts/blanket/{id}/unpause'),
  blanketContractRevokeContract: post('/contracts/blanket/{id}/revoke'),
  customerBlanketContractsRevokeContract: post('/customers/{customerid}/contracts/blanket/{id}/revoke'),
  blanketContractRejectContract: post('/contracts/blanket/{id}/reject'),
  candidateBlanketContractsRejectContract: post('/candidates/{candidateid}/contracts/blanket/{id}/reject'),
  blanketContractPlanningCreatePlanning: post('/contracts/blanket/{id}/planning/yearweek/{yearweek}', {
    body: { customerBlanketContractPlanningsCreatePlanningRequest: optional<ApiWeekPlanning>() },
  }),
  customerBlanketContractPlanningsCreatePlanning: post(
    '/customers/{customerid}/contracts/blanket/{id}/planning/yearweek/{yearweek}',
    { body: { customerBlanketContractPlanningsCreatePlanningRequest: optional<ApiWeekPlanning>() } },
  ),
  blanketContractPlanningFindPlanningsByCustomerAndYearweek: get('/contracts/blanket/customers/{id}/plannings', {
    query: { yearweek: required<number>() },
    answer: answers<ApiPlanningState[]>(),
  }),
  customerBlanketContractPlanningsFindPlanningsByCustomerAndYearweek: get(
    '/customers/{customerid}/contracts/blanket/plannings',
    { query: { yearweek: required<number>() }, answer: answers<ApiPlanningState[]>() },
  ),
  blanketContractPlanningGetAvailabilitiesForCandidates: get(
    '/contracts/blanket/{id}/planning/availabilities/{yearweek}',
    { answer: answers<ApiPlanningAvailability[]>() },
  ),
  customerBlanketContractPlanningsGetAvailabilitiesForCandidates: get(
    '/customers/{customerid}/contracts/blanket/{id}/planning/availabilities/{yearweek}',
    { answer: answers<ApiPlanningAvailability[]>() },
  ),
  blanketContractPlanningGetPlanningTemplate: get('/contracts/blanket/{id}/planning/template'),
  customerBlanketContractPlanningsGetPlanningTemplate: get(
    '/customers/{customerid}/contracts/blanket/{id}/planning/template',
  ),
  blanketContractRosterUpdate: put('/contracts/blanket/{id}/rosters', {
    body: { customerBlanketContractRostersUpdateRequest: optional() },
  }),
  customerBlanketContractRostersUpdate: put('/customers/{customerid}/contracts/blanket/{id}/rosters', {
    body: { customerBlanketContractRostersUpdateRequest: optional() },
  }),
  blanketContractSearchByParameters: post('/contracts/blanket/customers/{id}/search', {
    body: { searchBlanketContractByParametersRequest: optional() },
  }),
  customerBlanketContractsSearchByParameters: post('/customers/{customerid}/contracts/blanket/search', {
    body: { searchBlanketContractByParametersRequest: optional() },
  }),
  customerBlanketContractsFindFilledDirectContractsByCustomer: get(
    '/customers/{customerid}/contracts/blanket/direct/filled',
    { answer: answers<ApiBlanketWork[]>() },
  ),
  customerBlanketContractsFindOpenDirectContractsByCustomer: get(
    '/customers/{customerid}/contracts/blanket/direct/open',
    { answer: answers<ApiBlanketWork[]>() },
  ),
  candidateBlanketStableInterimContractRequirementsGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/blanket/stable/interim/{contractid}/requirements/missing',
  ),
  candidateBlanketStableInterimContractRequirementsGetMissingRequirementsFromData: post(
    '/candidates/{candidateid}/contracts/blanket/stable/interim/requirements/missing',
    { body: { getMissingRequirementsForBlanketStableInterimContractRequest: optional() } },
  ),
  candidateBlanketUnstableInterimContractRequirementsGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/blanket/unstable/interim/{contractid}/requirements/missing',
  ),
  candidateBlanketUnstableInterimContractRequirementsGetMissingRequirementsFromData: post(
    '/candidates/{candidateid}/contracts/blanket/unstable/interim/requirements/missing',
    { body: { getMissingRequirementsBlanketUnstableInterimRequest: optional() } },
  ),
};
