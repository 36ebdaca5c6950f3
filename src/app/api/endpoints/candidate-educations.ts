import type {
  ApiDiploma,
  ApiEducation,
  ApiEducationDocument,
  ApiEducationDocumentRequest,
  ApiEducationRequest,
  ApiEducations,
  ApiPrivacySettings,
} from '../core/models/educations';
import type { ApiCreated } from '../core/models/shared';
import { answers, del, get, jsonPart, optional, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const candidateEducations = {
  candidatesEducationDocumentApproveEducationDocument: put(
    '/candidates/{candidateid}/educations/registrationdocument/{documentid}/approve',
  ),
  candidatesEducationDocumentDeleteEducationDocument: del(
    '/candidates/{candidateid}/educations/registrationdocument/{documentid}',
  ),
  candidatesEducationDocumentGetEducationDocument: get('/candidates/{candidateid}/educations/registrationdocument', {
    answer: answers<ApiEducationDocument>(),
  }),
  candidatesEducationDocumentSaveEducationDocument: put('/candidates/{candidateid}/educations/registrationdocument', {
    form: { candidateEducation: requiredFile(), request: jsonPart<ApiEducationDocumentRequest>() },
  }),
  candidatesEducationsAddCandidateEducation: post('/candidates/{candidateid}/educations', {
    body: { candidateEducationsRequest: optional<ApiEducationRequest>() },
    answer: answers<ApiCreated>(),
  }),
  candidatesEducationsDeleteCandidateEducation: del('/candidates/{candidateid}/educations/{educationid}'),
  candidatesEducationsGetCandidatesEducations: get('/candidates/{candidateid}/educations', {
    answer: answers<ApiEducations>(),
  }),
  candidatesEducationsGetMostRelevant: get('/candidates/{candidateid}/educations/relevant', {
    answer: answers<ApiEducation>(),
  }),
  candidatesEducationsMarkNotStudied: put('/candidates/{candidateid}/educations/noeducation'),
  candidatesEducationsMarkStudied: put('/candidates/{candidateid}/educations/haseducation'),
  candidatesEducationsSchoolDiplomaDeleteCandidatesEducationsSchoolDiploma: del(
    '/candidates/{id}/educations/{educationid}/diploma',
  ),
  candidatesEducationsSchoolDiplomaGetCandidatesEducationsSchoolDiploma: get(
    '/candidates/{id}/educations/{educationid}/diploma',
    { answer: answers<ApiDiploma>() },
  ),
  candidatesEducationsSchoolDiplomaSaveCandidatesEducationsSchoolDiploma: put(
    '/candidates/{id}/educations/{educationid}/diploma',
    { form: { schoolDiplomaDocument: requiredFile(), body: textPart() } },
  ),
  candidatesEducationsUpdateCandidatesEducation: put('/candidates/{candidateid}/educations/{educationid}', {
    body: { candidateEducationsRequest: optional<ApiEducationRequest>() },
  }),
  candidatesPrivacySettingsGetById: get('/candidates/{candidateid}/privacy/settings', {
    answer: answers<ApiPrivacySettings>(),
  }),
  candidatesPrivacySettingsHideEducationInformation: put('/candidates/{candidateid}/privacy/settings/education/hide'),
  candidatesPrivacySettingsShareEducationInformation: put('/candidates/{candidateid}/privacy/settings/education/share'),
};
