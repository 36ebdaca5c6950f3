import { type QueryDate, get, optional, post } from '../runtime/endpoint';

export const vacancies = {
  candidateInvitesFind: post('/candidates/{candidateid}/vacancies/invites/find'),
  candidateInvitesSelf: post('/candidates/{candidateid}/vacancies/{vacancyid}/invites/self'),
  candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: get(
    '/candidates/{candidateid}/vacancies/fixed/{vacancyid}/criteria/questions',
  ),
  candidatesVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswers: get(
    '/candidates/{candidateid}/vacancies/fixed/{vacancyid}/criteria/answers',
  ),
  candidatesVacancyCandidateCriteriaSaveVacancyCandidateCriteriaAnswers: post(
    '/candidates/{candidateid}/vacancies/fixed/{vacancyid}/criteria/answers',
    { body: { vacancyCandidateCriteriaAnswerRequestInner: optional() } },
  ),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaQuestions: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/criteria/questions',
  ),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswers: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/criteria/answers',
  ),
  customersVacancyCandidateCriteriaGetVacancyCandidateCriteriaAnswersForCandidate: get(
    '/customers/{customerid}/vacancies/fixed/{vacancyid}/criteria/candidates/{candidateid}/answers',
  ),
  customerVacanciesGetVacancies: get('/customers/{customerid}/vacancies'),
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

export const invitesAndApplications = {
  candidateApplicationsGetOpenApplications: get('/candidates/{candidateid}/vacancies/applications'),
  candidateInvitesGetGroupedInvites: get('/candidates/{candidateid}/vacancies/invites/grouped', {
    query: { limit: optional<number>() },
  }),
  candidateInvitesGetInvites: get('/candidates/{candidateid}/vacancies/invites', {
    query: { from: optional<QueryDate>(), to: optional<QueryDate>(), limit: optional<number>() },
  }),
};

export const vacancyTemplates = {
  customersVacancyTemplateGetCustomerVacancyTemplates: get('/customers/{id}/vacancies/templates'),
};
