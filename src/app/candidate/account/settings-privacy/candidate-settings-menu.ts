import { CandidateRoutes } from '../../../core/common/candidate-routes';
import type { Glyph } from '../../../design-system/icon/glyphs';

interface MenuEntry {
  readonly key: string;
  readonly route: CandidateRoutes;
  readonly label: string;
  readonly icon: Glyph;
}

/** What both menus of the candidate's settings hold. */
export const candidateSettingsMenu: readonly MenuEntry[] = [
  { key: 'password', route: CandidateRoutes.password, label: 'settings.password', icon: 'key' },
  {
    key: 'notifications',
    route: CandidateRoutes.notifications,
    label: 'settings.preferences.contact.title',
    icon: 'bell',
  },
  { key: 'app-language', route: CandidateRoutes.appLanguage, label: 'settings.appLanguage', icon: 'globe' },
  { key: 'forget-about-me', route: CandidateRoutes.forgetAboutMe, label: 'settings.forgetaboutme', icon: 'hand-wave' },
];

export const termsEntry: MenuEntry = {
  key: 'general-terms-and-policies',
  route: CandidateRoutes.generalTermsAndPolicies,
  label: 'settings.generalTermsAndPolicies',
  icon: 'signs-post',
};
