/** What differs between builds: hosts, app ids and outside addresses. Nothing here is secret. */

import type { Country } from '../common/places/country';

export type Stage = 'production' | 'staging' | 'test' | 'local';
export type Brand = 'brellix' | 'ferrowa';
export type Role = 'candidate' | 'customer';

/** Keys of outside services come from the build command; without one the service stays silent. */
declare const MAPS_KEY: string | undefined;
declare const SCANNER_KEY: string | undefined;
declare const MONITORING_ID: string | undefined;
declare const MONITORING_TOKEN: string | undefined;
declare const TRACKER_URL: string | undefined;
declare const TRACKER_SITE: string | undefined;
declare const RECAPTCHA_KEY: string | undefined;

/** Of the web and of the phone apps. Stores take no number twice. */
export const buildVersion = { version: '1.0.0', buildnumber: '1' };

export const buildEnvironment = {
  production: typeof ngDevMode === 'undefined' || !ngDevMode,
  /** "development" sends pages on the developer's machine to the test host instead of the sandbox. */
  backend: undefined as 'development' | undefined,
};

export const developerConfig = {
  brandLocalTesting: 'brellix' as Brand,
  hostUrlLocalTesting: 'http://localhost:8888',
  logging: {
    navigation: !buildEnvironment.production,
    startup: !buildEnvironment.production,
    featureservice: false,
    authentication: false,
    analytics: false,
    attribution: false,
  },
};

export const apiHosts: Readonly<Record<Stage, string>> = {
  production: 'https://api.brellix.example',
  staging: 'https://api-staging.brellix.example',
  test: 'https://api-test.brellix.example',
  local: developerConfig.hostUrlLocalTesting,
};

interface BrandSettings {
  readonly name: string;
  /** On phones. The screens have their colours from `_tokens.scss`. */
  readonly iconColour: string;
  readonly onlyCountry: Country | undefined;
  readonly loginLanguages: readonly string[];
  readonly storePage: string;
  readonly appId: string;
  /** How links of the phone app begin. The login leads back to one, so the phone has to know it, too. */
  readonly urlScheme: string;
  readonly clientIds: Readonly<Record<Exclude<Stage, 'local'>, Readonly<Record<Role, string>>>>;
}

export const brands: Readonly<Record<Brand, BrandSettings>> = {
  brellix: {
    name: 'Brellix',
    iconColour: '#d13a22',
    onlyCountry: undefined,
    loginLanguages: ['nl_BE', 'fr_BE', 'en_BE', 'de_DE'],
    storePage: `${apiHosts.production}/en/AppStore/brellix`,
    appId: 'example.brellix.app',
    urlScheme: 'brellix',
    clientIds: {
      production: { candidate: 'prodBrellixCandidate000000000001', customer: 'prodBrellixCustomer0000000000002' },
      staging: { candidate: 'accBrellixCandidate0000000000001', customer: 'accBrellixCustomer00000000000002' },
      test: { candidate: 'devBrellixCandidate0000000000001', customer: 'devBrellixCustomer00000000000002' },
    },
  },
  ferrowa: {
    name: 'Ferrowa',
    iconColour: '#0b6b50',
    onlyCountry: 'FR',
    loginLanguages: ['fr_FR', 'en_FR'],
    storePage: `${apiHosts.production}/fr_FR/AppStore/ferrowa`,
    appId: 'example.ferrowa.app',
    urlScheme: 'ferrowa-interim',
    clientIds: {
      production: { candidate: 'prodFerrowaCandidate000000000003', customer: 'prodFerrowaCustomer0000000000004' },
      staging: { candidate: 'accFerrowaCandidate0000000000003', customer: 'accFerrowaCustomer00000000000004' },
      test: { candidate: 'devFerrowaCandidate0000000000003', customer: 'devFerrowaCustomer00000000000004' },
    },
  },
};
export const brandNames = Object.keys(brands) as Brand[];
/** Of the main brand where none is known. */
export const settingsOf = (brand: string | null) => brands[brand as Brand] ?? brands.brellix;

const endingOf = (stage: Stage, mark: string) => (stage === 'staging' || stage === 'test' ? mark + stage : '');
export const urlSchemeOf = (brand: Brand, stage: Stage) => brands[brand].urlScheme + endingOf(stage, '-');
const appIdOf = (brand: Brand, stage: Stage) => brands[brand].appId + endingOf(stage, '.');

export const phoneApps = brandNames.flatMap((brand) =>
  (['production', 'staging', 'test'] as const).map((stage) => ({ brand, stage, id: appIdOf(brand, stage) })),
);

/** Parts of the web addresses under which the app itself is served. */
export const webDomains = {
  publicHost: 'www.brellix.example',
  production: 'brellix.example',
  development: 'brellix-dev.example',
} as const;

/** Where people get the apps, whatever server this one runs against. */
export const storePage = `${apiHosts.production}/en_BE/appstore`;

/** Links on this host lead through a service that knows where they point. */
export const shortLinkDomain = 'go.brellix.example';

interface IdentityProvider {
  readonly domain: string;
  readonly audience: string;
}

const providerOfDevelopment = {
  domain: 'https://login.brellix-dev.example',
  audience: 'https://api-test.brellix.example/',
};

export const identityProviders: Readonly<Record<Stage, IdentityProvider>> = {
  production: { domain: 'https://login.brellix.example', audience: 'https://api.brellix.example/' },
  staging: { domain: 'https://login-staging.brellix.example', audience: 'https://api-staging.brellix.example/' },
  test: providerOfDevelopment,
  local: { domain: developerConfig.hostUrlLocalTesting, audience: `${developerConfig.hostUrlLocalTesting}/` },
};

/** Where the people of the back office sign in. Their sessions come to the app by link. */
export const backOfficeIdentityProvider = 'https://login.microsoftonline.com';

const given = <T>(read: () => T | undefined): T | undefined => {
  try {
    return read();
  } catch {
    return undefined;
  }
};

export const outsideServices = {
  mapsKey: given(() => MAPS_KEY),
  scannerKey: given(() => SCANNER_KEY),
  recaptchaKey: given(() => RECAPTCHA_KEY),
  monitoring: { applicationId: given(() => MONITORING_ID), clientToken: given(() => MONITORING_TOKEN) },
  tracker: { url: given(() => TRACKER_URL), siteId: given(() => TRACKER_SITE) },
};
