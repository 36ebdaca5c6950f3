import { answersFile, get, optional, post } from '../runtime/endpoint';

export const financeFR = {
  candidatesFreelanceInvoiceDownloadBulkInvoices: post('/candidates/{candidateid}/invoices/download', {
    body: { candidateInvoicesBulkDownloadRequest: optional() },
  }),
  candidatesFreelanceInvoiceDownloadInvoiceById: get('/candidates/{candidateid}/invoices/{invoiceid}/download', {
    answer: answersFile('application/pdf'),
  }),
  candidatesFreelanceInvoiceGetAllForCandidate: get('/candidates/{candidateid}/invoices'),
  candidatesFreelanceInvoiceGetInvoiceById: get('/candidates/{candidateid}/invoices/{invoiceid}'),
  customersFreelanceFinanceStateFRGetFinanceStateByCustomerId: get('/customers/{customerid}/finance/freelance/state'),
};

export const pricingFR = {
  customerFixedFreelanceApplicationPricingFRCustomerAcceptFixedFreelanceApplicationPricing: post(
    '/customers/{customerid}/vacancies/fixed/freelance/applications/{applicationid}/accept/pricing',
    { body: { fixedVacancyApplyOrAcceptRequest: optional() } },
  ),
  customerFixedFreelanceCreatorPricingFRGetPricingFixedFreelanceDirectOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance/pricing',
    { body: { createFixedFreelanceDirectOfferRequestBody: optional() } },
  ),
  customerFixedFreelanceCreatorPricingFRGetPricingFixedFreelanceProlong: post(
    '/customers/{customerid}/contracts/fixed/freelance/{contractid}/prolong/pricing',
    { body: { createFixedFreelanceDirectOfferContractDaysRequestBody: optional() } },
  ),
  customerFixedFreelanceVacancyCreatorPricingFRCreateFixedFreelanceVacancyForCandidatesPricing: post(
    '/customers/{customerid}/vacancies/fixed/freelance/pricing/candidates',
    { body: { fixedFreelanceVacancyForCandidatesCreationData: optional() } },
  ),
};
