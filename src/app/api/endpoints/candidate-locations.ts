import { del, get, optional, post, put } from '../runtime/endpoint';

export const candidateLocations = {
  candidatesLocationsCreateCandidateResidenceLocation: post('/candidates/{candidateid}/locations/residence', {
    body: { candidatesLocationsCreateCandidateResidenceLocationRequest: optional() },
  }),
  candidatesLocationsGetCandidateOfficialLocation: get('/candidates/{candidateid}/locations/official'),
  candidatesLocationsGetCandidateResidenceLocations: get('/candidates/{candidateid}/locations/residence'),
  candidatesLocationsRemoveCandidateResidenceLocation: del(
    '/candidates/{candidateid}/locations/residence/{residenceid}',
  ),
  candidatesLocationsSaveCandidateOfficialLocation: put('/candidates/{candidateid}/locations/official', {
    body: { candidatesLocationsSaveCandidateOfficialLocationRequest: optional() },
  }),
  candidatesLocationsUpdateCandidateResidenceLocation: put('/candidates/{candidateid}/locations/residence', {
    body: { candidatesLocationsSaveCandidateOfficialLocationRequest: optional() },
  }),
};
