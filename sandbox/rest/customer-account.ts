import { demoCode } from './demo-code';
import type { RestHandlers } from './handlers';
import type { Call } from '../call';
import type { Intention } from '../world/people';

/** How customers are reached, what they hire for and how their contracts run. */
export const customerAccount: RestHandlers = {
  customerEmailStartCustomerEmailChange: () => ({ success: true }),
  customerEmailResendCustomerEmailVerification: () => ({ success: true }),
  customerEmailVerifyCustomerEmailChange: ({ id, customerEmailVerifyCustomerEmailChangeRequest: given }, call) => {
    if (given?.code !== demoCode) return { isValid: false };
    call.world.customer(id).email = given.email;
    return { isValid: true };
  },
  customerPasswordResetCustomerPassword: () => ({ success: true }),
  customerSettingsGetCommunicationSettings: ({ id }, { world }) => world.dossiers.customer(id).communication,
  customerSettingsUpdateCommunicationSettings: ({ id, updateUserCommunicationsRequest: given }, { world }) => {
    if (given) world.dossiers.customer(id).communication = given;
  },
  customersDevicesAddDevice: ({ id, candidatesDevicesAddDeviceRequest: device }, { world }) => {
    if (device) world.dossiers.customer(id).devices.push(device);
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
    world.dossiers.customer(customerid).hasAutoBackup = autoBackup;
  },
  customerContractSettingsFRGetAdminSettings: ({ customerid }, { world }) =>
    world.dossiers.customer(customerid).adminContractSettings,
  customerContractSettingsFRUpdateAdminSettings: ({ customerid, ...given }, { world }) => {
    Object.assign(
      world.dossiers.customer(customerid).adminContractSettings,
      given.customerContractAdminSettingsRequestFR,
    );
  },
  customerVacancySettingsFRGetCustomerVacancySettings: ({ customerid }, { world }) => ({
    instantContract: {
      isEnabled: world.dossiers.customer(customerid).hasInstantContract,
      isEligible: true,
      shouldShowPromoPage: false,
    },
    requestCandidateCriteria: false,
  }),
  customerVacancySettingsFREnableInstantContract: ({ customerid }, { world }) => {
    world.dossiers.customer(customerid).hasInstantContract = true;
  },
  customerVacancySettingsFRDisableInstantContract: ({ customerid }, { world }) => {
    world.dossiers.customer(customerid).hasInstantContract = false;
  },

  customerJointCommittee112IsCarwash: ({ customerid }, { world }) => ({
    isCarwash: world.dossiers.customer(customerid).isCarwash,
  }),
  customerJointCommittee112UpdateIsCarwash: ({ customerid, ...given }, { world }) => {
    const { isCarwash = false } = given.customerJointCommittee112IsCarwash200Response ?? {};
    world.dossiers.customer(customerid).isCarwash = isCarwash;
  },
};

function intend(id: number | string, intention: Intention, isOn: boolean, call: Call): void {
  const customer = call.world.customer(id);
  const others = customer.intentions.filter((one) => one !== intention);
  customer.intentions = isOn ? [...others, intention] : others;
}
