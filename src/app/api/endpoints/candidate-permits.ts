import { get, jsonPart, optionalFile, put } from '../runtime/endpoint';

export const candidatePermits = {
  candidatesResidencePermitGet: get('/candidates/{id}/residencepermit'),
  candidatesResidencePermitUpdateResidencePermit: put('/candidates/{id}/residencepermit', {
    form: { front: optionalFile(), back: optionalFile(), request: jsonPart() },
  }),
  candidatesWorkPermitGet: get('/candidates/{id}/workpermit'),
  candidatesWorkPermitUpdateWorkPermit: put('/candidates/{id}/workpermit', {
    form: { front: optionalFile(), back: optionalFile(), request: jsonPart() },
  }),
};
