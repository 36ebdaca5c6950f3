import type {
  ApiCard,
  ApiCommunicationSettings,
  ApiDevice,
  ApiEmailCode,
  ApiEmailRequest,
  ApiPhone,
  ApiPhoneAvailability,
  ApiPhoneChallenge,
  ApiPhoneCode,
} from '../core/models/accounts';
import type { ApiSuccess } from '../core/models/shared';
import type { ApiSocialAccount } from '../core/models/skills';
import { answers, answersFile, del, get, optional, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const interimIntention = {
  candidatesProfileDisableInterimIntention: put('/candidates/{id}/workstatute/interim/disable'),
  candidatesProfileEnableInterimIntention: put('/candidates/{id}/workstatute/interim/enable'),
};

export const candidateAccount = {
  candidateSocialsDeleteCandidateSocials: del('/candidates/{id}/socials/{socialmediaaccount}'),
  candidateSocialsFindCandidateSocials: get('/candidates/{id}/socials', { answer: answers<ApiSocialAccount[]>() }),
  candidateSocialsSaveCandidateSocials: put('/candidates/{id}/socials', {
    body: { candidateSocialsFindCandidateSocials200ResponseInner: optional<readonly ApiSocialAccount[]>() },
  }),
  candidatesDevicesAddDevice: put('/candidates/{id}/devices', {
    body: { candidatesDevicesAddDeviceRequest: optional<ApiDevice>() },
  }),
  candidatesDevicesDeletionRemoveDevice: del('/candidates/{id}/devices/{deviceid}'),
  candidatesEmailResendEmailVerification: post('/candidates/{id}/email/verify/resend'),
  candidatesEmailStartEmailVerificationUser: post('/candidates/{id}/email/verify/start', {
    body: { candidatesEmailStartEmailVerificationUserRequest: optional<ApiEmailRequest>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesEmailUpdateEmail: put('/candidates/{id}/email', {
    body: { customerEmailVerifyCustomerEmailChangeRequest: optional<ApiEmailCode>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesGetCandidateCard: get('/candidates/{id}/card', { answer: answers<ApiCard>() }),
  candidatesGetCandidatePicture: get('/candidates/{candidateid}/picture', { answer: answersFile('image/*') }),
  candidatesLinksGetFollowedCustomersById: get('/candidates/{id}/followedcustomers', { answer: answers<number[]>() }),
  candidatesListCandidateCards: post('/candidates/list/card', {
    body: { requestBody: optional<readonly number[]>() },
    answer: answers<ApiCard[]>(),
  }),
  candidatesUnitrailGetBrands: get('/candidates/{candidateid}/unitrail/brands'),
  candidatesUnitrailGetInfo: get('/candidates/{candidateid}/unitrail'),
  candidatesPasswordGetCandidatePasswordOptions: post('/candidates/{id}/password/options', {
    answer: answers<{ canReset: boolean }>(),
  }),
  candidatesPasswordResetCandidatePassword: post('/candidates/{id}/password/reset'),
  candidatesPasswordResetCandidatePasswordBySearch: post('/candidates/{id}/password/resetbysearch'),
  candidatesPhoneCheckPhoneVerificationForUser: put('/candidates/{id}/phonenumber', {
    body: { candidatesPhoneCheckPhoneVerificationForUserRequest: optional<ApiPhoneCode>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesPhoneStartPhoneVerificationForUser: post('/candidates/{id}/phonenumber/verify/start', {
    body: { candidatesPhoneStartPhoneVerificationForUserRequest: optional<ApiPhoneChallenge>() },
    answer: answers<ApiSuccess>(),
  }),
  candidatesPhoneValidateVerifyPhoneNumber: post('/candidates/phone/validate', {
    body: { candidatesPhoneValidateVerifyPhoneNumberRequest: optional<ApiPhone & { language: string }>() },
    answer: answers<ApiPhoneAvailability>(),
  }),
  candidatesProfileGetMissingForProfileComplete: get('/candidates/{id}/profile/missing'),
  candidatesSettingsGetCommunicationSettings: get('/candidates/{id}/communication', {
    answer: answers<ApiCommunicationSettings>(),
  }),
  candidatesSettingsUpdateCommunicationSettings: put('/candidates/{id}/communication', {
    body: { updateUserCommunicationsRequest: optional<ApiCommunicationSettings>() },
  }),
  candidatesSettingsUpdateLanguage: put('/candidates/{id}/language', {
    body: { updateCandidateLanguageRequest: optional<{ language: string }>() },
  }),
  candidatesTermsSetTermsAndConditionsApproved: post('/candidates/{id}/terms/approve'),
  candidatesUpdateDeactivateCandidate: post('/candidates/{id}/deactivate'),
  candidatesUpdateReactivateCandidate: post('/candidates/{id}/reactivate'),
  candidatesUpdateUpdateAboutPicture: put('/candidates/{id}/aboutpict', {
    form: { profilePicture: requiredFile(), body: textPart() },
  }),
};
