import type { ImportedConfig, TokenAnswer } from './oauth-config';

enum Key {
  accessToken = 'BX-accessToken',
  refreshToken = 'BX-refreshToken',
  idToken = 'BX-idToken',
  elevatedState = 'BX-elevatedState',
  elevatedToken = 'BX-elevatedToken',
  codeVerifier = 'BX-verfier',
  importedDomain = 'BX-importedDomain',
  importedVersion = 'BX-importedVersion',
  importedClientId = 'BX-importedClientId',
}

/** Everything that the OAuth client keeps. The elevated token ends with the browser session. */
export class OAuthClientStorage {
  getAccessToken = () => localStorage.getItem(Key.accessToken);
  setAccessToken = (token: string) => localStorage.setItem(Key.accessToken, token);
  clearAccessToken = () => localStorage.removeItem(Key.accessToken);

  getRefreshToken = () => localStorage.getItem(Key.refreshToken);
  setRefreshToken = (token: string) => localStorage.setItem(Key.refreshToken, token);
  clearRefreshToken = () => localStorage.removeItem(Key.refreshToken);

  getIdToken = () => localStorage.getItem(Key.idToken);
  setIdToken = (token: string) => localStorage.setItem(Key.idToken, token);
  clearIdToken = () => localStorage.removeItem(Key.idToken);

  getElevatedState = () => localStorage.getItem(Key.elevatedState);
  setElevatedState = (state: string) => localStorage.setItem(Key.elevatedState, state);
  clearElevatedState = () => localStorage.removeItem(Key.elevatedState);

  getElevatedAccessToken = () => sessionStorage.getItem(Key.elevatedToken);
  setElevatedAccessToken = (token: string) => sessionStorage.setItem(Key.elevatedToken, token);
  clearElevatedAccessToken = () => sessionStorage.removeItem(Key.elevatedToken);

  getCodeVerfier = () => localStorage.getItem(Key.codeVerifier);
  setCodeVerfier = (verifier: string) => localStorage.setItem(Key.codeVerifier, verifier);
  clearCodeVerfier = () => localStorage.removeItem(Key.codeVerifier);

  getImportedConfig(): ImportedConfig | undefined {
    const domain = localStorage.getItem(Key.importedDomain);
    const version = localStorage.getItem(Key.importedVersion);
    const clientId = localStorage.getItem(Key.importedClientId);
    return domain && version && clientId ? { domain, version, clientId } : undefined;
  }

  setImportedConfig({ domain, version, clientId }: ImportedConfig): void {
    localStorage.setItem(Key.importedDomain, domain);
    localStorage.setItem(Key.importedVersion, version);
    localStorage.setItem(Key.importedClientId, clientId);
  }

  clearImportedConfig(): void {
    localStorage.removeItem(Key.importedDomain);
    localStorage.removeItem(Key.importedVersion);
    localStorage.removeItem(Key.importedClientId);
  }

  /** An answer without a refresh token ends the stored one. */
  setAuthenticationResponse({ access_token, id_token, refresh_token }: TokenAnswer): void {
    if (access_token) this.setAccessToken(access_token);
    if (id_token) this.setIdToken(id_token);
    if (refresh_token) this.setRefreshToken(refresh_token);
    else this.clearRefreshToken();
  }

  clear(): void {
    this.clearIdToken();
    this.clearAccessToken();
    this.clearRefreshToken();
    this.clearCodeVerfier();
    this.clearElevatedState();
    this.clearElevatedAccessToken();
    this.clearImportedConfig();
  }
}
