import type { ApiIdCard, ApiPermit, ApiPermitRequest } from '../core/models/papers';
import type { ApiCandidateRegistration, ApiRegisteredCandidate } from '../core/models/registration';
import { answers, get, jsonPart, optional, optionalFile, post, put } from '../runtime/endpoint';

export const candidatesDE = {
  candidatesIdCardDEDeleteCardFiles: put('/candidates/{id}/deleteidentitycard', {
    body: { candidatesIdCardDEDeleteCardFilesRequest: optional() },
  }),
  candidatesIdCardDEUpdateIdCard: put('/candidates/{id}/idcard', {
    body: { candidatesIdCardDEUpdateIdCardRequest: optional<ApiIdCard>() },
  }),
  candidatesIdCardDEUpdateIdCardWithFiles: put('/candidates/{id}/identitycard', {
    form: { front: optionalFile(), back: optionalFile(), idCard: jsonPart<ApiIdCard>() },
  }),
  candidatesRegistrationDERegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequestDE: optional<ApiCandidateRegistration>() },
    answer: answers<ApiRegisteredCandidate>(),
  }),
  candidatesResidencePermitDEGet: get('/candidates/{id}/residencepermit', { answer: answers<ApiPermit>() }),
  candidatesResidencePermitDEUpdateResidencePermit: put('/candidates/{id}/residencepermit', {
    body: { candidatesResidencePermitRequest: optional<ApiPermitRequest>() },
  }),
  candidatesWorkPermitDEGet: get('/candidates/{id}/workpermit', { answer: answers<ApiPermit>() }),
  candidatesWorkPermitDEUpdateWorkPermit: put('/candidates/{id}/workpermit', {
    body: { candidatesWorkPermitRequest: optional<ApiPermitRequest>() },
  }),
};
