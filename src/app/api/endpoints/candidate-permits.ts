import type { ApiPermit, ApiPermitRequest } from '../core/models/papers';
import { answers, get, jsonPart, optionalFile, put } from '../runtime/endpoint';

export const candidatePermits = {
  candidatesResidencePermitGet: get('/candidates/{id}/residencepermit', { answer: answers<ApiPermit>() }),
  candidatesResidencePermitUpdateResidencePermit: put('/candidates/{id}/residencepermit', {
    form: { front: optionalFile(), back: optionalFile(), request: jsonPart<ApiPermitRequest>() },
  }),
  candidatesWorkPermitGet: get('/candidates/{id}/workpermit', { answer: answers<ApiPermit>() }),
  candidatesWorkPermitUpdateWorkPermit: put('/candidates/{id}/workpermit', {
    form: { front: optionalFile(), back: optionalFile(), request: jsonPart<ApiPermitRequest>() },
  }),
};
