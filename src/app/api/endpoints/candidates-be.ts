import { get, jsonPart, optional, optionalFile, post, put } from '../runtime/endpoint';

export const candidatesBE = {
  candidateRegistrationBERegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequest: optional() },
  }),
  candidatesBEGet: get('/candidates/{id}'),
  candidatesBEList: post('/candidates/list', { body: { candidatesBEListRequest: optional() } }),
  candidatesBEUpdateErpId: put('/candidates/{id}/erpid', { body: { candidatesBEUpdateErpIdRequest: optional() } }),
  candidatesBankGetBankInfo: get('/candidates/{id}/bank'),
  candidatesBankUpdateBankInfo: put('/candidates/{id}/bank', { form: { front: optionalFile(), info: jsonPart() } }),
  candidatesConfigBEGetCandidateConfig: get('/candidates/{id}/config'),
  candidatesProfileGetCandidatesProfileStatus: post('/candidates/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  candidatesProfileGetProfileStatus: get('/candidates/{id}/profile/status'),
};
