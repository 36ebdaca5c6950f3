import { get, optional, post, put } from '../runtime/endpoint';

export const candidateSkills = {
  candidatesEquipmentGetCandidateEquipment: get('/candidates/{id}/equipments'),
  candidatesEquipmentUpdateCandidateEquipment: put('/candidates/{id}/equipments', {
    body: { requestBody: optional() },
  }),
  candidatesExperienceGetExperience: get('/candidates/{id}/experience'),
  candidatesExperienceUpdateExperience: put('/candidates/{id}/experience', {
    body: { candidatesExperienceUpdateExperienceRequest: optional() },
  }),
  candidatesFunctionsGetEliteInfo: get('/candidates/{candidateid}/functions/elite'),
  candidatesFunctionsSaveEliteInfo: post('/candidates/{candidateid}/functions/elite', {
    body: { candidatesFunctionsGetEliteInfo200Response: optional() },
  }),
  candidatesLanguagesGetLanguages: get('/candidates/{id}/languages'),
  candidatesLanguagesSetLanguages: put('/candidates/{id}/languages', { body: { candidateLanguage: optional() } }),
  candidatesMobilityGetTransport: get('/candidates/{id}/mobility/transport'),
  candidatesMobilityUpdateTransport: put('/candidates/{id}/mobility/transport', {
    body: { candidateTransport: optional() },
  }),
  candidatesProgrammingLanguageGetCandidateProgrammingLanguages: get('/candidates/{candidateid}/programminglanguages'),
  candidatesProgrammingLanguageUpdateCandidateProgrammingLanguages: put(
    '/candidates/{candidateid}/programminglanguages',
    { body: { candidateProgrammingLanguage: optional() } },
  ),
  candidatesSoftwareGetCandidateSoftware: get('/candidates/{id}/software'),
  candidatesSoftwareUpdateCandidateSoftware: put('/candidates/{id}/software', {
    body: { candidatesSoftwareGetCandidateSoftware200ResponseInner: optional() },
  }),
  candidatesVehiclesGetCandidateVehicles: get('/candidates/{candidateid}/vehicles'),
  candidatesVehiclesUpdateCandidateVehicles: put('/candidates/{candidateid}/vehicles', {
    body: { vehicle: optional() },
  }),
};
