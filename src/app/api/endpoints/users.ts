/*
 * Holds the user endpoints in three tables: administration, registration with phone verification,
 * and general user calls such as temporary file upload.
 */
import type { ApiTemporaryFile } from '../core/models/accounts';
import { answers, get, optional, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const adminUsers = {
  adminUsersGetByIds: post('/admin/users/list', { body: { requestBody: optional() } }),
  userSettingsUpdateLanguage: put('/admin/users/{id}/settings/language', { body: { updateLanguageBody: optional() } }),
};

/**
 * Starting, checking and verifying a phone number are distinct calls with distinct body keys, and
 * nothing here enforces an order between them. Note the swapped segments: phone/start and
 * phone/check, but verify/phone.
 */
export const usersRegistration = {
  usersRegistrationCheckPhoneNumberVerification: post('/users/registration/phone/check', {
    body: { userRegistrationPhoneVerificationRequest: optional() },
  }),
  usersRegistrationGetUserInfo: post('/users/auth/identity'),
  usersRegistrationRegister: post('/users/registration', { body: { userRegistrationRequest: optional() } }),
  usersRegistrationStartPhoneNumberVerification: post('/users/registration/phone/start', {
    body: { userRegistrationStartPhoneVerificationRequest: optional() },
  }),
  usersRegistrationVerifyPhoneNumber: post('/users/registration/verify/phone', {
    body: { userRegistrationVerifyPhoneRequest: optional() },
  }),
};

/**
 * The upload sends a required file plus a text part named body in one form. Search criteria are
 * each optional, and userId is a number whereas identityId is a string.
 */
export const users = {
  userTemporaryFilesUploadFile: post('/users/{userid}/temporaryfiles', {
    form: { file: requiredFile(), body: textPart() },
    answer: answers<ApiTemporaryFile>(),
  }),
  usersUnitrailSearch: get('/unitrail/search', {
    query: {
      email: optional<string>(),
      phone: optional<string>(),
      identityId: optional<string>(),
      userId: optional<number>(),
    },
  }),
};
