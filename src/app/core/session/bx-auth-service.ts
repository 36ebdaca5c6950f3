import { inject, Injectable } from '@angular/core';
import { firstValueFrom, ReplaySubject } from 'rxjs';
import { beginOwnSession } from '../common/app/app-storage';
import { RequestFailure } from '../transport/request-failure';
import { IDENTITY_PROVIDERS } from './identity-providers';
import { decodeJwt, isPastHalfLife, isUsableJwt, readClaims } from './json-web-token';
import type { ExportedSession, ImportedConfig, OAuthConfig, TokenAnswer } from './oauth-config';
import { OAuthClientStorage } from './oauth-client-storage';
import { OAuthPrompt } from './oauth-prompt';
import type { OAuthScope } from './oauth-scope';
import { getCodeChallenge, makeVerifier } from './pkce';
import {
  getElevatedLoginAddress,
  getLoginAddress,
  getLogoutAddress,
  getRevocationUrl,
  getSignupAddress,
  getTokenUrl,
} from './provider-addresses';
import { postForm, postJson, providerTimeLimit, ProviderRefusal } from './provider-requests';
import { SessionOwner } from './session-owner';

type GrantedTokens = TokenAnswer & { readonly access_token: string };

/** A second login, for a sensitive action. */
interface Elevation {
  readonly state: string;
  readonly verifier: string;
  readonly result: ReplaySubject<boolean>;
}

/** The OAuth client of the app: authorization codes with PKCE, tokens and their renewal. */
@Injectable({ providedIn: 'root' })
export class BxAuthService {
  private readonly identityProviders = inject(IDENTITY_PROVIDERS);
  private readonly owner = inject(SessionOwner);
  private readonly clientStorage = new OAuthClientStorage();
  private config: Partial<OAuthConfig> = this.clientStorage.getImportedConfig() ?? {};
  private configured = false;
  private loginResult?: ReplaySubject<boolean>;
  /** Other tabs may wait for a second login, too. None can take the code of another. */
  private elevation?: Elevation;
  private refreshing?: Promise<string>;

  get enabled(): boolean {
    return this.configured;
  }

  setConfig(config: Partial<OAuthConfig>): void {
    this.config = config;
    this.configured = true;
  }

  getConfig(): Partial<OAuthConfig> {
    return { ...this.config };
  }

  async getLoginUrl(prompt: OAuthPrompt = OAuthPrompt.Login, locale?: string): Promise<string> {
    return getLoginAddress(this.config, { prompt, locale, challenge: await this.beginLogin() });
  }

  async getSignupUrl(locale?: string, loginHint?: string): Promise<string> {
    const login = { prompt: OAuthPrompt.Login, locale, challenge: await this.beginLogin() };
    return getSignupAddress(this.config, login, loginHint);
  }

  private beginLogin(): Promise<string> {
    const verifier = makeVerifier();
    this.clientStorage.setCodeVerfier(verifier);
    this.loginResult = new ReplaySubject(1);
    return getCodeChallenge(verifier);
  }

  async getElevatedScopeLoginUrl(scopes: readonly OAuthScope[], state: string, locale?: string): Promise<string> {
    const verifier = makeVerifier();
    this.elevation = { state, verifier, result: new ReplaySubject(1) };
    const challenge = await getCodeChallenge(verifier);
    return getElevatedLoginAddress(this.config, { scopes, state, locale, challenge });
  }

  getLogoutUrl(returnTo?: string): string {
    return getLogoutAddress(this.config, returnTo);
  }

  /** Only a code that this app has asked for and that the provider accepts changes the session. When it can't be asked, the code may be tried again. */
  async setCode(code: string): Promise<boolean> {
    const verifier = this.clientStorage.getCodeVerfier();
    const answer = !!verifier && (await this.retrieveTokensFromCode(code, verifier).catch(falseWhenRefused));
    if (answer) {
      this.storeTokens(answer, this.config.clientId);
      this.clientStorage.clearCodeVerfier();
    }
    this.loginResult?.next(!!answer);
    return !!answer;
  }

  async setElevatedCode(code: string): Promise<boolean> {
    const { elevation } = this;
    if (!elevation) return false;
    const token = await this.retrieveElevatedToken(code, elevation.verifier).catch(() => undefined);
    // Who has cancelled meanwhile would be allowed the next protected step without a login.
    const success = !!token && this.elevation === elevation;
    if (success) this.clientStorage.setElevatedAccessToken(token);
    elevation.result.next(success);
    return success;
  }

  /** An answer to an elevated login counts only when this app asked for it. */
  isElevatedState(state: string): boolean {
    return state === this.elevation?.state;
  }

  getLoginResult(): Promise<boolean> {
    return this.loginResult ? firstValueFrom(this.loginResult) : Promise.resolve(false);
  }

  getElevatedScopeResult(state: string): Promise<boolean> {
    return this.elevation?.state === state ? firstValueFrom(this.elevation.result) : Promise.resolve(false);
  }

  hasElevatedScopes(scopes: readonly OAuthScope[]): boolean {
    const token = this.getElevatedAccessToken();
    const granted = token ? decodeJwt(token, this.now()).scope : undefined;
    return granted !== undefined && scopes.every((scope) => granted.split(' ').includes(scope));
  }

  clearElevatedAccessToken(): void {
    this.elevation = undefined;
    this.clientStorage.clearElevatedAccessToken();
  }

  isAuthenticated(): boolean {
    return !!this.clientStorage.getAccessToken();
  }

  /** The token of the session as it is, the elevated one first. */
  getStoredToken(): string | null {
    return this.getElevatedAccessToken() ?? this.clientStorage.getAccessToken();
  }

  isTokenExpired(): boolean {
    const token = this.getStoredToken();
    return !token || !this.isUsable(token);
  }

  /** The token to send, renewed first when it has expired and in the background when half its life is over. */
  async getAccessToken(): Promise<string> {
    const token = this.getStoredToken();
    if (!token || !this.isUsable(token)) return this.refreshTokens();
    const accessToken = this.clientStorage.getAccessToken();
    if (accessToken && isPastHalfLife(accessToken, this.now())) this.refreshTokens().catch(() => undefined);
    return token;
  }

  /** The stored token at once; when it has expired, the next caller gets a new one. */
  getAccessTokenSync(): string | null {
    const token = this.getStoredToken();
    this.getAccessToken().catch(() => undefined);
    return token;
  }

  /** The provider takes a refresh token once: all who ask meanwhile, in other windows too, share one request. */
  refreshTokens(): Promise<string> {
    const staleToken = this.clientStorage.getAccessToken();
    this.refreshing ??= oneWindowAtATime('BX-refresh', () => this.retrieveNewToken(staleToken)).finally(
      () => (this.refreshing = undefined),
    );
    return this.refreshing;
  }

  /** The token to send in place of one that the server has refused. */
  async replaceToken(refused: string): Promise<string> {
    if (refused === this.clientStorage.getElevatedAccessToken()) this.clientStorage.clearElevatedAccessToken();
    const token = this.getStoredToken();
    return token && token !== refused ? token : this.refreshTokens();
  }

  async revokeRefreshToken(token: string): Promise<void> {
    await postJson(getRevocationUrl(this.config), { client_id: `${this.config.clientId}`, token });
  }

  async clearAll(revoke = false): Promise<void> {
    const refreshToken = this.clientStorage.getRefreshToken();
    this.clientStorage.clear();
    this.elevation = undefined;
    this.owner.renew();
    if (revoke && refreshToken) await this.revokeRefreshToken(refreshToken).catch(() => undefined);
  }

  retrieveExport(): ExportedSession | undefined {
    const accessToken = this.clientStorage.getAccessToken();
    if (!accessToken) return undefined;
    const { domain = '', clientId = '', version = '' } = this.config;
    return { accessToken, refreshToken: this.clientStorage.getRefreshToken() ?? undefined, domain, clientId, version };
  }

  /**
   * Takes over a session that a link brings, for this tab alone. False leaves everything as it was: the link names a provider
   * that is none of ours, and it would get the next refresh token.
   */
  import({ accessToken, refreshToken, ...config }: ExportedSession): boolean {
    if (!this.identityProviders.some((origin) => `${config.domain}/`.startsWith(`${origin}/`))) {
      console.warn('BxAuthService: refused a session of an unknown identity provider');
      return false;
    }
    beginOwnSession();
    this.setImportedConfig(config);
    this.clientStorage.setAccessToken(accessToken);
    if (refreshToken) {
      this.clientStorage.setRefreshToken(refreshToken);
      this.config = { ...this.config, useRefreshTokens: true };
    }
    this.owner.renew();
    this.configured = true;
    return true;
  }

  private setImportedConfig({ domain, version, clientId }: ImportedConfig): void {
    this.config = { ...this.config, domain, version, clientId };
    this.clientStorage.setImportedConfig({ domain, version, clientId });
  }

  private async retrieveTokensFromCode(code: string, verifier: string): Promise<GrantedTokens> {
    const { clientId, redirectUri, audience } = this.config;
    return this.askTokens({
      client_id: `${clientId}`,
      grant_type: 'authorization_code',
      code,
      redirect_uri: `${redirectUri}`,
      audience: `${audience}`,
      code_verifier: verifier,
    });
  }

  private async retrieveElevatedToken(code: string, verifier: string): Promise<string> {
    const { access_token: token } = await this.retrieveTokensFromCode(code, verifier);
    if (!this.isOfSameUser(token)) throw new Error('A different user was detected for the elevated permissions');
    return token;
  }

  private async retrieveNewToken(staleToken: string | null): Promise<string> {
    const token = this.clientStorage.getAccessToken();
    if (token && token !== staleToken && this.isUsable(token)) return token;

    if (!this.config.useRefreshTokens) throw new Error('Authentication expired and no new token can be retrieved');
    const refreshToken = this.clientStorage.getRefreshToken();
    if (!refreshToken) throw new Error('Authentication expired and no new token can be retrieved, no refresh');
    const clientId = this.clientStorage.getClientId() ?? this.config.clientId;
    const answer = await this.askTokens({
      client_id: `${clientId}`,
      grant_type: 'refresh_token',
      refresh_token: refreshToken,
    });
    if (this.clientStorage.getRefreshToken() !== refreshToken) throw new Error('The session ended meanwhile');
    this.storeTokens(answer, clientId);
    return answer.access_token;
  }

  private storeTokens(answer: GrantedTokens, clientId = ''): void {
    this.clientStorage.setAuthenticationResponse(answer, clientId);
    this.owner.renew();
  }

  /** By the clock of the provider, which made the tokens. */
  private now(): number {
    return Date.now() + this.clientStorage.getClockLag();
  }

  private isUsable(token: string): boolean {
    return isUsableJwt(token, this.now());
  }

  private async askTokens(parameters: Record<string, string>): Promise<GrantedTokens> {
    const answer = await postForm<TokenAnswer>(getTokenUrl(this.config), parameters);
    if (!answer.access_token) throw new RequestFailure('broken', 'No access token was retrieved');
    return { ...answer, access_token: answer.access_token };
  }

  /** Forgets one that has expired or is of somebody who has logged off in another tab: requests would be refused. */
  private getElevatedAccessToken(): string | null {
    const token = this.clientStorage.getElevatedAccessToken();
    if (!token || (this.isUsable(token) && this.isOfSameUser(token))) return token;
    this.clientStorage.clearElevatedAccessToken();
    return null;
  }

  private isOfSameUser(token: string): boolean {
    const user = readClaims(this.clientStorage.getAccessToken() ?? '')?.sub;
    return !!user && user === readClaims(token)?.sub;
  }
}

function falseWhenRefused(error: unknown): false {
  if (error instanceof ProviderRefusal) return false;
  throw error;
}

/** Windows of the same browser share the stored tokens. None waits for another longer than for the provider. */
async function oneWindowAtATime<T>(name: string, work: () => Promise<T>): Promise<T> {
  if (!('locks' in navigator)) return work();
  const waiting = new AbortController();
  const timer = setTimeout(
    () => waiting.abort(new RequestFailure('late', `Waited too long for ${name}`)),
    providerTimeLimit,
  );
  return navigator.locks.request(name, { signal: waiting.signal }, () => {
    clearTimeout(timer);
    return work();
  });
}
