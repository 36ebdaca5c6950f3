import { optional, post } from '../runtime/endpoint';

export const candidateRegistration = {
  candidatesRegistrationCheckPhoneVerification: post('/candidates/registration/phone/check', {
    body: { checkPhoneNumberVerificationRequest: optional() },
  }),
  candidatesRegistrationGetLoggedInCandidate: post('/candidates/auth/identity'),
  candidatesRegistrationLinkIdentityByEmail: post('/candidates/linkidentity/email/link', {
    body: { linkCandidateIdentityByEmailRequest: optional() },
  }),
  candidatesRegistrationLinkToSharedProfile: post('/candidates/sharedinfo/link'),
  candidatesRegistrationSetupNewProfile: post('/candidates/sharedinfo/setup'),
  candidatesRegistrationStartIdentityByEmail: post('/candidates/linkidentity/email/start', {
    body: { startCandidateIdentityLinkByEmailRequest: optional() },
  }),
  candidatesRegistrationStartPhoneVerification: post('/candidates/registration/phone/start', {
    body: { startPhoneNumberVerificationRequest: optional() },
  }),
  candidatesRegistrationVerifyEmail: post('/candidates/verify/email', {
    body: { verifyEmailCandidateRequest: optional() },
  }),
  candidatesRegistrationVerifyPassword: post('/candidates/verify/password', {
    body: { verifyCandidatePasswordRequest: optional() },
  }),
  candidatesRegistrationVerifyPhoneNumber: post('/candidates/verify/phonenumber', {
    body: { verifyCandidateRPhoneNumberRequest: optional() },
  }),
};
