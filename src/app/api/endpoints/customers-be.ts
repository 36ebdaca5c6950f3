import type { ApiCarwash, ApiWorkHours, ApiWorkHoursOptions } from '../be/models/customers';
import type { ApiCustomer, ApiCustomerSummary } from '../core/models/customers';
import { answers, get, jsonPart, optional, optionalFile, post, put } from '../runtime/endpoint';

export const customersBE = {
  customerCommercialSettingsBEGet: get('/customers/{id}/commercial/settings'),
  customerCommercialSettingsBEUpdate: put('/customers/{id}/commercial/settings', {
    body: { customerCommercialSettingsBEGet200Response: optional() },
  }),
  customerDoubleSundayExemptGet: get('/customers/{id}/doublesundayexempt'),
  customerDoubleSundayExemptUpdate: put('/customers/{id}/doublesundayexempt', {
    form: { doubleSundayExemptDocument: optionalFile(), request: jsonPart() },
  }),
  customerJointCommittee112IsCarwash: get('/customers/{customerid}/jointcommittee/112/iscarwash', {
    answer: answers<ApiCarwash>(),
  }),
  customerJointCommittee112UpdateIsCarwash: put('/customers/{customerid}/jointcommittee/112/iscarwash', {
    body: { customerJointCommittee112IsCarwash200Response: optional<ApiCarwash>() },
  }),
  customerJointCommittee14504GetConfigurationOptions: get(
    '/customers/{customerid}/jointcommittee/145.04/configuration',
    { answer: answers<ApiWorkHoursOptions>() },
  ),
  customerJointCommittee14504GetConfigurationsById: get(
    '/customers/{customerid}/jointcommittee/145.04/{customerjointcommitteeid}/configuration',
    { answer: answers<ApiWorkHours>() },
  ),
  customerJointCommittee14504UpdateConfigurationsById: put(
    '/customers/{customerid}/jointcommittee/145.04/{customerjointcommitteeid}/configuration',
    { body: { updateCustomerJointCommittee14504ConfigurationRequest: optional<ApiWorkHours>() } },
  ),
  customerJointCommittee14901GetConfigurationOptions: get(
    '/customers/{customerid}/jointcommittee/149.01/configuration',
    { answer: answers<ApiWorkHoursOptions>() },
  ),
  customerJointCommittee14901GetConfigurationsById: get(
    '/customers/{customerid}/jointcommittee/149.01/{customerjointcommitteeid}/configuration',
    { answer: answers<ApiWorkHours>() },
  ),
  customerJointCommittee14901UpdateConfigurationsById: put(
    '/customers/{customerid}/jointcommittee/149.01/{customerjointcommitteeid}/configuration',
    { body: { updateCustomerJointCommittee14901ConfigurationRequest: optional<ApiWorkHours>() } },
  ),
  customersBEGet: get('/customers/{id}', { answer: answers<ApiCustomer>() }),
  customersBEListByIds: post('/customers/list', {
    body: { listBasicCustomerRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiCustomerSummary[]>(),
  }),
  customersBEUpdateErpId: put('/customers/{id}/erpid', { body: { updateCustomerErpIdRequest: optional() } }),
  customersRegistrationBERegisterCustomerBE: post('/customers/register', {
    body: { customerRegistrationRequestBE: optional() },
  }),
};
