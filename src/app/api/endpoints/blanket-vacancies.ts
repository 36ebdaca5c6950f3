import type { ApiBlanketInvite } from '../fr/models/blanket-invites';
import type { ApiBlanketConfiguration, ApiBlanketVacancyUpdate } from '../core/models/blanket-work';
import type { ApiBlanketApplication } from '../core/models/vacancies';
import { type ApiDate, answers, answersFile, get, optional, post, put, required } from '../runtime/endpoint';

export const blanketVacancies = {
  blanketApplicationFindByVacancy: get('/vacancies/blanket/{id}/applications'),
  customersBlanketApplicationFindByVacancy: get('/customers/{id}/vacancies/blanket/{vacancy}/applications', {
    answer: answers<ApiBlanketApplication[]>(),
  }),
  blanketApplicationFindInterestedByVacancy: get('/vacancies/blanket/{id}/applications/interested'),
  customersBlanketApplicationFindInterestedByVacancy: get(
    '/customers/{id}/vacancies/blanket/{vacancy}/applications/interested',
  ),
  blanketApplicationGetById: get('/vacancies/blanket/applications/{id}'),
  customersBlanketApplicationGetById: get('/customers/{id}/vacancies/blanket/applications/{application}', {
    answer: answers<ApiBlanketApplication>(),
  }),
  blanketApplicationGetPricing: get('/vacancies/blanket/applications/{id}/pricing'),
  customersBlanketApplicationGetPricing: get('/customers/{id}/vacancies/blanket/applications/{application}/pricing', {
    answer: answers<{ feePerWeek: number }>(),
  }),
  blanketApplicationRejectApplication: post('/vacancies/blanket/applications/{id}/reject'),
  customersBlanketApplicationRejectApplication: post(
    '/customers/{id}/vacancies/blanket/applications/{application}/reject',
  ),
  blanketVacancyCloseVacancy: post('/vacancies/blanket/{id}/close'),
  customersBlanketVacancyCloseVacancy: post('/customers/{id}/vacancies/blanket/{vacancy}/close'),
  blanketVacancyGetCreationConfiguration: get('/vacancies/blanket/configuration/creation'),
  customersBlanketVacancyGetCreationConfiguration: get('/customers/{id}/vacancies/blanket/configuration/creation', {
    answer: answers<ApiBlanketConfiguration>(),
  }),
  blanketVacancySearchByParameters: post('/vacancies/blanket/customers/{id}/search', {
    body: { customersBlanketVacancySearchByParametersRequest: optional() },
  }),
  customersBlanketVacancySearchByParameters: post('/customers/{id}/vacancies/blanket/search', {
    body: { customersBlanketVacancySearchByParametersRequest: optional() },
  }),
  blanketVacancyUpdateVacancy: put('/vacancies/blanket/{id}', {
    body: { customersBlanketVacancyUpdateVacancyRequest: optional<ApiBlanketVacancyUpdate>() },
  }),
  customersBlanketVacancyUpdateVacancy: put('/customers/{id}/vacancies/blanket/{vacancy}', {
    body: { customersBlanketVacancyUpdateVacancyRequest: optional<ApiBlanketVacancyUpdate>() },
  }),
  blanketVacancyInviteFindCandidatesForBlanketVacancy: post(
    '/customers/{customerid}/vacancies/blanket/{vacancyid}/searchcandidates',
  ),
  customersBlanketVacancyReportFindById: get('/customers/{id}/vacancies/blanket/{vacancy}/report', {
    answer: answersFile('text/csv'),
  }),
  blanketInviteFindById: get('/vacancies/blanket/invites/{id}'),
  candidatesBlanketInviteFindById: get('/candidates/{id}/invites/blanket/{invite}', {
    answer: answers<ApiBlanketInvite>(),
  }),
  blanketInviteFindByIds: post('/vacancies/blanket/invites/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  candidatesBlanketInviteFindByIds: post('/candidates/{id}/invites/blanket/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  blanketInviteCandidateFindInvitesByCandidateId: get('/vacancies/blanket/invites/candidates/{id}', {
    query: { from: required<ApiDate>(), to: required<ApiDate>() },
  }),
  candidatesBlanketInviteFindInvitesByCandidateId: get('/candidates/{id}/invites/blanket', {
    query: { from: optional<ApiDate>(), to: optional<ApiDate>() },
  }),
  blanketInviteCandidateGetAllInvitesByCandidateId: get('/vacancies/blanket/invites/candidates/{id}/list', {
    query: { from: required<ApiDate>(), to: required<ApiDate>() },
  }),
  candidatesBlanketInviteGetAllInvitesByCandidateId: get('/candidates/{id}/invites/blanket/list', {
    query: { from: required<ApiDate>(), to: required<ApiDate>() },
  }),
  blanketInviteAcceptVacancy: post('/vacancies/blanket/invites/{id}/accept'),
  blanketInviteRejectVacancy: post('/vacancies/blanket/invites/{id}/reject'),
  blanketApplicationsCandidateFindByCandidate: get('/candidates/{candidateid}/vacancies/blanket/applications'),
  candidatesBlanketApplicationGetById: get('/candidates/{id}/vacancies/blanket/applications/{application}', {
    answer: answers<ApiBlanketInvite>(),
  }),
  candidateBlanketStableInterimVacancyRequirementsGetMissingRequirementsForAccept: get(
    '/candidates/{candidateid}/vacancies/blanket/stable/interim/invites/{inviteid}/requirements/missing/accept',
  ),
  candidateBlanketStableInterimVacancyRequirementsGetMissingRequirementsForInterest: get(
    '/candidates/{candidateid}/vacancies/blanket/stable/interim/invites/{inviteid}/requirements/missing/interest',
  ),
  candidateBlanketUnstableInterimVacancyRequirementsGetMissingRequirementsForAccept: get(
    '/candidates/{candidateid}/vacancies/blanket/unstable/interim/invites/{inviteid}/requirements/missing/accept',
  ),
  candidateBlanketUnstableInterimVacancyRequirementsGetMissingRequirementsForInterest: get(
    '/candidates/{candidateid}/vacancies/blanket/unstable/interim/invites/{inviteid}/requirements/missing/interest',
  ),
};
