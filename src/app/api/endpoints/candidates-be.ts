import type { ApiStudentHours } from '../be/models/work';
import type { ApiCandidate } from '../core/models/candidates';
import type { ApiProfileStatus, ApiProfileStatusOf } from '../core/models/profiles';
import type { ApiCandidateRegistration, ApiRegisteredCandidate } from '../core/models/registration';
import type { ApiBankRequest, ApiInterimBank } from '../fr/models/bank';
import { answers, get, jsonPart, optional, optionalFile, post, put } from '../runtime/endpoint';

export const candidatesBE = {
  candidateRegistrationBERegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequest: optional<ApiCandidateRegistration>() },
    answer: answers<ApiRegisteredCandidate>(),
  }),
  candidatesBEGet: get('/candidates/{id}', { answer: answers<ApiCandidate>() }),
  candidatesBEList: post('/candidates/list', {
    body: { candidatesBEListRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiCandidate[]>(),
  }),
  candidatesBEUpdateErpId: put('/candidates/{id}/erpid', { body: { candidatesBEUpdateErpIdRequest: optional() } }),
  candidatesBankGetBankInfo: get('/candidates/{id}/bank', { answer: answers<ApiInterimBank>() }),
  candidatesBankUpdateBankInfo: put('/candidates/{id}/bank', {
    form: { front: optionalFile(), info: jsonPart<ApiBankRequest>() },
  }),
  candidatesConfigBEGetCandidateConfig: get('/candidates/{id}/config', { answer: answers<ApiStudentHours>() }),
  candidatesProfileGetCandidatesProfileStatus: post('/candidates/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiProfileStatusOf[]>(),
  }),
  candidatesProfileGetProfileStatus: get('/candidates/{id}/profile/status', { answer: answers<ApiProfileStatus>() }),
};
