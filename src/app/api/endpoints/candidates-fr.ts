import { del, get, jsonPart, optional, optionalFile, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const candidatesFR = {
  candidatesBankFRGetBankInfo: get('/candidates/{id}/bank'),
  candidatesBankFRGetFreelanceBankInfo: get('/candidates/{id}/bank/freelance'),
  candidatesBankFRGetInterimBankInfo: get('/candidates/{id}/bank/interim'),
  candidatesBankFRUpdateBankInfo: put('/candidates/{id}/bank', { form: { front: optionalFile(), info: jsonPart() } }),
  candidatesBankFRUpdateFreelanceBankInfo: put('/candidates/{id}/bank/freelance', {
    form: { front: optionalFile(), request: jsonPart() },
  }),
  candidatesBankFRUpdateInterimBankInfo: put('/candidates/{id}/bank/interim', {
    form: { front: optionalFile(), info: jsonPart() },
  }),
  candidatesEitiFRFindById: get('/candidates/{candidateid}/eiti'),
  candidatesEitiFRSave: put('/candidates/{candidateid}/eiti', { body: { candidateEitiRequest: optional() } }),
  candidatesFreelanceSiretFRAddSiret: post('/candidates/{candidateid}/siret', {
    body: { candidatesSiretRequest: optional() },
  }),
  candidatesFreelanceSiretFRApproveSiret: post('/candidates/{candidateid}/siret/approve'),
  candidatesFreelanceSiretFRDeleteSiret: del('/candidates/{candidateid}/siret'),
  candidatesFreelanceSiretFRDisapproveSiret: post('/candidates/{candidateid}/siret/disapprove'),
  candidatesFreelanceSiretFRGetSiret: get('/candidates/{candidateid}/siret'),
  candidatesFreelanceSiretFRUpdate: put('/candidates/{candidateid}/siret', {
    body: { candidateFreelanceSiretUpdateRequest: optional() },
  }),
  candidatesFreelanceSiretFRUploadDocument: put('/candidates/{candidateid}/siret/document', {
    form: { document: requiredFile(), body: textPart() },
  }),
  candidatesGet: get('/candidates/{id}'),
  candidatesIdCardFRDeleteCardFiles: put('/candidates/{id}/deleteidentitycard', {
    body: { candidatesIdCardFRDeleteCardFilesRequest: optional() },
  }),
  candidatesIdCardFRGetIdCard: get('/candidates/{id}/idcard'),
  candidatesIdCardFRUpdateIdCard: put('/candidates/{id}/idcard', {
    body: { candidatesIdCardFRUpdateIdCardRequest: optional() },
  }),
  candidatesIdCardFRUpdateIdCardWithFiles: put('/candidates/{id}/identitycard', {
    form: { front: optionalFile(), back: optionalFile(), updateIdCardRequest: jsonPart() },
  }),
  candidatesIdCardFRUpdateResidenceCardInfo: put('/candidates/{id}/identitycard/residencecard', {
    body: { candidatesIdCardFRUpdateResidenceCardInfoRequest: optional() },
  }),
  candidatesLegalFRGet: get('/candidates/{id}/legal'),
  candidatesLegalFRUpdate: put('/candidates/{id}/legal', { body: { candidateLegalFRIsEligibleRequest: optional() } }),
  candidatesList: post('/candidates/list', { body: { candidatesListRequest: optional() } }),
  candidatesProfileFRDisableFreelanceIntention: put('/candidates/{id}/workstatute/freelance/disable'),
  candidatesProfileFREnableFreelanceIntention: put('/candidates/{id}/workstatute/freelance/enable'),
  candidatesProfileFRGetCandidatesProfileStatus: post('/candidates/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  candidatesProfileFRGetProfileStatus: get('/candidates/{id}/profile/status'),
  candidatesPublicTransportationGetPublicTransportation: get('/candidates/{id}/publictransportation'),
  candidatesPublicTransportationUpdatePublicTransportation: put('/candidates/{id}/publictransportation', {
    form: { front: optionalFile(), request: jsonPart() },
  }),
  candidatesRegistrationFRRegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequestFR: optional() },
  }),
  candidatesSocialSecurityFRGetSocialSecurityInfo: get('/candidates/{candidateid}/socialsecurity'),
  candidatesSocialSecurityFRSaveSocialSecurityInfo: put('/candidates/{candidateid}/socialsecurity', {
    form: { socialSecurityDocument: optionalFile(), body: jsonPart() },
  }),
  candidatesUpdateErpId: put('/candidates/{id}/erpid', { body: { candidatesUpdateErpIdRequest: optional() } }),
};
