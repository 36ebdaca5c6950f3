/*
 * Covers the timesheet traffic of candidates and customers: reading, approving, editing and
 * disputing hours, plus the pricing that belongs to those steps. Pricing calls live in a separate
 * table and mostly mirror the paths of the real actions with "/pricing" appended. Both tables
 * share the approval body types, so a change to one of those types reaches the pricing call and
 * the actual approval alike.
 */
import type {
  ApiCandidateTimesheet,
  ApiCustomerTimesheet,
  ApiDisputeAnswer,
  ApiHoursDispute,
  ApiHoursDisputePricing,
  ApiNotWorkedDispute,
  ApiTimesheetApproval,
  ApiTimesheetPricing,
  ApiTimesheetsApproval,
} from '../core/models/timesheets';
import { type ApiDate, answers, get, optional, optionalList, post, put } from '../runtime/endpoint';

/**
 * For customer 7 and timesheet 42, pricing an approval posts to
 * /customers/7/timesheets/42/approve/pricing, while the approval itself is a PUT to the same path
 * without the last segment. The bulk path has two forms: POST takes an approval body and answers
 * with a pricing array, GET takes an optional list of timesheet ids in the query.
 */
export const timesheetsPricing = {
  customerTimesheetsPricingApproveTimesheetPricing: post(
    '/customers/{customerid}/timesheets/{timesheetid}/approve/pricing',
    { body: { timesheetApproveRequest: optional<ApiTimesheetApproval>() }, answer: answers<ApiTimesheetPricing>() },
  ),
  customerTimesheetsPricingDisputeTimesheetPricing: post(
    '/customers/{customerid}/timesheets/{timesheetid}/dispute/worked/pricing',
    {
      body: { timesheetDisputeWorkedRequestWithBonus: optional<ApiHoursDisputePricing>() },
      answer: answers<ApiTimesheetPricing>(),
    },
  ),
  customerTimesheetsPricingSimulatePricingForMultipleTimesheets: post(
    '/customers/{customerid}/timesheets/approve/pricing',
    { body: { timesheetsApproveRequest: optional<ApiTimesheetsApproval>() }, answer: answers<ApiTimesheetPricing[]>() },
  ),
  customerTimesheetsPricingSimulatePricingForTimesheets: get('/customers/{customerid}/timesheets/approve/pricing', {
    query: { timesheetids: optionalList<number>() },
  }),
};

/**
 * Bulk approval puts the literal "approve" where editing has {timesheetid}, both with PUT, so the
 * two paths differ only in that segment. A customer opens a dispute through the worked or
 * notworked path, each with its own body type; the candidate then answers by disputeid, and only
 * disagreeing carries a body.
 */
export const timesheets = {
  candidateTimesheetsGetTimesheets: get('/candidates/{candidateid}/timesheets', {
    query: { open: optional<boolean>(), withDispute: optional<boolean>() },
    answer: answers<ApiCandidateTimesheet[]>(),
  }),
  customerTimesheetsGetTimesheets: get('/customers/{customerid}/timesheets', {
    query: {
      open: optional<boolean>(),
      withDispute: optional<boolean>(),
      from: optional<ApiDate>(),
      to: optional<ApiDate>(),
    },
    answer: answers<ApiCustomerTimesheet[]>(),
  }),
  candidateTimesheetsGetTimesheet: get('/candidates/{candidateid}/timesheets/{timesheetid}', {
    answer: answers<ApiCandidateTimesheet>(),
  }),
  customerTimesheetsGetTimesheet: get('/customers/{customerid}/timesheets/{timesheetid}', {
    answer: answers<ApiCustomerTimesheet>(),
  }),
  candidateTimesheetsAgreeDispute: put('/candidates/{candidateid}/timesheets/{timesheetid}/disputes/{disputeid}/agree'),
  candidateTimesheetsDisagreeDispute: put(
    '/candidates/{candidateid}/timesheets/{timesheetid}/disputes/{disputeid}/disagree',
    { body: { timesheetDisputeDisagreeRequest: optional<ApiDisputeAnswer>() } },
  ),
  customerTimesheetsApproveTimesheet: put('/customers/{customerid}/timesheets/{timesheetid}/approve', {
    body: { timesheetApproveRequest: optional<ApiTimesheetApproval>() },
  }),
  customerTimesheetsApproveTimesheets: put('/customers/{customerid}/timesheets/approve', {
    body: { timesheetsApproveRequest: optional<ApiTimesheetsApproval>() },
  }),
  customerTimesheetsEditTimesheet: put('/customers/{customerid}/timesheets/{timesheetid}', {
    body: { timesheetEditRequest: optional<{ bonus: number }>() },
  }),
  customerTimesheetsDisputeTimesheet: post('/customers/{customerid}/timesheets/{timesheetid}/dispute/worked', {
    body: { timesheetDisputeWorkedRequest: optional<ApiHoursDispute>() },
  }),
  customerTimesheetsDisputeTimesheetNotWorked: post(
    '/customers/{customerid}/timesheets/{timesheetid}/dispute/notworked',
    { body: { timesheetDisputeNotWorkedRequest: optional<ApiNotWorkedDispute>() } },
  ),
};
