import type { ApiCommunicationSettings, ApiDevice, ApiEmailCode, ApiEmailRequest } from '../core/models/accounts';
import type { ApiCustomerCard } from '../core/models/customers';
import { answers, answersFile, del, get, optional, post, put } from '../runtime/endpoint';

export const customerAccount = {
  customerEmailResendCustomerEmailVerification: post('/customers/{id}/email/resend'),
  customerEmailStartCustomerEmailChange: post('/customers/{id}/email/start', {
    body: { candidatesEmailStartEmailVerificationUserRequest: optional<ApiEmailRequest>() },
  }),
  customerEmailVerifyCustomerEmailChange: post('/customers/{id}/email/verify', {
    body: { customerEmailVerifyCustomerEmailChangeRequest: optional<ApiEmailCode>() },
    answer: answers<{ isValid: boolean }>(),
  }),
  customerPasswordResetCustomerPassword: post('/customers/{id}/password/reset'),
  customerSettingsGetCommunicationSettings: get('/customers/{id}/communication', {
    answer: answers<ApiCommunicationSettings>(),
  }),
  customerSettingsUpdateCommunicationSettings: put('/customers/{id}/communication', {
    body: { updateUserCommunicationsRequest: optional<ApiCommunicationSettings>() },
  }),
  customerUsersGetLinkedCustomers: get('/users/{userid}/customers/linked'),
  customerVerifyVerifyEmail: post('/customers/verify/email', {
    body: { candidatesEmailStartEmailVerificationUserRequest: optional<ApiEmailRequest>() },
    answer: answers<{ isInUse: boolean }>(),
  }),
  customerVerifyVerifyPassword: post('/customers/verify/password', {
    body: { customerVerifyVerifyPasswordRequest: optional<{ password: string }>() },
    answer: answers<{ isValid: boolean }>(),
  }),
  customersDevicesAddDevice: put('/customers/{id}/devices', {
    body: { candidatesDevicesAddDeviceRequest: optional<ApiDevice>() },
  }),
  customersDevicesDeletionRemoveDevice: del('/customers/{id}/devices/{deviceid}'),
  customersGetCard: get('/customers/{id}/card', { answer: answers<ApiCustomerCard>() }),
  customersListCardsById: post('/customers/list/card', {
    body: { listBasicCustomerRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiCustomerCard[]>(),
  }),
  customersGetCustomerLogo: get('/customers/{customerid}/logo', { answer: answersFile('image/*') }),
  customersUnitrailGetInfo: get('/customers/{customerid}/unitrail'),
  customersUnitrailRegisterAndResetPassword: put('/customers/{customerid}/unitrail'),
};
