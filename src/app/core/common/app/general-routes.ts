import type { ValueOf } from '../values/value-of';

/** Login, onboarding, the way into registration, and the error screens. */
export const GeneralRoutes = {
  login: 'login',
  userexists: 'errors/user-exists',
  update: 'errors/update',
  gotoferrowaapp: 'errors/go-to-ferrowa-app',
  somethingwentwrong: 'errors/something-went-wrong',
  nonetwork: 'errors/no-network',
  onboardingslides: 'onboarding/slides',
  onboardingdomain: 'onboarding/domain',
  onboardingcountrylanguage: 'onboarding/country-language',
  registerdomainselect: 'registerdomainselect',
  registercountryselect: 'registercountryselect',
} as const;
export type GeneralRoutes = ValueOf<typeof GeneralRoutes>;
