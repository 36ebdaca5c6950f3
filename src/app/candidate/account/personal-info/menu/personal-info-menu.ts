import { CandidateRoutes } from '#core/common/app/candidate-routes';
import type { MenuEntry } from '#shared/account/menu-rows';

export interface PersonalInfoEntry extends MenuEntry<CandidateRoutes> {
  /** What visits of the page are counted as. */
  readonly key: string;
}

export const identityEntry: PersonalInfoEntry = {
  key: 'identity',
  id: 'itemIdentity',
  icon: 'id-card',
  label: 'settings.yourIdentity',
  route: CandidateRoutes.identity,
  group: 'identity',
};

/** Only France has it. */
export const socialSecurityEntry: PersonalInfoEntry = {
  key: 'social-security',
  id: 'itemSocialSecurity',
  icon: 'briefcase-medical',
  label: 'settings.socialSecurity',
  route: CandidateRoutes.socialSecurity,
  group: 'socialSecurity',
};

/** Only the Netherlands have it. */
export const bsnDeclarationEntry: PersonalInfoEntry = {
  key: 'bsn-declaration',
  id: 'itemBsnDeclaration',
  icon: 'file-signature',
  label: 'settings.bsn-declaration.title',
  route: CandidateRoutes.bsnDeclaration,
  group: 'bsnDeclaration',
};

export const otherEntries: readonly PersonalInfoEntry[] = [
  { key: 'name', id: 'itemName', icon: 'user', label: 'tk.name', route: CandidateRoutes.name, group: 'name' },
  {
    key: 'mobile',
    id: 'itemMobile',
    icon: 'phone',
    label: 'settings.mobile number',
    route: CandidateRoutes.mobile,
    group: 'phone',
  },
  {
    key: 'email',
    id: 'itemEmail',
    icon: 'at',
    label: 'settings.E-mail address',
    route: CandidateRoutes.personalinfoemail,
    group: 'email',
  },
  {
    key: 'address',
    id: 'itemAddress',
    icon: 'house',
    label: 'tk.address',
    route: CandidateRoutes.address,
    group: 'address',
  },
  {
    key: 'biography',
    id: 'itemBiography',
    icon: 'quote-left',
    label: 'settings.biography',
    route: CandidateRoutes.biography,
  },
  {
    key: 'socialnetwork',
    id: 'itemSocialNetwork',
    icon: 'globe',
    label: 'settings.socialnetwork',
    route: CandidateRoutes.socialnetwork,
  },
];
