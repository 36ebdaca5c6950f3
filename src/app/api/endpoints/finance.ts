import { del, get, optional, post, put } from '../runtime/endpoint';

export const finance = {
  customerCreditGetCredit: get('/customers/{customerid}/credit'),
  customerCreditAddCredit: post('/customers/{customerid}/credit', { body: { addCreditRequest: optional() } }),
  customerCreditAddCreditThroughDiscount: post('/customers/{customerid}/credit/discounts/{discountid}'),
  customerDiscountFindByCode: get('/customers/{customerid}/finance/discounts/find/{code}'),
  discountsGetAll: get('/finance/discounts'),
  discountsCreate: post('/finance/discounts', { body: { discountCreateRequest: optional() } }),
  discountsUpdate: put('/finance/discounts/{discountid}', { body: { discountUpdateRequest: optional() } }),
  discountsDelete: del('/finance/discounts/{discountid}'),
};
