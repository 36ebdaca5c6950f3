import { appStorage } from '../common/app/app-storage';
import { readClaims } from './json-web-token';
import type { ImportedConfig, TokenAnswer } from './oauth-config';

enum Key {
  accessToken = 'BX-accessToken',
  refreshToken = 'BX-refreshToken',
  idToken = 'BX-idToken',
  elevatedToken = 'BX-elevatedToken',
  codeVerifier = 'BX-verfier',
  clientId = 'BX-clientId',
  clockLag = 'BX-clockLag',
  importedDomain = 'BX-importedDomain',
  importedVersion = 'BX-importedVersion',
  importedClientId = 'BX-importedClientId',
}

/** Everything that the OAuth client keeps. The elevated token ends with the browser session. */
export class OAuthClientStorage {
  getAccessToken = () => appStorage().getItem(Key.accessToken);
  setAccessToken = (token: string) => appStorage().setItem(Key.accessToken, token);
  clearAccessToken = () => appStorage().removeItem(Key.accessToken);

  getRefreshToken = () => appStorage().getItem(Key.refreshToken);
  setRefreshToken = (token: string) => appStorage().setItem(Key.refreshToken, token);
  clearRefreshToken = () => appStorage().removeItem(Key.refreshToken);

  setIdToken = (token: string) => appStorage().setItem(Key.idToken, token);
  clearIdToken = () => appStorage().removeItem(Key.idToken);

  getElevatedAccessToken = () => sessionStorage.getItem(Key.elevatedToken);
  setElevatedAccessToken = (token: string) => sessionStorage.setItem(Key.elevatedToken, token);
  clearElevatedAccessToken = () => sessionStorage.removeItem(Key.elevatedToken);

  getCodeVerfier = () => appStorage().getItem(Key.codeVerifier);
  setCodeVerfier = (verifier: string) => appStorage().setItem(Key.codeVerifier, verifier);
  clearCodeVerfier = () => appStorage().removeItem(Key.codeVerifier);

  /** Of the app to which the provider gave the tokens. It renews them for no other. */
  getClientId = () => appStorage().getItem(Key.clientId) ?? appStorage().getItem(Key.importedClientId);

  /** Milliseconds that the clock of this device is behind the provider's. */
  getClockLag = () => Number(appStorage().getItem(Key.clockLag) ?? 0);

  getImportedConfig(): ImportedConfig | undefined {
    const domain = appStorage().getItem(Key.importedDomain);
    const version = appStorage().getItem(Key.importedVersion);
    const clientId = appStorage().getItem(Key.importedClientId);
    return domain && version && clientId ? { domain, version, clientId } : undefined;
  }

  setImportedConfig({ domain, version, clientId }: ImportedConfig): void {
    appStorage().setItem(Key.importedDomain, domain);
    appStorage().setItem(Key.importedVersion, version);
    appStorage().setItem(Key.importedClientId, clientId);
  }

  clearImportedConfig(): void {
    appStorage().removeItem(Key.importedDomain);
    appStorage().removeItem(Key.importedVersion);
    appStorage().removeItem(Key.importedClientId);
  }

  /** An answer without a refresh token ends the stored one. */
  setAuthenticationResponse({ access_token, id_token, refresh_token }: TokenAnswer, clientId: string): void {
    appStorage().setItem(Key.clientId, clientId);
    if (access_token) this.setAccessToken(access_token);
    // A token that has just come is as old as its way here, whatever the clock of the device says.
    const madeAt = access_token && readClaims(access_token)?.iat;
    if (madeAt) appStorage().setItem(Key.clockLag, String(madeAt * 1000 - Date.now()));
    if (id_token) this.setIdToken(id_token);
    if (refresh_token) this.setRefreshToken(refresh_token);
    else this.clearRefreshToken();
  }

  clear(): void {
    this.clearIdToken();
    this.clearAccessToken();
    this.clearRefreshToken();
    this.clearCodeVerfier();
    this.clearElevatedAccessToken();
    this.clearImportedConfig();
    appStorage().removeItem(Key.clientId);
    appStorage().removeItem(Key.clockLag);
  }
}
