import type { ApiEquipmentType, ApiVehicleType } from '#core/common/wire/rest-models/vacancy-models';
import type {
  ApiCandidateLanguage,
  ApiCandidateProgrammingLanguage,
  ApiCandidateSoftware,
  ApiExperience,
} from '../core/models/skills';
import { answers, get, optional, post, put } from '../runtime/endpoint';

export const candidateSkills = {
  candidatesEquipmentGetCandidateEquipment: get('/candidates/{id}/equipments', {
    answer: answers<ApiEquipmentType[]>(),
  }),
  candidatesEquipmentUpdateCandidateEquipment: put('/candidates/{id}/equipments', {
    body: { requestBody: optional<readonly ApiEquipmentType[]>() },
  }),
  candidatesExperienceGetExperience: get('/candidates/{id}/experience', { answer: answers<ApiExperience>() }),
  candidatesExperienceUpdateExperience: put('/candidates/{id}/experience', {
    body: { candidatesExperienceUpdateExperienceRequest: optional<ApiExperience>() },
  }),
  candidatesFunctionsGetEliteInfo: get('/candidates/{candidateid}/functions/elite'),
  candidatesFunctionsSaveEliteInfo: post('/candidates/{candidateid}/functions/elite', {
    body: { candidatesFunctionsGetEliteInfo200Response: optional() },
  }),
  candidatesLanguagesGetLanguages: get('/candidates/{id}/languages', { answer: answers<ApiCandidateLanguage[]>() }),
  candidatesLanguagesSetLanguages: put('/candidates/{id}/languages', {
    body: { candidateLanguage: optional<readonly ApiCandidateLanguage[]>() },
  }),
  candidatesMobilityGetTransport: get('/candidates/{id}/mobility/transport'),
  candidatesMobilityUpdateTransport: put('/candidates/{id}/mobility/transport', {
    body: { candidateTransport: optional() },
  }),
  candidatesProgrammingLanguageGetCandidateProgrammingLanguages: get('/candidates/{candidateid}/programminglanguages', {
    answer: answers<ApiCandidateProgrammingLanguage[]>(),
  }),
  candidatesProgrammingLanguageUpdateCandidateProgrammingLanguages: put(
    '/candidates/{candidateid}/programminglanguages',
    { body: { candidateProgrammingLanguage: optional<readonly ApiCandidateProgrammingLanguage[]>() } },
  ),
  candidatesSoftwareGetCandidateSoftware: get('/candidates/{id}/software', {
    answer: answers<ApiCandidateSoftware[]>(),
  }),
  candidatesSoftwareUpdateCandidateSoftware: put('/candidates/{id}/software', {
    body: { candidatesSoftwareGetCandidateSoftware200ResponseInner: optional<readonly ApiCandidateSoftware[]>() },
  }),
  candidatesVehiclesGetCandidateVehicles: get('/candidates/{candidateid}/vehicles', {
    answer: answers<ApiVehicleType[]>(),
  }),
  candidatesVehiclesUpdateCandidateVehicles: put('/candidates/{candidateid}/vehicles', {
    body: { vehicle: optional<readonly ApiVehicleType[]>() },
  }),
};
