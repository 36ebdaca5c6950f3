import type { ApiIdCard, ApiIdCardAnswer } from '../core/models/papers';
import { answers, get, jsonPart, optional, optionalFile, put } from '../runtime/endpoint';

export const candidateIdCard = {
  candidatesIdCardGetIdCard: get('/candidates/{id}/idcard', { answer: answers<ApiIdCardAnswer>() }),
  candidatesIdCardUpdateIdCard: put('/candidates/{id}/idcard', {
    body: { candidatesIdCardUpdateIdCardRequest: optional<ApiIdCard>() },
  }),
  candidatesIdCardUpdateIdCardWithFiles: put('/candidates/{id}/identitycard', {
    form: { front: optionalFile(), back: optionalFile(), idCard: jsonPart<ApiIdCard>() },
  }),
  candidatesIdCardDeleteCardFiles: put('/candidates/{id}/deleteidentitycard', {
    body: { candidatesIdCardDeleteCardFilesRequest: optional() },
  }),
};
