import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';

const routes: Readonly<Record<string, CandidateRoutes | undefined>> = {
  name: CandidateRoutes.name,
  phone: CandidateRoutes.mobile,
  email: CandidateRoutes.personalinfoemail,
  address: CandidateRoutes.address,
  identity: CandidateRoutes.identity,
  statute: CandidateRoutes.statute,
  bank: CandidateRoutes.bank,
  language: CandidateRoutes.appLanguage,
  notifications: CandidateRoutes.notifications,
  password: CandidateRoutes.password,
};

/** The screen that the word in a link stands for; the account when it stands for none. */
export function routeForCandidateSubSetting(setting: string | undefined, country: string): CandidateRoutes {
  if (setting === 'statute' && country === Country.France) return CandidateRoutes.statuteFr;
  return routes[setting ?? ''] ?? CandidateRoutes.account;
}
