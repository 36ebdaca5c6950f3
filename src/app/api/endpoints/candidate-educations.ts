import { del, get, jsonPart, optional, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const candidateEducations = {
  candidatesEducationDocumentApproveEducationDocument: put(
    '/candidates/{candidateid}/educations/registrationdocument/{documentid}/approve',
  ),
  candidatesEducationDocumentDeleteEducationDocument: del(
    '/candidates/{candidateid}/educations/registrationdocument/{documentid}',
  ),
  candidatesEducationDocumentGetEducationDocument: get('/candidates/{candidateid}/educations/registrationdocument'),
  candidatesEducationDocumentSaveEducationDocument: put('/candidates/{candidateid}/educations/registrationdocument', {
    form: { candidateEducation: requiredFile(), request: jsonPart() },
  }),
  candidatesEducationsAddCandidateEducation: post('/candidates/{candidateid}/educations', {
    body: { candidateEducationsRequest: optional() },
  }),
  candidatesEducationsDeleteCandidateEducation: del('/candidates/{candidateid}/educations/{educationid}'),
  candidatesEducationsGetCandidatesEducations: get('/candidates/{candidateid}/educations'),
  candidatesEducationsGetMostRelevant: get('/candidates/{candidateid}/educations/relevant'),
  candidatesEducationsMarkNotStudied: put('/candidates/{candidateid}/educations/noeducation'),
  candidatesEducationsMarkStudied: put('/candidates/{candidateid}/educations/haseducation'),
  candidatesEducationsSchoolDiplomaDeleteCandidatesEducationsSchoolDiploma: del(
    '/candidates/{id}/educations/{educationid}/diploma',
  ),
  candidatesEducationsSchoolDiplomaGetCandidatesEducationsSchoolDiploma: get(
    '/candidates/{id}/educations/{educationid}/diploma',
  ),
  candidatesEducationsSchoolDiplomaSaveCandidatesEducationsSchoolDiploma: put(
    '/candidates/{id}/educations/{educationid}/diploma',
    { form: { schoolDiplomaDocument: requiredFile(), body: textPart() } },
  ),
  candidatesEducationsUpdateCandidatesEducation: put('/candidates/{candidateid}/educations/{educationid}', {
    body: { candidateEducationsRequest: optional() },
  }),
  candidatesPrivacySettingsGetById: get('/candidates/{candidateid}/privacy/settings'),
  candidatesPrivacySettingsHideEducationInformation: put('/candidates/{candidateid}/privacy/settings/education/hide'),
  candidatesPrivacySettingsShareEducationInformation: put('/candidates/{candidateid}/privacy/settings/education/share'),
};
