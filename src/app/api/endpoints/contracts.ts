import type {
  ApiCancelRequest,
  ApiCandidateComponent,
  ApiCandidateContractDay,
  ApiContractComponent,
  ApiContractDayChange,
  ApiContractDayConfirmation,
  ApiContractDayNotWorked,
  ApiNotWorkedInfo,
} from '../core/models/contracts';
import { type ApiDate, answers, get, optional, put, required, requiredList } from '../runtime/endpoint';

export const contracts = {
  candidateContractDaysGetContractDays: get('/candidates/{candidateid}/contracts/days', {
    query: { confirmRequested: optional<boolean>() },
    answer: answers<ApiCandidateContractDay[]>(),
  }),
  candidateContractDaysGetContractDay: get('/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}', {
    answer: answers<ApiCandidateContractDay>(),
  }),
  candidateContractDaysConfirm: put('/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}/confirm', {
    body: { contractDayConfirmRequest: optional<ApiContractDayConfirmation>() },
  }),
  candidateContractDaysConfirmAndChange: put(
    '/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}/confirmandchange',
    { body: { contractDayConfirmAndChangeRequest: optional<ApiContractDayChange>() } },
  ),
  candidateContractDaysNotWorked: put(
    '/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}/notworked',
    { body: { contractDayNotWorkedRequest: optional<ApiContractDayNotWorked>() } },
  ),
  candidateContractNotWorkedInfoGetContractNotWorkedInfoByContractDays: get(
    '/candidates/{candidateid}/contracts/notworkedinfo',
    { query: { contractdayids: requiredList<number>() } },
  ),
  customerContractNotWorkedInfoGetContractNotWorkedInfoByContractDays: get(
    '/customers/{customerid}/contracts/notworkedinfo',
    { query: { contractdayids: requiredList<number>() }, answer: answers<ApiNotWorkedInfo[]>() },
  ),
  candidateContractCancelRequestsFindContractCancelRequest: get(
    '/candidates/{candidateid}/contracts/cancel/requests/{cancelrequestid}',
    { answer: answers<ApiCancelRequest>() },
  ),
  candidateContractCancelRequestsFindPendingContractCancelRequestsForCandidate: get(
    '/candidates/{candidateid}/contracts/cancel/requests',
    { answer: answers<ApiCancelRequest[]>() },
  ),
  customerContractCancelRequestsFindPendingContractCancelRequestsForCandidate: get(
    '/customers/{customerid}/contracts/cancel/requests',
    { answer: answers<ApiCancelRequest[]>() },
  ),
  candidateContractsGetContractComponents: get('/candidates/{candidateid}/contracts/components', {
    query: { from: required<ApiDate>(), to: required<ApiDate>() },
    answer: answers<ApiCandidateComponent[]>(),
  }),
  customerContractsGetContractComponents: get('/customers/{customerid}/contracts/components', {
    query: { from: required<ApiDate>(), to: required<ApiDate>() },
    answer: answers<ApiContractComponent[]>(),
  }),
  candidateContractsGetOffers: get('/candidates/{candidateid}/contracts/components/offers', {
    answer: answers<ApiCandidateComponent[]>(),
  }),
  customerContractsGetOffers: get('/customers/{customerid}/contracts/components/offers'),
  candidateContractsGetCandidateContractStatistics: get('/candidates/{candidateid}/contracts/statistics'),
  contractStatisticsGetNumberOfWorkedContracts: get(
    '/contracts/customers/{customerid}/candidates/{candidateid}/statistics/count',
  ),
  contractsPlanningGetCandidatesContractPlanning: get('/contracts/candidates/{id}/contracts/planning', {
    query: { from: required<ApiDate>(), to: required<ApiDate>() },
  }),
};
