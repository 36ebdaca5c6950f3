import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import type { MenuEntry } from '#shared/account/menu-rows';

interface MenuConditions {
  readonly country: Country;
  readonly showEducation: boolean;
  readonly showPermits: boolean;
}

/** What each country asks of those who work there, in the order in which people read it. */
export function legalMenu({
  country,
  showEducation,
  showPermits,
}: MenuConditions): readonly MenuEntry<CandidateRoutes>[] {
  const isIn = (one: Country) => country === one;
  const entries: readonly (MenuEntry<CandidateRoutes> & { readonly isShown?: boolean })[] = [
    {
      id: 'itemStatute',
      icon: 'briefcase',
      label: 'tk.statute',
      route: isIn(Country.France) ? CandidateRoutes.statuteFr : CandidateRoutes.statute,
      group: 'statute',
      isShown: !isIn(Country.Netherlands),
    },
    {
      id: 'itemRegistrationEducation',
      icon: 'graduation-cap',
      label: 'account.legalinformation.registrationeducation',
      route: CandidateRoutes.proofOfRegistrationEducation,
      group: 'education',
      isShown: showEducation,
    },
    {
      id: 'itemYourContract',
      icon: 'file-signature',
      label: 'account.legalinformation.yourcontract',
      route: CandidateRoutes.yourContract,
      isShown: isIn(Country.Netherlands),
    },
    {
      id: 'itemTaxInformation',
      icon: 'calculator',
      label: 'account.legalinformation.taxinformation',
      route: CandidateRoutes.taxInformation,
      group: 'taxinformation',
      isShown: isIn(Country.Germany),
    },
    {
      id: 'itemGoodConductCertificate',
      icon: 'certificate',
      label: 'account.goodconduct.certificate',
      route: CandidateRoutes.goodConduct,
      isShown: isIn(Country.Germany),
    },
    { id: 'itemBank', icon: 'building-columns', label: 'settings.bank', route: CandidateRoutes.bank, group: 'bank' },
    {
      id: 'itemPermits',
      icon: 'id-card',
      label: 'account.legalinformation.permits',
      route: CandidateRoutes.permits,
      group: 'permit',
      isShown: showPermits,
    },
    {
      id: 'itemExperienceAndPension',
      icon: 'piggy-bank',
      label: 'account.legalinformation.experienceandpension',
      route: CandidateRoutes.experienceAndPension,
      group: 'experience',
      isShown: isIn(Country.Netherlands),
    },
  ];
  return entries.filter(({ isShown = true }) => isShown);
}
