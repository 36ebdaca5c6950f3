import type { ApiBasicSubfunction, ApiJobSheet, ApiStatuteSettings } from '../core/models/customers';
import { answers, get, optional, post, put } from '../runtime/endpoint';

export const customerSubfunctions = {
  customersReviewGetReviewsByCustomerId: get('/customers/{id}/reviews', { query: { amount: optional<number>() } }),
  customersSettingsGetCustomerStatuteSettings: get('/customers/{customerid}/settings/statute', {
    answer: answers<ApiStatuteSettings>(),
  }),
  customersSettingsUpdateCustomerStatuteSettings: put('/customers/{customerid}/settings/statute', {
    body: { customersSettingsUpdateCustomerStatuteSettingsRequest: optional<ApiStatuteSettings>() },
  }),
  customersSubfunctionsGetBasicByCustomerAndId: get('/customers/{id}/subfunctions/{sf}/basic', {
    answer: answers<ApiBasicSubfunction>(),
  }),
  customersSubfunctionsGetBasicByIds: post('/customers/subfunctions/list/basic', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<ApiBasicSubfunction[]>(),
  }),
  customersSubfunctionsGetBasicByCustomerAndIds: post('/customers/{id}/subfunctions/list/basic', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<ApiBasicSubfunction[]>(),
  }),
  customersSubfunctionsGetByIds: post('/customers/{id}/subfunctions/list', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<ApiJobSheet[]>(),
  }),
};
