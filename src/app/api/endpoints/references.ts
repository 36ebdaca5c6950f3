/*
 * Describes the endpoints for shared lookup data such as education, certificates, functions,
 * languages and software, together with their maintenance calls. Each entry ties a verb and path
 * template to its query, body or form and, where one is declared, the type of the answer.
 * Freelance subfunctions form their own table, so an API class can combine the general entries
 * with a country's variant. The types are imported with "import type" and leave nothing behind at
 * run time.
 */
import type {
  ApiCertificate,
  ApiCountry,
  ApiDriverLicence,
  ApiEducationCategory,
  ApiEducationDegree,
  ApiEducationEstablishment,
  ApiFreelanceSubfunction,
  ApiFunction,
  ApiInterimSubfunction,
  ApiLanguage,
  ApiProgrammingLanguage,
  ApiSoftware,
  ApiTrait,
} from '../core/models/references';
import { answers, del, get, jsonPart, optional, optionalList, post, put, requiredFile } from '../runtime/endpoint';

/**
 * Entry names and body keys are the contract with callers, so renaming one changes the calling
 * code even when the path stays the same. Some body keys are shared: creating and updating a
 * function both use functionsUpdateFunctionRequest, and both subcategory writes use
 * educationSubcategoriesCreateUpdateRequest. functionsGetByIds is a read despite being a POST,
 * because its ids travel as a number array in the body; subfunctionsGet takes its ids in the query
 * instead. The wage table upload is a multipart form whose Excel file is required next to a JSON
 * part.
 */
export const references = {
  educationCategoriesGet: get('/references/educations/categories', { answer: answers<ApiEducationCategory[]>() }),
  educationCategoriesCreateCategory: post('/references/educations/categories'),
  educationCategoriesCreateSubcategory: post('/references/educations/subcategories', {
    body: { educationSubcategoriesCreateUpdateRequest: optional() },
  }),
  educationCategoriesUpdateSubcategory: put('/references/educations/subcategories/{subcategoryid}', {
    body: { educationSubcategoriesCreateUpdateRequest: optional() },
  }),
  educationDegreesGetAllDegrees: get('/references/educations/degrees', { answer: answers<ApiEducationDegree[]>() }),
  educationDegreesGetDegree: get('/references/educations/degrees/{degreeid}', {
    answer: answers<ApiEducationDegree>(),
  }),
  educationEstablishmentsGetEducationEstablishments: get('/references/educations/establishments', {
    answer: answers<ApiEducationEstablishment[]>(),
  }),
  educationEstablishmentsInsertEducationEstablishment: post('/references/educations/establishments'),
  educationEstablishmentsDeleteEducationEstablishment: del('/references/educations/establishments/{id}'),
  certificatesGet: get('/references/certificates', { answer: answers<ApiCertificate[]>() }),
  certificatesCreate: post('/references/certificates', { body: { createCertificatesRequest: optional() } }),
  certificatesUpdate: put('/references/certificates/{certificateid}', {
    body: { updateCertificatesRequest: optional() },
  }),
  functionsCreateFunction: post('/references/functions', { body: { functionsUpdateFunctionRequest: optional() } }),
  functionsGetByIds: post('/references/functions/list', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<ApiFunction[]>(),
  }),
  functionsUpdateFunction: put('/references/functions/{id}', { body: { functionsUpdateFunctionRequest: optional() } }),
  subfunctionsGet: get('/references/subfunctions', { query: { ids: optionalList<number>() } }),
  subfunctionsCertificatesGet: get('/references/subfunctions/{subfunctionid}/certificates', {
    answer: answers<{ id: number }[]>(),
  }),
  subfunctionsInterimGet: get('/references/subfunctions/interim', {
    query: { ids: optionalList<number>() },
    answer: answers<ApiInterimSubfunction[]>(),
  }),
  subfunctionsInterimGetById: get('/references/subfunctions/interim/{id}', {
    answer: answers<ApiInterimSubfunction>(),
  }),
  jobCapabilitiesGetAllCustomerJobCapabilities: get('/references/jobcapabilities'),
  jointCommitteesGetAll: get('/references/jointcommittees'),
  jointCommitteesGetByCode: get('/references/jointcommittees/code/{jointcommitteecode}'),
  wageTabelUploadWageTableFile: put('/references/wagetables/{wagetable}/upload', {
    form: { excelFile: requiredFile(), request: jsonPart() },
  }),
  countriesGet: get('/references/countries', {
    query: { language: optional<string>() },
    answer: answers<ApiCountry[]>(),
  }),
  languagesGet: get('/references/languages', { answer: answers<ApiLanguage[]>() }),
  driverLicencesGet: get('/references/driverlicences', { answer: answers<ApiDriverLicence[]>() }),
  traitsFindAll: get('/references/traits', { answer: answers<ApiTrait[]>() }),
  softwareGet: get('/references/software', { answer: answers<ApiSoftware[]>() }),
  softwareInsert: post('/references/software', { body: { createSoftwareRequest: optional() } }),
  softwareUpdate: put('/references/software/{softwareid}', { body: { updateSoftwareRequest: optional() } }),
  programmingLanguagesGetAll: get('/references/programminglanguages', { answer: answers<ApiProgrammingLanguage[]>() }),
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

/**
 * These paths are the same as in referencesFR, but the names and body keys have no FR suffix.
 * Spreading both tables into one object would therefore keep both sets of entries instead of
 * overriding one with the other. The list call accepts optional numeric ids and answers with an
 * array, while an update names its single target through {id} in the path.
 */
export const freelanceSubfunctions = {
  subfunctionsFreelanceGet: get('/references/subfunctions/freelance', {
    query: { ids: optionalList<number>() },
    answer: answers<ApiFreelanceSubfunction[]>(),
  }),
  subfunctionsFreelanceInsert: post('/references/subfunctions/freelance', {
    body: { subfunctionFreelanceInsertRequest: optional() },
  }),
  subfunctionsFreelanceUpdate: put('/references/subfunctions/freelance/{id}', {
    body: { subfunctionFreelanceUpdateRequest: optional() },
  }),
};
