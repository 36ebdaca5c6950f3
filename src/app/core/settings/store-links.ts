import { apiHosts } from './build-settings';

/** Where people get the apps, whatever server this one runs against. */
export const storeLinks = {
  brellix: `${apiHosts.production}/en/AppStore/brellix`,
  ferrowa: `${apiHosts.production}/fr_FR/AppStore/ferrowa`,
  general: `${apiHosts.production}/en_BE/appstore`,
} as const;
