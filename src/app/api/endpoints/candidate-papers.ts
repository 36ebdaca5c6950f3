import type {
  ApiCandidateCertificate,
  ApiCandidateCertificateRequest,
  ApiDriverLicences,
  ApiDriverLicencesUpdate,
  ApiStoredCertificate,
} from '../core/models/papers';
import { answers, del, get, jsonPart, optional, optionalFile, post, put, requiredFile } from '../runtime/endpoint';

export const candidatePapers = {
  candidateDriverLicencesGet: get('/candidates/{id}/driverlicence', { answer: answers<ApiDriverLicences>() }),
  candidateDriverLicencesGetLicences: get('/candidates/{id}/driverlicence/licences', { answer: answers<number[]>() }),
  candidateDriverLicencesSignDateOfTerms: put('/candidates/{id}/driverlicence/signdateofterms'),
  candidateDriverLicencesUpdate: put('/candidates/{id}/driverlicence', {
    form: { front: optionalFile(), back: optionalFile(), request: jsonPart<ApiDriverLicencesUpdate>() },
  }),
  candidateDriverLicencesValidation: put('/candidates/{id}/driverlicence/validation', {
    body: { candidateDriverLicenceDocumentValidationRequest: optional() },
  }),
  candidatesBankValidateBankInfo: put('/candidates/{id}/bank/validation', {
    body: { updateCandidateBankValidationRequest: optional() },
  }),
  candidatesCertificatesApprove: put('/candidates/{candidateid}/certificates/{candidatecertificateid}/approve'),
  candidatesCertificatesCreate: post('/candidates/{candidateid}/certificates', {
    form: { certificateFile: requiredFile(), candidateCertificate: jsonPart<ApiCandidateCertificateRequest>() },
    answer: answers<ApiStoredCertificate>(),
  }),
  candidatesCertificatesDelete: del('/candidates/{candidateid}/certificates/{candidatecertificateid}'),
  candidatesCertificatesDeny: put('/candidates/{candidateid}/certificates/{candidatecertificateid}/deny', {
    body: { candidateCertificateDenyRequest: optional<{ denyReason: string }>() },
  }),
  candidatesCertificatesGetById: get('/candidates/{candidateid}/certificates/{candidatecertificateid}', {
    answer: answers<ApiCandidateCertificate>(),
  }),
  candidatesCertificatesGetCandidateCertificates: get('/candidates/{candidateid}/certificates', {
    answer: answers<ApiCandidateCertificate[]>(),
  }),
  candidatesCertificatesUpdate: put('/candidates/{candidateid}/certificates/{candidatecertificateid}', {
    form: { certificateFile: optionalFile(), candidateCertificate: jsonPart<ApiCandidateCertificateRequest>() },
    answer: answers<ApiStoredCertificate>(),
  }),
  candidatesMedicalDataAddMedicalData: post('/candidates/{id}/medicaldata', {
    body: { candidateMedicalDataAnswer: optional() },
  }),
  candidatesMedicalDataGetMedicalData: get('/candidates/{id}/medicaldata'),
  candidatesMedicalDataUpdateMedicalData: put('/candidates/{id}/medicaldata', {
    body: { candidateMedicalDataAnswer: optional() },
  }),
  candidatesResidencePermitUpdateResidencePermitRequired: put('/candidates/{id}/residencepermit/required', {
    body: { candidatesResidencePermitRequiredRequest: optional() },
  }),
  candidatesWorkPermitUpdateWorkPermitRequired: put('/candidates/{id}/workpermit/required', {
    body: { candidatesWorkPermitRequiredRequest: optional() },
  }),
};
