import { type QueryDate, get, optional, optionalList, post, put } from '../runtime/endpoint';

export const timesheetsPricing = {
  customerTimesheetsPricingApproveTimesheetPricing: post(
    '/customers/{customerid}/timesheets/{timesheetid}/approve/pricing',
    { body: { timesheetApproveRequest: optional() } },
  ),
  customerTimesheetsPricingDisputeTimesheetPricing: post(
    '/customers/{customerid}/timesheets/{timesheetid}/dispute/worked/pricing',
    { body: { timesheetDisputeWorkedRequestWithBonus: optional() } },
  ),
  customerTimesheetsPricingSimulatePricingForMultipleTimesheets: post(
    '/customers/{customerid}/timesheets/approve/pricing',
    { body: { timesheetsApproveRequest: optional() } },
  ),
  customerTimesheetsPricingSimulatePricingForTimesheets: get('/customers/{customerid}/timesheets/approve/pricing', {
    query: { timesheetids: optionalList<number>() },
  }),
};

export const timesheets = {
  candidateTimesheetsGetTimesheets: get('/candidates/{candidateid}/timesheets', {
    query: { open: optional<boolean>(), withDispute: optional<boolean>() },
  }),
  customerTimesheetsGetTimesheets: get('/customers/{customerid}/timesheets', {
    query: {
      open: optional<boolean>(),
      withDispute: optional<boolean>(),
      from: optional<QueryDate>(),
      to: optional<QueryDate>(),
    },
  }),
  candidateTimesheetsGetTimesheet: get('/candidates/{candidateid}/timesheets/{timesheetid}'),
  customerTimesheetsGetTimesheet: get('/customers/{customerid}/timesheets/{timesheetid}'),
  candidateTimesheetsAgreeDispute: put('/candidates/{candidateid}/timesheets/{timesheetid}/disputes/{disputeid}/agree'),
  candidateTimesheetsDisagreeDispute: put(
    '/candidates/{candidateid}/timesheets/{timesheetid}/disputes/{disputeid}/disagree',
    { body: { timesheetDisputeDisagreeRequest: optional() } },
  ),
  customerTimesheetsApproveTimesheet: put('/customers/{customerid}/timesheets/{timesheetid}/approve', {
    body: { timesheetApproveRequest: optional() },
  }),
  customerTimesheetsApproveTimesheets: put('/customers/{customerid}/timesheets/approve', {
    body: { timesheetsApproveRequest: optional() },
  }),
  customerTimesheetsEditTimesheet: put('/customers/{customerid}/timesheets/{timesheetid}', {
    body: { timesheetEditRequest: optional() },
  }),
  customerTimesheetsDisputeTimesheet: post('/customers/{customerid}/timesheets/{timesheetid}/dispute/worked', {
    body: { timesheetDisputeWorkedRequest: optional() },
  }),
  customerTimesheetsDisputeTimesheetNotWorked: post(
    '/customers/{customerid}/timesheets/{timesheetid}/dispute/notworked',
    { body: { timesheetDisputeNotWorkedRequest: optional() } },
  ),
};
