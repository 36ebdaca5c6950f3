import type { ApiCandidate } from '../core/models/candidates';
import type { ApiIdCard, ApiIdCardAnswer } from '../core/models/papers';
import type { ApiProfileStatus, ApiProfileStatusOf } from '../core/models/profiles';
import type { ApiCandidateRegistration, ApiRegisteredCandidate } from '../core/models/registration';
import type { ApiBankRequest, ApiFreelanceBank, ApiFreelanceBankRequest, ApiInterimBank } from '../fr/models/bank';
import type {
  ApiLegalEligibility,
  ApiPublicTransport,
  ApiPublicTransportRequest,
  ApiResidenceCard,
  ApiSiret,
  ApiSiretRequest,
  ApiSocialSecurity,
  ApiSocialSecurityRequest,
} from '../fr/models/candidates';
import {
  answers,
  del,
  get,
  jsonPart,
  optional,
  optionalFile,
  post,
  put,
  requiredFile,
  textPart,
} from '../runtime/endpoint';

export const candidatesFR = {
  candidatesBankFRGetBankInfo: get('/candidates/{id}/bank', { answer: answers<ApiInterimBank>() }),
  candidatesBankFRGetFreelanceBankInfo: get('/candidates/{id}/bank/freelance', { answer: answers<ApiFreelanceBank>() }),
  candidatesBankFRGetInterimBankInfo: get('/candidates/{id}/bank/interim', { answer: answers<ApiInterimBank>() }),
  candidatesBankFRUpdateBankInfo: put('/candidates/{id}/bank', {
    form: { front: optionalFile(), info: jsonPart<ApiBankRequest>() },
  }),
  candidatesBankFRUpdateFreelanceBankInfo: put('/candidates/{id}/bank/freelance', {
    form: { front: optionalFile(), request: jsonPart<ApiFreelanceBankRequest>() },
  }),
  candidatesBankFRUpdateInterimBankInfo: put('/candidates/{id}/bank/interim', {
    form: { front: optionalFile(), info: jsonPart<ApiBankRequest>() },
  }),
  candidatesEitiFRFindById: get('/candidates/{candidateid}/eiti'),
  candidatesEitiFRSave: put('/candidates/{candidateid}/eiti', { body: { candidateEitiRequest: optional() } }),
  candidatesFreelanceSiretFRAddSiret: post('/candidates/{candidateid}/siret', {
    body: { candidatesSiretRequest: optional<ApiSiretRequest>() },
  }),
  candidatesFreelanceSiretFRApproveSiret: post('/candidates/{candidateid}/siret/approve'),
  candidatesFreelanceSiretFRDeleteSiret: del('/candidates/{candidateid}/siret'),
  candidatesFreelanceSiretFRDisapproveSiret: post('/candidates/{candidateid}/siret/disapprove'),
  candidatesFreelanceSiretFRGetSiret: get('/candidates/{candidateid}/siret', { answer: answers<ApiSiret>() }),
  candidatesFreelanceSiretFRUpdate: put('/candidates/{candidateid}/siret', {
    body: { candidateFreelanceSiretUpdateRequest: optional() },
  }),
  candidatesFreelanceSiretFRUploadDocument: put('/candidates/{candidateid}/siret/document', {
    form: { document: requiredFile(), body: textPart() },
  }),
  candidatesGet: get('/candidates/{id}', { answer: answers<ApiCandidate>() }),
  candidatesIdCardFRDeleteCardFiles: put('/candidates/{id}/deleteidentitycard', {
    body: { candidatesIdCardFRDeleteCardFilesRequest: optional() },
  }),
  candidatesIdCardFRGetIdCard: get('/candidates/{id}/idcard', { answer: answers<ApiIdCardAnswer>() }),
  candidatesIdCardFRUpdateIdCard: put('/candidates/{id}/idcard', {
    body: { candidatesIdCardFRUpdateIdCardRequest: optional<ApiIdCard>() },
  }),
  candidatesIdCardFRUpdateIdCardWithFiles: put('/candidates/{id}/identitycard', {
    form: { front: optionalFile(), back: optionalFile(), updateIdCardRequest: jsonPart<ApiIdCard>() },
  }),
  candidatesIdCardFRUpdateResidenceCardInfo: put('/candidates/{id}/identitycard/residencecard', {
    body: { candidatesIdCardFRUpdateResidenceCardInfoRequest: optional<ApiResidenceCard>() },
  }),
  candidatesLegalFRGet: get('/candidates/{id}/legal', { answer: answers<ApiLegalEligibility>() }),
  candidatesLegalFRUpdate: put('/candidates/{id}/legal', {
    body: { candidateLegalFRIsEligibleRequest: optional<ApiLegalEligibility>() },
  }),
  candidatesList: post('/candidates/list', {
    body: { candidatesListRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiCandidate[]>(),
  }),
  candidatesProfileFRDisableFreelanceIntention: put('/candidates/{id}/workstatute/freelance/disable'),
  candidatesProfileFREnableFreelanceIntention: put('/candidates/{id}/workstatute/freelance/enable'),
  candidatesProfileFRGetCandidatesProfileStatus: post('/candidates/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiProfileStatusOf[]>(),
  }),
  candidatesProfileFRGetProfileStatus: get('/candidates/{id}/profile/status', { answer: answers<ApiProfileStatus>() }),
  candidatesPublicTransportationGetPublicTransportation: get('/candidates/{id}/publictransportation', {
    answer: answers<ApiPublicTransport>(),
  }),
  candidatesPublicTransportationUpdatePublicTransportation: put('/candidates/{id}/publictransportation', {
    form: { front: optionalFile(), request: jsonPart<ApiPublicTransportRequest>() },
  }),
  candidatesRegistrationFRRegisterCandidate: post('/candidates/register', {
    body: { candidateRegistrationRequestFR: optional<ApiCandidateRegistration>() },
    answer: answers<ApiRegisteredCandidate>(),
  }),
  candidatesSocialSecurityFRGetSocialSecurityInfo: get('/candidates/{candidateid}/socialsecurity', {
    answer: answers<ApiSocialSecurity>(),
  }),
  candidatesSocialSecurityFRSaveSocialSecurityInfo: put('/candidates/{candidateid}/socialsecurity', {
    form: { socialSecurityDocument: optionalFile(), body: jsonPart<ApiSocialSecurityRequest>() },
  }),
  candidatesUpdateErpId: put('/candidates/{id}/erpid', { body: { candidatesUpdateErpIdRequest: optional() } }),
};
