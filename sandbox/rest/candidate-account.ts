import { differenceInYears } from 'date-fns';
import { isStudentStatute, mapCandidateStatuteToStatuteEnum } from '#domain/candidates/statutes';
import type { Call } from '../call';
import { type CandidateDossier, fullName } from '../world/candidate-dossier';
import { nameFor } from '../world/names';
import { isBlocked, type Candidate, type Person } from '../world/people';
import { studentHoursOf } from '../world/student-hours';
import { profileStatus } from '../world/profile-status';
import { minutesOf, scoreOf, scoresOf, pastWorkOf } from '../world/reputation';
import { demoCode } from './demo-code';
import type { RestHandlers } from './handlers';

/** How candidates are reached, what they want to hear and how others know them. */
export const candidateAccount: RestHandlers = {
  candidatesEmailStartEmailVerificationUser: (
    { candidatesEmailStartEmailVerificationUserRequest: asked },
    { world },
  ) => ({
    success: !world.people.some(({ email }) => email === asked?.email),
  }),
  candidatesEmailResendEmailVerification: () => ({ success: true }),
  candidatesEmailUpdateEmail: ({ id, customerEmailVerifyCustomerEmailChangeRequest: given }, call) => {
    if (given?.code !== demoCode) return { success: false };
    const candidate = call.world.candidate(id);
    candidate.email = given.email;
    candidate.profile['emailok'] = 'Y';
    return { success: true };
  },
  candidatesPhoneStartPhoneVerificationForUser: () => ({ success: true }),
  candidatesPhoneCheckPhoneVerificationForUser: ({ id, ...given }, call) => {
    const phone = given.candidatesPhoneCheckPhoneVerificationForUserRequest;
    if (phone?.code !== demoCode) return { success: false };
    const candidate = call.world.candidate(id);
    candidate.phone = phone.phoneNumber;
    Object.assign(candidate.profile, { countryphone: phone.countryPhone, phoneok: 'Y' });
    return { success: true };
  },
  candidatesPasswordGetCandidatePasswordOptions: () => ({ canReset: true }),
  candidatesPasswordResetCandidatePassword: () => ({ success: true }),

  candidatesSettingsUpdateLanguage: ({ id, updateCandidateLanguageRequest: given }, call) => {
    const person = call.world.candidate(id);
    person.language = (given?.language.slice(0, 2) ?? person.language) as Person['language'];
  },
  candidatesSettingsGetCommunicationSettings: ({ id }, { world }) => world.dossiers.candidate(id).communication,
  candidatesSettingsUpdateCommunicationSettings: ({ id, updateUserCommunicationsRequest: given }, { world }) => {
    if (given) world.dossiers.candidate(id).communication = given;
  },
  candidatesDevicesAddDevice: ({ id, candidatesDevicesAddDeviceRequest: device }, { world }) => {
    if (device) world.dossiers.addDevice(world.dossiers.candidate(id), device);
  },
  candidatesDevicesDeletionRemoveDevice: ({ id, deviceid }, { world }) => {
    const dossier = world.dossiers.candidate(id);
    dossier.devices = dossier.devices.filter(({ notiToken }) => notiToken !== deviceid);
  },
  candidatesTermsSetTermsAndConditionsApproved: (_, call) => settle({ newTerms: false }, call),
  candidatesRegistrationLinkToSharedProfile: (_, call) => settle({ brands: [] }, call),
  candidatesRegistrationSetupNewProfile: (_, call) => settle({ brands: [] }, call),
  candidatesRegistrationStartIdentityByEmail: () => ({ success: true }),
  candidatesRegistrationLinkIdentityByEmail: ({ linkCandidateIdentityByEmailRequest: given }, call) =>
    given?.code === demoCode ? settle({ olderLogin: undefined }, call) : { success: false },

  candidatesGetCandidateCard: ({ id }, call) => card(call.world.candidate(id), call),
  candidatesListCandidateCards: ({ requestBody: ids }, call) =>
    call.world.candidates.filter(({ id }) => ids?.includes(id)).map((one) => card(one, call)),
  candidatesBEGet: ({ id }, call) => asSeenByCustomers(call.world.candidate(id), call),
  candidatesBEList: ({ candidatesBEListRequest: asked }, call) =>
    call.world.candidates.filter(({ id }) => asked?.ids.includes(id)).map((one) => asSeenByCustomers(one, call)),
  candidatesUpdateUpdateAboutPicture: ({ id, profilePicture }, call) => {
    const address = call.keep(profilePicture);
    Object.assign(call.world.candidate(id).profile, { aboutpicturl: address, aboutpicttinyurl: address });
  },
  candidatesLinksGetFollowedCustomersById: ({ id }, { world }) => world.dossiers.candidate(id).followedCustomers,

  candidateSocialsFindCandidateSocials: ({ id }, { world }) => world.dossiers.candidate(id).socials,
  candidateSocialsSaveCandidateSocials: ({ id, ...given }, { world }) => {
    world.dossiers.candidate(id).socials = given.candidateSocialsFindCandidateSocials200ResponseInner ?? [];
  },
  customerCandidateSocialsGetCandidateSocials: ({ candidateid }, { world }) =>
    world.dossiers.candidate(candidateid).socials,

  candidatesContractSettingsFRGetContractSettings: ({ candidateid }, { world }) => ({
    autoBackup: { isEnabled: world.dossiers.candidate(candidateid).hasAutoBackup, isEligible: true },
  }),
  candidatesVacancySettingsFRGetVacancySettings: () => ({ instantContract: { isApproved: true } }),
  candidatesContractSettingsFREnableAutoBackup: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).hasAutoBackup = true;
  },
  candidatesContractSettingsFRDisableAutoBackup: ({ candidateid }, { world }) => {
    world.dossiers.candidate(candidateid).hasAutoBackup = false;
  },
};

function card(person: Candidate, call: Call) {
  return {
    id: person.id,
    name: call.person.role === 'customer' ? nameFor(call.person, person, call.world) : fullName(person),
    pictureUrl: call.portrait(person),
  };
}

function asSeenByCustomers(person: Candidate, call: Call) {
  const { firstName, lastName, address, birthday, profile } = person;
  const statute = mapCandidateStatuteToStatuteEnum(String(profile['statute']));
  const { interim } = profileStatus(person, call.world);
  const score = scoreOf(person, call.world);
  const [score1, score2, score3, score4, score5] = scoresOf(person, call.world);
  const workedMinutes = minutesOf(pastWorkOf(person, call.world));
  return {
    ...card(person, call),
    firstName,
    lastName,
    city: address.city,
    age: differenceInYears(call.now, birthday),
    aboutText: String(profile['abouttext'] ?? ''),
    score,
    kpi: { score, score1, score2, score3, score4, score5, workedMinutes },
    statute,
    studentHours: person.country === 'BE' && isStudentStatute(statute) ? studentHoursOf(person, call.world) : null,
    searchActivitiesDisallowed: isBlocked(person),
    allActivitiesDisallowed: isBlocked(person),
    allowed: !isBlocked(person),
    profileComplete: interim.profileComplete,
    contractReady: interim.contractReady,
  };
}

/** Ticks off what the candidate was asked at login. */
function settle(answer: CandidateDossier['atLogin'], { candidate, world }: Call) {
  const dossier = world.dossiers.candidate(candidate.id);
  dossier.atLogin = { ...dossier.atLogin, ...answer };
  return { success: true };
}
