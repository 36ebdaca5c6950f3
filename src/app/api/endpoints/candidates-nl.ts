import {
  type QueryDate,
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
  candidatesBsnDeclarationNLGetBsnDeclarationSettings: get('/candidates/{candidateid}/bsn/settings'),
  candidatesBsnDeclarationNLGetById: get('/candidates/{candidateid}/bsn'),
  candidatesBsnDeclarationNLUpdateBsnDeclaration: put('/candidates/{candidateid}/bsn', {
    form: { bsnFront: requiredFile(), bsnBack: optionalFile(), body: textPart() },
  }),
  candidatesBsnDeclarationNLUpdateBsnValidated: put('/candidates/{candidateid}/bsn/validation', {
    body: { candidatesBsnDeclarationValidationRequest: optional() },
  }),
  candidatesRegistrationNLRegisterCandidate: post('/candidates/register', {
    body: { candidatesRegistrationNLRegisterCandidateRequest: optional() },
  }),
  candidatesRetirementRightsNLGetRetirementRights: get('/candidates/{id}/retirementrights'),
  candidatesRetirementRightsNLRemoveRetirementRights: del('/candidates/{id}/retirementrights'),
  candidatesRetirementRightsNLSaveRetirementRights: put('/candidates/{id}/retirementrights', {
    body: { candidatesRetirementRightsNLSaveRetirementRightsRequest: optional() },
  }),
  candidatesTaxNLGet: get('/candidates/{id}/taxes', {
    query: { from: optional<QueryDate>(), to: optional<QueryDate>() },
  }),
  candidatesTaxNLGetCurrentById: get('/candidates/{id}/taxes/current'),
  candidatesTaxNLSave: post('/candidates/{id}/taxes', { body: { candidatesTaxNLRequest: optional() } }),
  candidatesWorkHistoriesNLDeleteCandidateWorkHistory: del('/candidates/{candidateid}/workhistories/{workhistoryid}'),
  candidatesWorkHistoriesNLGetCandidateWorkHistories: get('/candidates/{candidateid}/workhistories'),
  candidatesWorkHistoriesNLGetCandidateWorkHistorySubfunction: get(
    '/candidates/{candidateid}/workhistories/subfunction/{subfunctionid}',
  ),
  candidatesWorkHistoriesNLInsertCandidateWorkHistory: post('/candidates/{candidateid}/workhistories', {
    body: { candidateWorkHistoryPostRequest: optional() },
  }),
  candidatesWorkHistoriesNLUpdateCandidateWorkHistory: put('/candidates/{candidateid}/workhistories/{workhistoryid}', {
    body: { candidateWorkHistoryPutRequest: optional() },
  }),
};
