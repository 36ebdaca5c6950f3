import { type QueryDate, get, optional, put, required, requiredList } from '../runtime/endpoint';

export const contracts = {
  candidateContractDaysGetContractDays: get('/candidates/{candidateid}/contracts/days', {
    query: { confirmRequested: optional<boolean>() },
  }),
  candidateContractDaysGetContractDay: get('/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}'),
  candidateContractDaysConfirm: put('/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}/confirm', {
    body: { contractDayConfirmRequest: optional() },
  }),
  candidateContractDaysConfirmAndChange: put(
    '/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}/confirmandchange',
    { body: { contractDayConfirmAndChangeRequest: optional() } },
  ),
  candidateContractDaysNotWorked: put(
    '/candidates/{candidateid}/contracts/{contractid}/days/{contractdayid}/notworked',
    { body: { contractDayNotWorkedRequest: optional() } },
  ),
  candidateContractNotWorkedInfoGetContractNotWorkedInfoByContractDays: get(
    '/candidates/{candidateid}/contracts/notworkedinfo',
    { query: { contractdayids: requiredList<number>() } },
  ),
  customerContractNotWorkedInfoGetContractNotWorkedInfoByContractDays: get(
    '/customers/{customerid}/contracts/notworkedinfo',
    { query: { contractdayids: requiredList<number>() } },
  ),
  candidateContractCancelRequestsFindContractCancelRequest: get(
    '/candidates/{candidateid}/contracts/cancel/requests/{cancelrequestid}',
  ),
  candidateContractCancelRequestsFindPendingContractCancelRequestsForCandidate: get(
    '/candidates/{candidateid}/contracts/cancel/requests',
  ),
  customerContractCancelRequestsFindPendingContractCancelRequestsForCandidate: get(
    '/customers/{customerid}/contracts/cancel/requests',
  ),
  candidateContractsGetContractComponents: get('/candidates/{candidateid}/contracts/components', {
    query: { from: required<QueryDate>(), to: required<QueryDate>() },
  }),
  customerContractsGetContractComponents: get('/customers/{customerid}/contracts/components', {
    query: { from: required<QueryDate>(), to: required<QueryDate>() },
  }),
  candidateContractsGetOffers: get('/candidates/{candidateid}/contracts/components/offers'),
  customerContractsGetOffers: get('/customers/{customerid}/contracts/components/offers'),
  candidateContractsGetCandidateContractStatistics: get('/candidates/{candidateid}/contracts/statistics'),
  contractStatisticsGetNumberOfWorkedContracts: get(
    '/contracts/customers/{customerid}/candidates/{candidateid}/statistics/count',
  ),
  contractsPlanningGetCandidatesContractPlanning: get('/contracts/candidates/{id}/contracts/planning', {
    query: { from: required<QueryDate>(), to: required<QueryDate>() },
  }),
};
