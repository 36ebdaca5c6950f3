import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import { apiHosts } from '../settings/build-settings';

const sites = ['app', 'young-app', 'north.touch', 'south.touch', 'capital.touch'];
const stages = ['', '-acceptance', '-test'];

const partnerOrigins = sites.flatMap((site) => stages.map((stage) => `https://${site}.ravola${stage}.example`));
const developmentOrigins = ['http://localhost:4200', apiHosts.local];

/** The pages that may frame the app and talk with it. Pages of a developer's machine never reach real people. */
export function getPartnerBankOrigins(): readonly string[] {
  const host = appStorage().getItem(StorageKey.serverUrl);
  const isDevelopment = [apiHosts.staging, apiHosts.test, apiHosts.local].some((known) => known === host);
  return isDevelopment ? [...partnerOrigins, ...developmentOrigins] : partnerOrigins;
}
