import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { appStorage, beginOwnSession, hasOwnSession, leaveEndedSession } from '../common/app/app-storage';
import { AppPlatform, isRavola } from '../common/app/app-platform';
import { isLanguage } from '../common/places/languages';
import { StorageKey } from '../common/app/storage-keys';
import { hideLinkSecrets } from '../session/link-secrets';
import {
  apiHosts,
  type Brand,
  brandNames,
  brands,
  buildEnvironment,
  buildVersion,
  developerConfig,
  phoneApps,
  webDomains,
} from '../settings/build-settings';

/** Modes that a host page opens. Each opening begins without a session, and leaves that of the browser alone. */
const modesOfHostPages = [
  AppPlatform.onlySettings,
  AppPlatform.onlySubfunctions,
  AppPlatform.onlyMissingInformation,
  AppPlatform.ravolaMobile,
  AppPlatform.ravolaTouch,
];

/** Decides platform, brand, server and language before the app itself exists, and leaves them in storage. */
export async function startUp(address = new URL(location.href)): Promise<void> {
  leaveEndedSession();
  hideLinkSecrets();
  log(`Version ${buildVersion.version} (${buildVersion.buildnumber})`);
  if (address.hostname === webDomains.publicHost) store(StorageKey.appId, brands.brellix.appId);
  detectPlatform(address);
  if (Capacitor.isNativePlatform()) await startOnDevice();
  else startInBrowser(address);
  takeLanguage(address);
  log('Rock and Roll!');
}

function detectPlatform({ searchParams }: URL): void {
  const asked = searchParams.get('platform')?.toLowerCase();
  const hosted = modesOfHostPages.find((mode) => mode.toLowerCase() === asked);
  // The address loses its query at once, and the host page is still there after a reload.
  const before = hasOwnSession() && modesOfHostPages.find((mode) => mode === appStorage().getItem(StorageKey.platform));
  const platform = hosted ?? (before || Capacitor.getPlatform());
  if (hosted) beginOwnSession();
  log('Platform detected:', platform);
  store(StorageKey.platform, platform);
}

async function startOnDevice(): Promise<void> {
  log('Mobile device ready...');
  const { id, version, build } = await App.getInfo();
  store(StorageKey.appBuild, build);
  store(StorageKey.appVersion, version);
  store(StorageKey.appId, id);
  const { stage, brand } = phoneApps.find((app) => app.id === id) ?? { stage: 'local', brand: 'brellix' };
  store(StorageKey.brand, brand);
  storeServer(apiHosts[stage]);
}

function startInBrowser(address: URL): void {
  log('Browser ready, starting web-app...');
  store(StorageKey.appBuild, buildVersion.buildnumber);
  store(StorageKey.appVersion, buildVersion.version);
  const oneTimeToken = address.searchParams.get('ssoTokenRavola');
  if (oneTimeToken && isRavola(appStorage().getItem(StorageKey.platform) as AppPlatform))
    store(StorageKey.ravolaOneTimeToken, oneTimeToken);

  const asked = address.searchParams.get('brand');
  const place = placeOf(address);
  const brand = brandNames.find((name) => name === asked) ?? brandOfPerson(address) ?? place.brand;
  if (brand) store(StorageKey.brand, brand);
  if (place.server) storeServer(place.server);
}

/**
 * Our own hosts stand for one brand each. Others serve both: there the screens wear that of the person who is signed
 * in, has to sign in again, or registers.
 */
function brandOfPerson({ hostname }: URL): Brand | undefined {
  const signs = [StorageKey.userDomain, StorageKey.interrupted, StorageKey.registration];
  const isKnown = signs.some((key) => !!appStorage().getItem(key));
  return isKnown && !isOwnDomain(hostname) ? (appStorage().getItem(StorageKey.brand) as Brand) : undefined;
}

const isOwnDomain = (hostname: string) =>
  [webDomains.production, webDomains.development].some((domain) => `.${hostname}`.endsWith(`.${domain}`));

/** Which server and brand the page's host stands for. Links can put anything into the rest of the address. */
export function placeOf({ origin, hostname, protocol }: URL): { readonly server?: string; readonly brand?: Brand } {
  const { brandLocalTesting } = developerConfig;
  if (protocol === 'file:' || ['localhost', '127.0.0.1', '[::1]'].includes(hostname))
    return {
      server: apiHosts[buildEnvironment.backend === 'development' ? 'test' : 'local'],
      brand: brandLocalTesting,
    };

  if (isOwnDomain(hostname)) {
    // The name of the main brand is in all of them.
    const other = brandNames.find((name) => name !== 'brellix' && hostname.includes(`${name}.`));
    return { server: serverOfOwnDomain(hostname), brand: other ?? 'brellix' };
  }
  if (hostname.includes('mobile-app')) return { server: apiHosts.test, brand: brandLocalTesting };

  warn(`Environment couldn't be determined correctly with url: ${origin}`);
  return { server: origin };
}

function serverOfOwnDomain(host: string): string | undefined {
  if (host.includes('staging.')) return apiHosts.staging;
  if (host.includes('prod.') || host.endsWith(webDomains.production)) return apiHosts.production;
  return host.includes('test.') ? apiHosts.test : undefined;
}

/** The partner bank says in which language its own app runs. */
function takeLanguage({ searchParams }: URL): void {
  const language = searchParams.get('language');
  if (language === null || !isRavola(appStorage().getItem(StorageKey.platform) as AppPlatform)) return;
  store(StorageKey.language, isLanguage(language) ? `${language}_BE` : 'en_BE');
}

/** Unless a tester has chosen another. */
function storeServer(server: string): void {
  store(StorageKey.serverUrl, appStorage().getItem(StorageKey.chosenServer) || server);
}

function store(key: StorageKey, value: string): void {
  appStorage().setItem(key, value);
}

function log(...words: unknown[]): void {
  if (developerConfig.logging.startup) console.log('Startup', ...words);
}

function warn(...words: unknown[]): void {
  if (developerConfig.logging.startup) console.warn('Startup', ...words);
}
