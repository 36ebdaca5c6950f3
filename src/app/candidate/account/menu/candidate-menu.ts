import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { MenuEntry } from '#shared/account/menu-rows';

/** All that candidates look after themselves. */
export const candidateMenu: readonly MenuEntry<CandidateRoutes>[] = [
  {
    id: 'personalInfoButton',
    icon: 'user',
    label: 'account.personalinfo',
    route: CandidateRoutes.personalinfo,
    group: 'personalInfo',
  },
  {
    id: 'legalInformationButton',
    icon: 'file-lines',
    label: 'account.legalinformation',
    route: CandidateRoutes.legalinformation,
    group: 'legalInformation',
  },
  {
    id: 'workPreferencesButton',
    icon: 'sliders',
    label: 'account.workpreferences',
    route: CandidateRoutes.workpreferences,
  },
  {
    id: 'educationAndSkillsButton',
    icon: 'graduation-cap',
    label: 'account.educationandskills',
    route: CandidateRoutes.educationAndSkill,
    group: 'education',
  },
  {
    id: 'itemVehiclesAndEquipments',
    icon: 'car',
    label: 'account.vehiclesandequipments',
    route: CandidateRoutes.vehiclesAndEquipments,
  },
  {
    id: 'settingsPrivacyButton',
    icon: 'gear',
    label: 'account.settingsandprivacy',
    route: CandidateRoutes.settingsprivacy,
  },
];

export const invoicesEntry: MenuEntry<CandidateRoutes> = {
  id: 'invoicesButton',
  icon: 'file-invoice',
  label: 'account.invoices',
  route: CandidateRoutes.invoiceList,
};

export const supportEntry: MenuEntry<CandidateRoutes> = {
  id: 'supportButton',
  icon: 'circle-question',
  label: 'account.support',
  route: CandidateRoutes.support,
};
