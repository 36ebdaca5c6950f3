/*
 * Declares the freelance money endpoints for FR, in two groups. The first reads a candidate's
 * invoices and a customer's finance state. The second asks for the price of a step before it is
 * taken, using the same bodies as the matching calls in the fixed freelance endpoints. Those body
 * types are shared imports, so changing one affects both the price request and the real action.
 */
import type { ApiContractDays, ApiDirectOffer } from '../fr/models/freelance-contracts';
import type { ApiFixedVacancyRequest, ApiVacancyDays, ApiVacancyForCandidates } from '../fr/models/freelance-vacancies';
import type { ApiFinanceState, ApiInvoice, ApiInvoiceArchive, ApiInvoiceSelection } from '../fr/models/invoices';
import { answers, answersFile, get, optional, post } from '../runtime/endpoint';

/**
 * A single invoice download is declared as a PDF file, but the bulk download is a typed
 * ApiInvoiceArchive answer, so the two results need different handling. The bulk call is a POST
 * because its selection travels in the body.
 */
export const financeFR = {
  candidatesFreelanceInvoiceDownloadBulkInvoices: post('/candidates/{candidateid}/invoices/download', {
    body: { candidateInvoicesBulkDownloadRequest: optional<ApiInvoiceSelection>() },
    answer: answers<ApiInvoiceArchive>(),
  }),
  candidatesFreelanceInvoiceDownloadInvoiceById: get('/candidates/{candidateid}/invoices/{invoiceid}/download', {
    answer: answersFile('application/pdf'),
  }),
  candidatesFreelanceInvoiceGetAllForCandidate: get('/candidates/{candidateid}/invoices', {
    answer: answers<ApiInvoice[]>(),
  }),
  candidatesFreelanceInvoiceGetInvoiceById: get('/candidates/{candidateid}/invoices/{invoiceid}', {
    answer: answers<ApiInvoice>(),
  }),
  customersFreelanceFinanceStateFRGetFinanceStateByCustomerId: get('/customers/{customerid}/finance/freelance/state', {
    answer: answers<ApiFinanceState>(),
  }),
};

/**
 * Three of these paths are the action's own path with /pricing added: prolonging contract 42 of
 * customer 7 is priced at /customers/7/contracts/fixed/freelance/42/prolong/pricing. The price for
 * chosen candidates breaks the pattern, with pricing placed before candidates. Keep body names and
 * types in step with the action, so one payload can serve both calls.
 */
export const pricingFR = {
  customerFixedFreelanceApplicationPricingFRCustomerAcceptFixedFreelanceApplicationPricing: post(
    '/customers/{customerid}/vacancies/fixed/freelance/applications/{applicationid}/accept/pricing',
    { body: { fixedVacancyApplyOrAcceptRequest: optional<ApiVacancyDays>() } },
  ),
  customerFixedFreelanceCreatorPricingFRGetPricingFixedFreelanceDirectOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance/pricing',
    { body: { createFixedFreelanceDirectOfferRequestBody: optional<ApiDirectOffer>() } },
  ),
  customerFixedFreelanceCreatorPricingFRGetPricingFixedFreelanceProlong: post(
    '/customers/{customerid}/contracts/fixed/freelance/{contractid}/prolong/pricing',
    { body: { createFixedFreelanceDirectOfferContractDaysRequestBody: optional<ApiContractDays>() } },
  ),
  customerFixedFreelanceVacancyCreatorPricingFRCreateFixedFreelanceVacancyForCandidatesPricing: post(
    '/customers/{customerid}/vacancies/fixed/freelance/pricing/candidates',
    {
      body: {
        fixedFreelanceVacancyForCandidatesCreationData: optional<ApiVacancyForCandidates<ApiFixedVacancyRequest>>(),
      },
    },
  ),
};
