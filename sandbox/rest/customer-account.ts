import type { ApiWorkHours } from '#api/be/models/customers';
import type { Call } from '../call';
import type { Intention } from '../world/people';
import { switchStandIns } from '../world/work/stand-ins';
import { demoCode } from './demo-code';
import type { RestHandlers } from './handlers';

/** How customers are reached, what they hire for and how their contracts run. */
export const customerAccount: RestHandlers = {
  customerEmailStartCustomerEmailChange: () => ({ success: true }),
  customerEmailResendCustomerEmailVerification: () => ({ success: true }),
  customerEmailVerifyCustomerEmailChange: ({ id, customerEmailVerifyCustomerEmailChangeRequest: given }, call) => {
    if (given?.code !== demoCode) return { isValid: false };
    const customer = call.world.customer(id);
    customer.email = given.email;
    customer.profile['emailok'] = 'Y';
    return { isValid: true };
  },
  customerPasswordResetCustomerPassword: () => ({ success: true }),
  customerSettingsGetCommunicationSettings: ({ id }, { world }) => world.dossiers.customer(id).communication,
  customerSettingsUpdateCommunicationSettings: ({ id, updateUserCommunicationsRequest: given }, { world }) => {
    if (given) world.dossiers.customer(id).communication = given;
  },
  customersDevicesAddDevice: ({ id, candidatesDevicesAddDeviceRequest: device }, { world }) => {
    if (device) world.dossiers.addDevice(world.dossiers.customer(id), device);
  },
  customersDevicesDeletionRemoveDevice: ({ id, deviceid }, { world }) => {
    const dossier = world.dossiers.customer(id);
    dossier.devices = dossier.devices.filter(({ notiToken }) => notiToken !== deviceid);
  },

  customersSettingsGetCustomerStatuteSettings: ({ customerid }, call) => {
    const { intentions } = call.world.customer(customerid);
    return { isInterimEnabled: intentions.includes('Interim'), isFreelanceEnabled: intentions.includes('Freelance') };
  },
  customersProfileEnableInterimIntention: ({ id }, call) => intend(id, 'Interim', true, call),
  customersProfileDisableInterimIntention: ({ id }, call) => intend(id, 'Interim', false, call),
  customersProfileFREnableFreelanceIntention: ({ id }, call) => intend(id, 'Freelance', true, call),
  customersProfileFRDisableFreelanceIntention: ({ id }, call) => intend(id, 'Freelance', false, call),

  customerContractSettingsFRGet: ({ customerid }, { world }) => {
    const { hasAutoBackup, isPublicTransportAvailable } = world.dossiers.customer(customerid);
    return { autoBackup: { isEnabled: hasAutoBackup, shouldShowPromoPage: false }, isPublicTransportAvailable };
  },
  customerContractSettingsFRUpdate: ({ customerid, customerContractSettingsRequestFR: given }, { world }) => {
    Object.assign(world.dossiers.customer(customerid), given);
  },
  customerContractSettingsFRUpdateAutoBackup: ({ customerid, ...given }, { world }) => {
    const { autoBackup = false } = given.customerContractAutoBackupSettingRequest ?? {};
    switchStandIns(world, world.customer(customerid), autoBackup);
  },
  customerContractSettingsFRGetAdminSettings: ({ customerid }, { world }) =>
    world.dossiers.customer(customerid).adminContractSettings,
  customerContractSettingsFRUpdateAdminSettings: ({ customerid, ...given }, { world }) => {
    Object.assign(
      world.dossiers.customer(customerid).adminContractSettings,
      given.customerContractAdminSettingsRequestFR,
    );
  },
  customerVacancySettingsFRGetCustomerVacancySettings: ({ customerid }, { sandbox, world }) => ({
    instantContract: {
      isEnabled: world.dossiers.customer(customerid).hasInstantContract,
      isEligible: true,
      shouldShowPromoPage: world.dossiers.customer(customerid).isNewToInstantContract,
    },
    requestCandidateCriteria: sandbox.features['airecommendations'],
  }),
  customerVacancySettingsFREnableInstantContract: ({ customerid }, { world }) => {
    Object.assign(world.dossiers.customer(customerid), { hasInstantContract: true, isNewToInstantContract: false });
  },
  customerVacancySettingsFRDisableInstantContract: ({ customerid }, { world }) => {
    Object.assign(world.dossiers.customer(customerid), { hasInstantContract: false, isNewToInstantContract: false });
  },

  customerJointCommittee14504GetConfigurationOptions: () => ({ workHoursPerWeekOptions: [36, 38, 40] }),
  customerJointCommittee14504GetConfigurationsById: ({ customerid }, call) => workHours(customerid, '145.04', call),
  customerJointCommittee14504UpdateConfigurationsById: ({ customerid, ...given }, call) =>
    setWorkHours(customerid, '145.04', given.updateCustomerJointCommittee14504ConfigurationRequest, call),
  customerJointCommittee14901GetConfigurationOptions: () => ({ workHoursPerWeekOptions: [38, 39, 40] }),
  customerJointCommittee14901GetConfigurationsById: ({ customerid }, call) => workHours(customerid, '149.01', call),
  customerJointCommittee14901UpdateConfigurationsById: ({ customerid, ...given }, call) =>
    setWorkHours(customerid, '149.01', given.updateCustomerJointCommittee14901ConfigurationRequest, call),
  customerJointCommittee112UpdateIsCarwash: ({ customerid, ...given }, { world }) => {
    const { isCarwash = false } = given.customerJointCommittee112IsCarwash200Response ?? {};
    world.dossiers.customer(customerid).isCarwash = isCarwash;
  },
};

function workHours(id: number | string, committee: string, { world }: Call): ApiWorkHours {
  return { workHoursPerWeek: world.dossiers.customer(id).workHoursPerWeek[committee] ?? null };
}

function setWorkHours(
  id: number | string,
  committee: string,
  given: ApiWorkHours | null | undefined,
  { world }: Call,
): void {
  world.dossiers.customer(id).workHoursPerWeek[committee] = given?.workHoursPerWeek ?? null;
}

function intend(id: number | string, intention: Intention, isOn: boolean, call: Call): void {
  const customer = call.world.customer(id);
  const others = customer.intentions.filter((one) => one !== intention);
  customer.intentions = isOn ? [...others, intention] : others;
}
