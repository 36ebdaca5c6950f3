import { get, jsonPart, optional, optionalFile, put } from '../runtime/endpoint';

export const candidateIdCard = {
  candidatesIdCardGetIdCard: get('/candidates/{id}/idcard'),
  candidatesIdCardUpdateIdCard: put('/candidates/{id}/idcard', {
    body: { candidatesIdCardUpdateIdCardRequest: optional() },
  }),
  candidatesIdCardUpdateIdCardWithFiles: put('/candidates/{id}/identitycard', {
    form: { front: optionalFile(), back: optionalFile(), idCard: jsonPart() },
  }),
  candidatesIdCardDeleteCardFiles: put('/candidates/{id}/deleteidentitycard', {
    body: { candidatesIdCardDeleteCardFilesRequest: optional() },
  }),
};
