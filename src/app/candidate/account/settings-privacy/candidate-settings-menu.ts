/*
 * Lists the menu rows of the candidate's settings as plain data: a route, a translation key and an
 * icon for each. The order here is the order of the list that menus receive.
 */
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { MenuEntry } from '#shared/account/menu-rows';

/** What both menus of the candidate's settings hold. */
export const candidateSettingsMenu: readonly MenuEntry<CandidateRoutes>[] = [
  { route: CandidateRoutes.password, label: 'settings.password', icon: 'key' },
  {
    route: CandidateRoutes.notifications,
    label: 'settings.preferences.contact.title',
    icon: 'bell',
  },
  { route: CandidateRoutes.appLanguage, label: 'settings.appLanguage', icon: 'globe' },
  { route: CandidateRoutes.forgetAboutMe, label: 'settings.forgetaboutme', icon: 'hand-wave' },
];

/**
 * Stands apart from the list above, so a menu has it only by adding it.
 */
export const termsEntry: MenuEntry<CandidateRoutes> = {
  route: CandidateRoutes.generalTermsAndPolicies,
  label: 'settings.generalTermsAndPolicies',
  icon: 'signs-post',
};
