import type { ValueOf } from '../values/value-of';

/** Where the app runs, and whether a host page opened just one corner of it. */
export const AppPlatform = {
  android: 'android',
  ios: 'ios',
  web: 'web',
  onlySettings: 'only-settings',
  ravolaMobile: 'ravola-mobile',
  ravolaTouch: 'ravola-touch',
  onlySubfunctions: 'only-subfunctions',
  onlyMissingInformation: 'only-missingInformation',
} as const;
export type AppPlatform = ValueOf<typeof AppPlatform>;

const among = (modes: readonly AppPlatform[]) => (mode: AppPlatform) => modes.includes(mode);

export const isNative = among([AppPlatform.android, AppPlatform.ios]);
export const isEmbeddedWebView = among([AppPlatform.android, AppPlatform.ios, AppPlatform.ravolaMobile]);
export const isBrowser = among([AppPlatform.web, AppPlatform.ravolaTouch]);
export const isIos = among([AppPlatform.ios]);
export const isAndroid = among([AppPlatform.android]);
export const isWeb = among([AppPlatform.web]);
export const isOnlySettings = among([AppPlatform.onlySettings]);
export const isOnlySubFunctionSettings = among([AppPlatform.onlySubfunctions]);
export const isOnlyMissingInformation = among([AppPlatform.onlyMissingInformation]);
export const isRavolaMobile = among([AppPlatform.ravolaMobile]);
export const isRavolaTouch = among([AppPlatform.ravolaTouch]);
export const isRavola = among([AppPlatform.ravolaMobile, AppPlatform.ravolaTouch]);
