/*
 * Declares the vacancy endpoints that carry no country suffix: invites, criteria questions and
 * answers, customer vacancy lists, recommendations and templates. Candidate and customer calls
 * mirror each other under different path roots, so the same vacancyid can be reached from either
 * side. Invite and template reads have their own tables, which lets an API class combine just the
 * groups it needs.
 */
import type {
  ApiCriteriaAnswer,
  ApiCriteriaQuestion,
  ApiOfferedRecommendation,
  ApiOpenVacancy,
} from '../core/models/vacancies';
import type { ApiVacancyTemplate } from '../core/models/vacancy-templates';
import { type ApiDate, answers, get, optional, post } from '../runtime/endpoint';

/**
 * Criteria answers are saved as one array in a single body, and the read on the same path returns
 * an array of the same element type. A customer can read answers for the whole vacancy or, with a
 * candidateid, for one candidate. Recommendations are requested and listed per vacancy; approve,
 * decline and setmanual then need a recommendationid as well, and of these only decline takes no
 * body.
 */
export const vacancies = {
  candidateInvitesFind: post('/candidates/{candidateid}/vacancies/invites/find'),
  candidateInvitesSelf: post('/candidates/{candidateid}/vacancies/{vacancyid}/invites/self'),
  candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: get(
    '/candidates/{candidateid}/vacancies/fixed/{vacancyid}/criteria/questions',
    { answer: answers<ApiCriteriaQuestion[]>() },
  ),
  candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswers: get(
    '/candidates/{candidateid}/vacancies/fixed/{vacancyid}/criteria/answers',
    { answer: answers<ApiCriteriaAnswer[]>() },
  ),
  candidatesVacancyCandidateCriteriaSaveVacancyCandidateCriteriaAnswers: post(
    '/candidates/{candidateid}/vacancies/fixed/{vacancyid}/criteria/answers',
    { body: { vacancyCandidateCriteriaAnswerRequestInner: optional<readonly ApiCriteriaAnswer[]>() } },
  ),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/criteria/questions',
    { answer: answers<ApiCriteriaQuestion[]>() },
  ),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswers: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/criteria/answers',
  ),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswersForCandidate: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/criteria/candidates/{candidateid}/answers',
    { answer: answers<ApiCriteriaAnswer[]>() },
  ),
  customerVacanciesGetVacancies: get('/customers/{customerid}/vacancies', { answer: answers<ApiOpenVacancy[]>() }),
  customerVacanciesGetAllVacancies: get('/customers/{customerid}/vacancies/all'),
  customerVacanciesDeprecatedGetOpenForCustomer: get('/customers/{id}/vacancies/open'),
  customerVacancyRecommendationsRequestRecommendation: post(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations',
  ),
  customerVacancyRecommendationsFindByVacancyId: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations',
  ),
  customerVacancyRecommendationsFindLatestByVacancyId: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations/latest',
  ),
  customerVacancyRecommendationsFindOfferedRecommendationByVacancyIdAndCandidateId: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations/candidates/{candidateid}',
    { answer: answers<ApiOfferedRecommendation>() },
  ),
  customerVacancyRecommendationsGetOfferInformation: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations/{recommendationid}/offerinformation',
  ),
  customerVacancyRecommendationsApprove: post(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations/{recommendationid}/approve',
    { body: { customerVacancyRecommendationsApproveRequest: optional() } },
  ),
  customerVacancyRecommendationsDecline: post(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations/{recommendationid}/decline',
  ),
  customerVacancyRecommendationsSetManual: post(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/recommendations/{recommendationid}/setmanual',
    { body: { customerVacancyRecommendationsSetManualRequest: optional() } },
  ),
};

/**
 * The paths and query filters match those in vacanciesBE, but these entries declare no answer
 * type, so callers get less type information here.
 */
export const invitesAndApplications = {
  candidateApplicationsGetOpenApplications: get('/candidates/{candidateid}/vacancies/applications'),
  candidateInvitesGetGroupedInvites: get('/candidates/{candidateid}/vacancies/invites/grouped', {
    query: { limit: optional<number>() },
  }),
  candidateInvitesGetInvites: get('/candidates/{candidateid}/vacancies/invites', {
    query: { from: optional<ApiDate>(), to: optional<ApiDate>(), limit: optional<number>() },
  }),
};

/**
 * Same path and answer type as the FR-suffixed template entry in vacanciesFR; only the name
 * differs.
 */
export const vacancyTemplates = {
  customersVacancyTemplateGetCustomerVacancyTemplates: get('/customers/{id}/vacancies/templates', {
    answer: answers<ApiVacancyTemplate[]>(),
  }),
};
