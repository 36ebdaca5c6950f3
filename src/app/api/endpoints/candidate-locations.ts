import type { ApiLocation, ApiLocationRequest } from '../core/models/locations';
import { answers, del, get, optional, post, put } from '../runtime/endpoint';

export const candidateLocations = {
  candidatesLocationsCreateCandidateResidenceLocation: post('/candidates/{candidateid}/locations/residence', {
    body: { candidatesLocationsCreateCandidateResidenceLocationRequest: optional<ApiLocationRequest>() },
  }),
  candidatesLocationsGetCandidateOfficialLocation: get('/candidates/{candidateid}/locations/official', {
    answer: answers<ApiLocation>(),
  }),
  candidatesLocationsGetCandidateResidenceLocations: get('/candidates/{candidateid}/locations/residence', {
    answer: answers<ApiLocation[]>(),
  }),
  candidatesLocationsRemoveCandidateResidenceLocation: del(
    '/candidates/{candidateid}/locations/residence/{residenceid}',
  ),
  candidatesLocationsSaveCandidateOfficialLocation: put('/candidates/{candidateid}/locations/official', {
    body: { candidatesLocationsSaveCandidateOfficialLocationRequest: optional<ApiLocationRequest>() },
  }),
  candidatesLocationsUpdateCandidateResidenceLocation: put('/candidates/{candidateid}/locations/residence', {
    body: { candidatesLocationsSaveCandidateOfficialLocationRequest: optional<ApiLocationRequest>() },
  }),
};
