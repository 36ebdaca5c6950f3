import { answersFile, del, get, optional, post, put } from '../runtime/endpoint';

export const customerAccount = {
  customerEmailResendCustomerEmailVerification: post('/customers/{id}/email/resend'),
  customerEmailStartCustomerEmailChange: post('/customers/{id}/email/start', {
    body: { candidatesEmailStartEmailVerificationUserRequest: optional() },
  }),
  customerEmailVerifyCustomerEmailChange: post('/customers/{id}/email/verify', {
    body: { customerEmailVerifyCustomerEmailChangeRequest: optional() },
  }),
  customerPasswordResetCustomerPassword: post('/customers/{id}/password/reset'),
  customerSettingsGetCommunicationSettings: get('/customers/{id}/communication'),
  customerSettingsUpdateCommunicationSettings: put('/customers/{id}/communication', {
    body: { updateUserCommunicationsRequest: optional() },
  }),
  customerUsersGetLinkedCustomers: get('/users/{userid}/customers/linked'),
  customerVerifyVerifyEmail: post('/customers/verify/email', {
    body: { candidatesEmailStartEmailVerificationUserRequest: optional() },
  }),
  customerVerifyVerifyPassword: post('/customers/verify/password', {
    body: { customerVerifyVerifyPasswordRequest: optional() },
  }),
  customersDevicesAddDevice: put('/customers/{id}/devices', {
    body: { candidatesDevicesAddDeviceRequest: optional() },
  }),
  customersDevicesDeletionRemoveDevice: del('/customers/{id}/devices/{deviceid}'),
  customersGetCard: get('/customers/{id}/card'),
  customersListCardsById: post('/customers/list/card', { body: { listBasicCustomerRequest: optional() } }),
  customersGetCustomerLogo: get('/customers/{customerid}/logo', { answer: answersFile('image/*') }),
  customersUnitrailGetInfo: get('/customers/{customerid}/unitrail'),
  customersUnitrailRegisterAndResetPassword: put('/customers/{customerid}/unitrail'),
};
