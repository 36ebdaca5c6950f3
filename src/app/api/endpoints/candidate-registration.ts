import type {
  ApiEmailCode,
  ApiEmailRequest,
  ApiLoggedInCandidate,
  ApiPhoneChallenge,
  ApiPhoneCode,
} from '../core/models/accounts';
import type { ApiSuccess } from '../core/models/shared';
import { answers, optional, post } from '../runtime/endpoint';

export const candidateRegistration = {
  candidatesRegistrationCheckPhoneVerification: post('/candidates/registration/phone/check', {
    body: { checkPhoneNumberVerificationRequest: optional<ApiPhoneCode>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesRegistrationGetLoggedInCandidate: post('/candidates/auth/identity', {
    answer: answers<ApiLoggedInCandidate>(),
  }),
  candidatesRegistrationLinkIdentityByEmail: post('/candidates/linkidentity/email/link', {
    body: { linkCandidateIdentityByEmailRequest: optional<ApiEmailCode & { language?: string }>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesRegistrationLinkToSharedProfile: post('/candidates/sharedinfo/link', { answer: answers<ApiSuccess>() }),
  candidatesRegistrationSetupNewProfile: post('/candidates/sharedinfo/setup', { answer: answers<ApiSuccess>() }),
  candidatesRegistrationStartIdentityByEmail: post('/candidates/linkidentity/email/start', {
    body: { startCandidateIdentityLinkByEmailRequest: optional<ApiEmailRequest & { language: string }>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesRegistrationStartPhoneVerification: post('/candidates/registration/phone/start', {
    body: { startPhoneNumberVerificationRequest: optional<ApiPhoneChallenge>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesRegistrationVerifyEmail: post('/candidates/verify/email', {
    body: { verifyEmailCandidateRequest: optional<ApiEmailRequest>() },
    answer: answers<{ isInUse: boolean }>(),
  }),
  candidatesRegistrationVerifyPassword: post('/candidates/verify/password', {
    body: { verifyCandidatePasswordRequest: optional<{ password: string }>() },
    answer: answers<{ isValid: boolean }>(),
  }),
  candidatesRegistrationVerifyPhoneNumber: post('/candidates/verify/phonenumber', {
    body: { verifyCandidateRPhoneNumberRequest: optional<{ phoneNumber: string; language: string }>() },
    answer: answers<{ isInUse: boolean }>(),
  }),
};
