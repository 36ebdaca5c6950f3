import type { ApiCandidateRegistration, ApiRegisteredCandidate } from '../core/models/registration';
import type {
  ApiBsnDeclaration,
  ApiBsnSettings,
  ApiTaxBreak,
  ApiTaxBreakRequest,
  ApiWorkHistory,
  ApiWorkHistoryRequest,
  ApiWorkHistoryUpdate,
} from '../nl/models/candidates';
import {
  type ApiDate,
  answers,
  del,
  get,
  optional,
  optionalFile,
  post,
  put,
  requiredFile,
  textPart,
} from '../runtime/endpoint';

export const candidatesNL = {
  candidatesBsnDeclarationNLDeleteBsnDeclaration: del('/candidates/{candidateid}/bsn'),
  candidatesBsnDeclarationNLGetBsnDeclarationSettings: get('/candidates/{candidateid}/bsn/settings', {
    answer: answers<ApiBsnSettings>(),
  }),
  candidatesBsnDeclarationNLGetById: get('/candidates/{candidateid}/bsn', { answer: answers<ApiBsnDeclaration>() }),
  candidatesBsnDeclarationNLUpdateBsnDeclaration: put('/candidates/{candidateid}/bsn', {
    form: { bsnFront: requiredFile(), bsnBack: optionalFile(), body: textPart() },
  }),
  candidatesBsnDeclarationNLUpdateBsnValidated: put('/candidates/{candidateid}/bsn/validation', {
    body: { candidatesBsnDeclarationValidationRequest: optional() },
  }),
  candidatesRegistrationNLRegisterCandidate: post('/candidates/register', {
    body: { candidatesRegistrationNLRegisterCandidateRequest: optional<ApiCandidateRegistration>() },
    answer: answers<ApiRegisteredCandidate>(),
  }),
  candidatesRetirementRightsNLGetRetirementRights: get('/candidates/{id}/retirementrights'),
  candidatesRetirementRightsNLRemoveRetirementRights: del('/candidates/{id}/retirementrights'),
  candidatesRetirementRightsNLSaveRetirementRights: put('/candidates/{id}/retirementrights', {
    body: { candidatesRetirementRightsNLSaveRetirementRightsRequest: optional() },
  }),
  candidatesTaxNLGet: get('/candidates/{id}/taxes', {
    query: { from: optional<ApiDate>(), to: optional<ApiDate>() },
    answer: answers<ApiTaxBreak[]>(),
  }),
  candidatesTaxNLGetCurrentById: get('/candidates/{id}/taxes/current'),
  candidatesTaxNLSave: post('/candidates/{id}/taxes', {
    body: { candidatesTaxNLRequest: optional<ApiTaxBreakRequest>() },
  }),
  candidatesWorkHistoriesNLDeleteCandidateWorkHistory: del('/candidates/{candidateid}/workhistories/{workhistoryid}'),
  candidatesWorkHistoriesNLGetCandidateWorkHistories: get('/candidates/{candidateid}/workhistories', {
    answer: answers<ApiWorkHistory[]>(),
  }),
  candidatesWorkHistoriesNLGetCandidateWorkHistorySubfunction: get(
    '/candidates/{candidateid}/workhistories/subfunction/{subfunctionid}',
    { answer: answers<ApiWorkHistory>() },
  ),
  candidatesWorkHistoriesNLInsertCandidateWorkHistory: post('/candidates/{candidateid}/workhistories', {
    body: { candidateWorkHistoryPostRequest: optional<ApiWorkHistoryRequest>() },
  }),
  candidatesWorkHistoriesNLUpdateCandidateWorkHistory: put('/candidates/{candidateid}/workhistories/{workhistoryid}', {
    body: { candidateWorkHistoryPutRequest: optional<ApiWorkHistoryUpdate>() },
  }),
};
