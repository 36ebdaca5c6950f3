import { answersFile, del, get, optional, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const interimIntention = {
  candidatesProfileDisableInterimIntention: put('/candidates/{id}/workstatute/interim/disable'),
  candidatesProfileEnableInterimIntention: put('/candidates/{id}/workstatute/interim/enable'),
};

export const candidateAccount = {
  candidateSocialsDeleteCandidateSocials: del('/candidates/{id}/socials/{socialmediaaccount}'),
  candidateSocialsFindCandidateSocials: get('/candidates/{id}/socials'),
  candidateSocialsSaveCandidateSocials: put('/candidates/{id}/socials', {
    body: { candidateSocialsFindCandidateSocials200ResponseInner: optional() },
  }),
  candidatesDevicesAddDevice: put('/candidates/{id}/devices', {
    body: { candidatesDevicesAddDeviceRequest: optional() },
  }),
  candidatesDevicesDeletionRemoveDevice: del('/candidates/{id}/devices/{deviceid}'),
  candidatesEmailResendEmailVerification: post('/candidates/{id}/email/verify/resend'),
  candidatesEmailStartEmailVerificationUser: post('/candidates/{id}/email/verify/start', {
    body: { candidatesEmailStartEmailVerificationUserRequest: optional() },
  }),
  candidatesEmailUpdateEmail: put('/candidates/{id}/email', {
    body: { customerEmailVerifyCustomerEmailChangeRequest: optional() },
  }),
  candidatesGetCandidateCard: get('/candidates/{id}/card'),
  candidatesGetCandidatePicture: get('/candidates/{candidateid}/picture', { answer: answersFile('image/*') }),
  candidatesLinksGetFollowedCustomersById: get('/candidates/{id}/followedcustomers'),
  candidatesListCandidateCards: post('/candidates/list/card', { body: { requestBody: optional() } }),
  candidatesUnitrailGetBrands: get('/candidates/{candidateid}/unitrail/brands'),
  candidatesUnitrailGetInfo: get('/candidates/{candidateid}/unitrail'),
  candidatesPasswordGetCandidatePasswordOptions: post('/candidates/{id}/password/options'),
  candidatesPasswordResetCandidatePassword: post('/candidates/{id}/password/reset'),
  candidatesPasswordResetCandidatePasswordBySearch: post('/candidates/{id}/password/resetbysearch'),
  candidatesPhoneCheckPhoneVerificationForUser: put('/candidates/{id}/phonenumber', {
    body: { candidatesPhoneCheckPhoneVerificationForUserRequest: optional() },
  }),
  candidatesPhoneStartPhoneVerificationForUser: post('/candidates/{id}/phonenumber/verify/start', {
    body: { candidatesPhoneStartPhoneVerificationForUserRequest: optional() },
  }),
  candidatesPhoneValidateVerifyPhoneNumber: post('/candidates/phone/validate', {
    body: { candidatesPhoneValidateVerifyPhoneNumberRequest: optional() },
  }),
  candidatesProfileGetMissingForProfileComplete: get('/candidates/{id}/profile/missing'),
  candidatesSettingsGetCommunicationSettings: get('/candidates/{id}/communication'),
  candidatesSettingsUpdateCommunicationSettings: put('/candidates/{id}/communication', {
    body: { updateUserCommunicationsRequest: optional() },
  }),
  candidatesSettingsUpdateLanguage: put('/candidates/{id}/language', {
    body: { updateCandidateLanguageRequest: optional() },
  }),
  candidatesTermsSetTermsAndConditionsApproved: post('/candidates/{id}/terms/approve'),
  candidatesUpdateDeactivateCandidate: post('/candidates/{id}/deactivate'),
  candidatesUpdateReactivateCandidate: post('/candidates/{id}/reactivate'),
  candidatesUpdateUpdateAboutPicture: put('/candidates/{id}/aboutpict', {
    form: { profilePicture: requiredFile(), body: textPart() },
  }),
};
