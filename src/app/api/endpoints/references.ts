import { del, get, jsonPart, optional, optionalList, post, put, requiredFile } from '../runtime/endpoint';

export const references = {
  educationCategoriesGet: get('/references/educations/categories'),
  educationCategoriesCreateCategory: post('/references/educations/categories'),
  educationCategoriesCreateSubcategory: post('/references/educations/subcategories', {
    body: { educationSubcategoriesCreateUpdateRequest: optional() },
  }),
  educationCategoriesUpdateSubcategory: put('/references/educations/subcategories/{subcategoryid}', {
    body: { educationSubcategoriesCreateUpdateRequest: optional() },
  }),
  educationDegreesGetAllDegrees: get('/references/educations/degrees'),
  educationDegreesGetDegree: get('/references/educations/degrees/{degreeid}'),
  educationEstablishmentsGetEducationEstablishments: get('/references/educations/establishments'),
  educationEstablishmentsInsertEducationEstablishment: post('/references/educations/establishments'),
  educationEstablishmentsDeleteEducationEstablishment: del('/references/educations/establishments/{id}'),
  certificatesGet: get('/references/certificates'),
  certificatesCreate: post('/references/certificates', { body: { createCertificatesRequest: optional() } }),
  certificatesUpdate: put('/references/certificates/{certificateid}', {
    body: { updateCertificatesRequest: optional() },
  }),
  functionsCreateFunction: post('/references/functions', { body: { functionsUpdateFunctionRequest: optional() } }),
  functionsGetByIds: post('/references/functions/list', { body: { requestBody: optional() } }),
  functionsUpdateFunction: put('/references/functions/{id}', { body: { functionsUpdateFunctionRequest: optional() } }),
  subfunctionsGet: get('/references/subfunctions', { query: { ids: optionalList<number>() } }),
  subfunctionsCertificatesGet: get('/references/subfunctions/{subfunctionid}/certificates'),
  subfunctionsInterimGet: get('/references/subfunctions/interim', { query: { ids: optionalList<number>() } }),
  subfunctionsInterimGetById: get('/references/subfunctions/interim/{id}'),
  jobCapabilitiesGetAllCustomerJobCapabilities: get('/references/jobcapabilities'),
  jointCommitteesGetAll: get('/references/jointcommittees'),
  jointCommitteesGetByCode: get('/references/jointcommittees/code/{jointcommitteecode}'),
  wageTabelUploadWageTableFile: put('/references/wagetables/{wagetable}/upload', {
    form: { excelFile: requiredFile(), request: jsonPart() },
  }),
  countriesGet: get('/references/countries', { query: { language: optional<string>() } }),
  languagesGet: get('/references/languages'),
  driverLicencesGet: get('/references/driverlicences'),
  traitsFindAll: get('/references/traits'),
  softwareGet: get('/references/software'),
  softwareInsert: post('/references/software', { body: { createSoftwareRequest: optional() } }),
  softwareUpdate: put('/references/software/{softwareid}', { body: { updateSoftwareRequest: optional() } }),
  programmingLanguagesGetAll: get('/references/programminglanguages'),
  programmingLanguagesInsert: post('/references/programminglanguages', {
    body: { createProgrammingLanguageRequest: optional() },
  }),
  programmingLanguagesUpdate: put('/references/programminglanguages/{programminglanguageid}', {
    body: { updateProgrammingLanguageRequest: optional() },
  }),
  messagesGetAllMessages: get('/references/messages'),
  messagesCreateMessage: post('/references/messages', { body: { createMessageRequest: optional() } }),
  messagesUpdateMessage: put('/references/messages/{messageid}', { body: { updateMessageRequest: optional() } }),
  messagesDeleteMessage: del('/references/messages/{messageid}'),
  contractCancelReasonsGet: get('/references/contractcancelreasons'),
  meetingCancelReasonsGet: get('/references/meetingcancelreasons'),
};

export const freelanceSubfunctions = {
  subfunctionsFreelanceGet: get('/references/subfunctions/freelance', { query: { ids: optionalList<number>() } }),
  subfunctionsFreelanceInsert: post('/references/subfunctions/freelance', {
    body: { subfunctionFreelanceInsertRequest: optional() },
  }),
  subfunctionsFreelanceUpdate: put('/references/subfunctions/freelance/{id}', {
    body: { subfunctionFreelanceUpdateRequest: optional() },
  }),
};
