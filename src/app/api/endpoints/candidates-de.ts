import { get, jsonPart, optional, optionalFile, post, put } from '../runtime/endpoint';

export const candidatesDE = {
  candidatesIdCardDEDeleteCardFiles: put('/candidates/{id}/deleteidentitycard', {
    body: { candidatesIdCardDEDeleteCardFilesRequest: optional() },
  }),
  candidatesIdCardDEUpdateIdCard: put('/candidates/{id}/idcard', {
    body: { candidatesIdCardDEUpdateIdCardRequest: optional() },
  }),
  candidatesIdCardDEUpdateIdCardWithFiles: put('/candidates/{id}/identitycard', {
    form: { front: optionalFile(), back: optionalFile(), idCard: jsonPart() },
  }),
  candidatesRegistrationDERegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequestDE: optional() },
  }),
  candidatesResidencePermitDEGet: get('/candidates/{id}/residencepermit'),
  candidatesResidencePermitDEUpdateResidencePermit: put('/candidates/{id}/residencepermit', {
    body: { candidatesResidencePermitRequest: optional() },
  }),
  candidatesWorkPermitDEGet: get('/candidates/{id}/workpermit'),
  candidatesWorkPermitDEUpdateWorkPermit: put('/candidates/{id}/workpermit', {
    body: { candidatesWorkPermitRequest: optional() },
  }),
};
