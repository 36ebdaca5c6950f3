import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { AppPlatform, isRavola } from '../common/app-platform';
import { isLanguage } from '../common/languages';
import { StorageKey } from '../common/storage-keys';
import {
  apiHosts,
  appIds,
  type Brand,
  buildEnvironment,
  buildVersion,
  developerConfig,
  type Stage,
  webDomains,
} from '../settings/build-settings';

/** Modes that a host page opens. They begin with empty storage, so no login survives a new opening. */
const modesOfHostPages = [
  AppPlatform.onlySettings,
  AppPlatform.onlySubfunctions,
  AppPlatform.onlyMissingInformation,
  AppPlatform.ravolaMobile,
  AppPlatform.ravolaTouch,
];

/** Decides platform, brand, server and language before the app itself exists, and leaves them in storage. */
export async function startUp(address = new URL(location.href)): Promise<void> {
  log(`Version ${buildVersion.version} (${buildVersion.buildnumber})`);
  if (address.href.includes(webDomains.publicOrigin)) store(StorageKey.appId, appIds.production.brellix);
  detectPlatform(address);
  if (Capacitor.isNativePlatform()) await startOnDevice();
  else startInBrowser(address);
  takeLanguage(address);
  log('Rock and Roll!');
}

function detectPlatform({ searchParams }: URL): void {
  const asked = searchParams.get('platform')?.toLowerCase();
  const hosted = modesOfHostPages.find((mode) => mode.toLowerCase() === asked);
  const platform = hosted ?? Capacitor.getPlatform();
  if (hosted) {
    localStorage.clear();
    sessionStorage.clear();
  }
  log('Platform detected:', platform);
  store(StorageKey.platform, platform);
}

async function startOnDevice(): Promise<void> {
  log('Mobile device ready...');
  const { id, version, build } = await App.getInfo();
  store(StorageKey.appBuild, build);
  store(StorageKey.appVersion, version);
  store(StorageKey.appId, id);
  const [stage, brand] = buildOf(id);
  store(StorageKey.brand, brand);
  store(StorageKey.serverUrl, apiHosts[stage]);
}

function buildOf(id: string): readonly [Stage, Brand] {
  for (const stage of ['production', 'staging', 'test'] as const)
    for (const brand of ['brellix', 'ferrowa'] as const) if (appIds[stage][brand] === id) return [stage, brand];
  return ['local', 'brellix'];
}

function startInBrowser(address: URL): void {
  log('Browser ready, starting web-app...');
  store(StorageKey.appBuild, buildVersion.buildnumber);
  store(StorageKey.appVersion, buildVersion.version);
  const oneTimeToken = address.searchParams.get('ssoTokenRavola');
  if (oneTimeToken) store(StorageKey.ravolaOneTimeToken, oneTimeToken);

  const askedBrand = address.searchParams.get('brand');
  const place = placeOf(address);
  const brand = askedBrand === 'brellix' || askedBrand === 'ferrowa' ? askedBrand : place.brand;
  if (brand) store(StorageKey.brand, brand);
  if (place.server) store(StorageKey.serverUrl, place.server);
}

/** Which server and brand the page's address stands for. What follows "?" or "#" has no say. */
export function placeOf({ origin, pathname, hostname, href }: URL): {
  readonly server?: string;
  readonly brand?: Brand;
} {
  const address = href.startsWith('file:') ? href : origin + pathname;
  const brandLocalTesting = developerConfig.brandLocalTesting;
  if (address.includes(':///Users') || ['localhost', '127.0.0.1', '[::1]'].includes(hostname))
    return {
      server: apiHosts[buildEnvironment.backend === 'development' ? 'test' : 'local'],
      brand: brandLocalTesting,
    };

  if (address.includes(webDomains.production) || address.includes(webDomains.development)) {
    const brand = address.includes(webDomains.ferrowa) ? 'ferrowa' : 'brellix';
    return { server: serverOfOwnDomain(address), brand };
  }
  if (address.includes('mobile-app')) return { server: apiHosts.test, brand: brandLocalTesting };

  warn(`Environment couldn't be determined correctly with url: ${address}`);
  return { server: origin };
}

function serverOfOwnDomain(address: string): string | undefined {
  if (address.includes('staging.')) return apiHosts.staging;
  if (address.includes('prod.') || address.includes(webDomains.production)) return apiHosts.production;
  return address.includes('test.') ? apiHosts.test : undefined;
}

/** The partner bank says in which language its own app runs. */
function takeLanguage({ searchParams }: URL): void {
  const language = searchParams.get('language');
  if (language === null || !isRavola(localStorage.getItem(StorageKey.platform) as AppPlatform)) return;
  store(StorageKey.language, isLanguage(language) ? `${language}_BE` : 'en_BE');
}

function store(key: StorageKey, value: string): void {
  localStorage.setItem(key, value);
}

function log(...words: unknown[]): void {
  if (developerConfig.logging.startup) console.log('Startup', ...words);
}

function warn(...words: unknown[]): void {
  if (developerConfig.logging.startup) console.warn('Startup', ...words);
}
