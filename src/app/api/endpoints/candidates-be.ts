import type { ApiStudentHours } from '../be/models/work';
import type { ApiCandidateRegistration } from '../core/models/registration';
import type { ApiBankRequest, ApiInterimBank } from '../fr/models/bank';
import { answers, get, jsonPart, optional, optionalFile, post, put } from '../runtime/endpoint';

export const candidatesBE = {
  candidateRegistrationBERegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequest: optional<ApiCandidateRegistration>() },
  }),
  candidatesBEGet: get('/candidates/{id}'),
  candidatesBEList: post('/candidates/list', { body: { candidatesBEListRequest: optional() } }),
  candidatesBEUpdateErpId: put('/candidates/{id}/erpid', { body: { candidatesBEUpdateErpIdRequest: optional() } }),
  candidatesBankGetBankInfo: get('/candidates/{id}/bank', { answer: answers<ApiInterimBank>() }),
  candidatesBankUpdateBankInfo: put('/candidates/{id}/bank', {
    form: { front: optionalFile(), info: jsonPart<ApiBankRequest>() },
  }),
  candidatesConfigBEGetCandidateConfig: get('/candidates/{id}/config', { answer: answers<ApiStudentHours>() }),
  candidatesProfileGetCandidatesProfileStatus: post('/candidates/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  candidatesProfileGetProfileStatus: get('/candidates/{id}/profile/status'),
};
