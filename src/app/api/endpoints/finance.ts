/*
 * Declares the endpoints for a customer's credit and for the discounts that can feed it. Discounts
 * are maintained under /finance/discounts without a customer, while credit and the lookup by code
 * belong to one customerid.
 */
import type { ApiCredit, ApiDiscount } from '../core/models/finance';
import { answers, del, get, optional, post, put } from '../runtime/endpoint';

/**
 * The lookup takes the discount's code, but adding credit through a discount takes its discountid
 * in the path and no body, so a code cannot be passed there directly.
 */
export const finance = {
  customerCreditGetCredit: get('/customers/{customerid}/credit', { answer: answers<ApiCredit>() }),
  customerCreditAddCredit: post('/customers/{customerid}/credit', { body: { addCreditRequest: optional() } }),
  customerCreditAddCreditThroughDiscount: post('/customers/{customerid}/credit/discounts/{discountid}'),
  customerDiscountFindByCode: get('/customers/{customerid}/finance/discounts/find/{code}', {
    answer: answers<ApiDiscount>(),
  }),
  discountsGetAll: get('/finance/discounts', { answer: answers<ApiDiscount[]>() }),
  discountsCreate: post('/finance/discounts', { body: { discountCreateRequest: optional() } }),
  discountsUpdate: put('/finance/discounts/{discountid}', { body: { discountUpdateRequest: optional() } }),
  discountsDelete: del('/finance/discounts/{discountid}'),
};
