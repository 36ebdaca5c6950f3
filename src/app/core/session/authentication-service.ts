import { inject, Injectable, Injector } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import type { UserDomain } from '../common/identity/user-domain';
import { NativePluginService } from '../native/native-plugin-service';
import { InAppBrowser } from '../navigation/in-app-browser';
import type { Stage } from '../settings/build-settings';
import { RequestFailure } from '../transport/request-failure';
import { logAuthentication } from './authentication-log';
import { BxAuthService } from './bx-auth-service';
import { ElevatedLogin } from './elevated-login';
import type { OAuthConfig } from './oauth-config';
import type { OAuthPrompt } from './oauth-prompt';
import type { OAuthScope } from './oauth-scope';
import { getOAuthSettings } from './oauth-settings';
import { getLoginHint } from './provider-addresses';
import { ProviderRefusal } from './provider-requests';
import { SessionOwner } from './session-owner';

const bearer = 'Bearer ';
const registrationSeparator = '|||';

export interface NotificationTokenInfo {
  readonly notiToken: string;
  readonly userId: string;
}

/** The session: who is logged in, in which role, and with which header every request says so. */
@Injectable({ providedIn: 'root' })
export class AuthenticationService extends NativePluginService {
  private readonly brxApp = inject(BrxApp);
  private readonly bxAuthService = inject(BxAuthService);
  private readonly elevatedLogin = inject(ElevatedLogin);
  private readonly owner = inject(SessionOwner);
  private userRegistrationId?: string;

  constructor() {
    super(inject(Injector), 'authentication');
    this.setConfig();
  }

  /** The header of a session on the older token, which goes before any other. */
  getFullAccessToken(): string | null {
    const token = this.getUserAccessToken();
    if (!token) return null;
    return token.startsWith(bearer) ? token : `BX ${token}`;
  }

  async getAuthenticationHeader(): Promise<string | null> {
    return this.getFullAccessToken() ?? withScheme(await this.getTokenAsync());
  }

  getAuthenticationHeaderSync(): string | null {
    return this.getFullAccessToken() ?? withScheme(this.getTokenSync());
  }

  /** Whether a request has to wait for a new token, or would be refused. */
  isTokenExpired(): boolean {
    return !this.getFullAccessToken() && this.isUserLoggedInWithOAuth() && this.bxAuthService.isTokenExpired();
  }

  setUserAccessToken(token: string): void {
    keep(appStorage(), StorageKey.userAccessToken, token);
    this.owner.renew();
  }

  getUserAccessToken(): string {
    const token = appStorage().getItem(StorageKey.userAccessToken) ?? '';
    return token.includes('|') || token.includes(bearer) ? token : '';
  }

  async getTokenAsync(): Promise<string | null> {
    if (!this.isUserLoggedInWithOAuth() || !this.loadAuth0Config()) return '';
    try {
      return await this.bxAuthService.getAccessToken();
    } catch (error) {
      // Unless the provider has refused the session, the old token may still do: the server decides.
      return error instanceof ProviderRefusal ? this.onAccessTokenError(error) : this.bxAuthService.getStoredToken();
    }
  }

  /**
   * The header with which a refused request may try once more. Null when the session is over. When the provider
   * can't be asked, nobody knows: that rejects.
   */
  async replaceAuthenticationHeader(refused: string): Promise<string | null> {
    if (this.getFullAccessToken() || !refused.startsWith(bearer) || !this.loadAuth0Config()) return null;
    try {
      return withScheme(await this.bxAuthService.replaceToken(refused.slice(bearer.length)));
    } catch (error) {
      if (error instanceof RequestFailure) throw error;
      return null;
    }
  }

  getTokenSync(): string | null {
    return this.isUserLoggedInWithOAuth() && this.loadAuth0Config() ? this.bxAuthService.getAccessTokenSync() : '';
  }

  async refreshToken(): Promise<void> {
    await this.bxAuthService.refreshTokens();
  }

  isUserLoggedInWithOAuth(): boolean {
    return this.bxAuthService.isAuthenticated();
  }

  get isLoggedIn(): boolean {
    return !!(this.getUserAccessToken() || this.bxAuthService.getAccessTokenSync()) && !!this.getDomain();
  }

  get userState(): UserDomain | undefined {
    return this.isLoggedIn ? this.getDomain() : undefined;
  }

  /** The person for whom somebody of the back office works. */
  getHijackedId(): string {
    return sessionStorage.getItem(StorageKey.actAs) ?? '';
  }

  setHijackedId(id: string): void {
    keep(sessionStorage, StorageKey.actAs, id);
  }

  /** Only the partner bank's pages may bring one. */
  getRavolaOneTimeToken(): string {
    if (!this.brxPlatformService.isRavola()) return '';
    return appStorage().getItem(StorageKey.ravolaOneTimeToken) ?? '';
  }

  clearRavolaOneTimeToken(): void {
    appStorage().removeItem(StorageKey.ravolaOneTimeToken);
  }

  getOAuthConfig(role: UserDomain | undefined): OAuthConfig | null {
    const stage = this.getStage();
    const brand = this.brxApp.brand;
    if (!stage || !brand || !role) return null;
    const settings = getOAuthSettings(stage, brand, role);
    const redirectUri = this.runsOnPage() ? settings.redirectUri : `${this.brxApp.getUrlScheme()}callback-oauth`;
    return { ...settings, redirectUri, allowLogs: !this.brxApp.isProductionApp() };
  }

  setConfig(role = this.getDomain()): { isSuccess: boolean } {
    if (role && role !== this.getDomain()) this.brxApp.setDomain(role);
    const config = this.getOAuthConfig(role);
    if (config) this.bxAuthService.setConfig(config);
    return { isSuccess: !!config };
  }

  loadAuth0Config(): boolean {
    return this.bxAuthService.enabled || this.setConfig().isSuccess;
  }

  /** For sessions of a provider that renews no token for us. */
  disableRefreshToken(): void {
    this.bxAuthService.setConfig({ ...this.bxAuthService.getConfig(), useRefreshTokens: false });
  }

  getDomain(): UserDomain | undefined {
    return (appStorage().getItem(StorageKey.userDomain) || undefined) as UserDomain | undefined;
  }

  setUserId(id: number): void {
    appStorage().setItem(StorageKey.userId, `${id}`);
  }

  getUserId(): number {
    const stored = appStorage().getItem(StorageKey.userId);
    if (stored) return Number(stored);
    const token = this.getUserAccessToken();
    if (!token) return -1;
    const id = this.getHijackedId() || (token.includes('|') ? token.split('|')[0] : '-1');
    return Number(id);
  }

  setNotificationToken(token: string): void {
    this.userRegistrationId = `${token}${registrationSeparator}${this.getUserId()}`;
    appStorage().setItem(StorageKey.userRegistrationId, this.userRegistrationId);
  }

  getNotificationTokenInfo(): NotificationTokenInfo | undefined {
    this.userRegistrationId = appStorage().getItem(StorageKey.userRegistrationId) ?? this.userRegistrationId;
    if (!this.userRegistrationId) return undefined;
    const [notiToken, userId] = this.userRegistrationId.split(registrationSeparator);
    return { notiToken, userId };
  }

  /** Opens the login page of the identity provider. By default it asks everybody, also whom it still knows. */
  async login(loginHint?: string, prompt?: OAuthPrompt): Promise<void> {
    if (!this.bxAuthService.enabled) return;
    const url = await this.bxAuthService.getLoginUrl(prompt, this.brxApp.getLanguageWithoutCountry());
    console.log('Url to open', url);
    await this.injector.get(InAppBrowser).open({ url: url + getLoginHint(loginHint), windowName: '_self' });
  }

  async setCode(code: string, role?: UserDomain): Promise<boolean> {
    if (!this.isConfiguredFor(role) || !(await this.bxAuthService.setCode(code))) return false;
    // The stored id may be of the person who was signed in before.
    appStorage().removeItem(StorageKey.userId);
    return true;
  }

  /** Takes the code of an elevated login. The state that comes with it has to be the one we sent. */
  async setElevatedCode(code: string, state: string, role?: UserDomain): Promise<boolean> {
    if (!this.bxAuthService.isElevatedState(state) || !this.isConfiguredFor(role)) return false;
    return this.bxAuthService.setElevatedCode(code);
  }

  /** True when a sensitive action may go on; asks the person to log in once more when it has to. */
  async getElevatedPermissions(scopes: readonly OAuthScope[], state = 'unnamed'): Promise<boolean> {
    const reason = this.getReasonWithoutElevation();
    if (reason) logAuthentication(reason);
    if (reason || this.bxAuthService.hasElevatedScopes(scopes)) return true;
    return this.elevatedLogin.open(scopes, state, this.brxApp.getLanguageWithoutCountry());
  }

  /** False when the person doesn't log in once more: then nothing is sent. The right to send ends with the answer. */
  async withElevatedPermissions(scope: OAuthScope, state: string, send: () => Promise<unknown>): Promise<boolean> {
    if (!(await this.getElevatedPermissions([scope], state))) return false;
    try {
      await send();
      return true;
    } finally {
      this.clearElevatedPermissions();
    }
  }

  clearElevatedPermissions(): void {
    this.bxAuthService.clearElevatedAccessToken();
  }

  clearAll(): Promise<void> {
    return this.bxAuthService.clearAll(true);
  }

  onAccessTokenError(error: unknown): null {
    console.error('AuthenticationService', error);
    this.owner.rememberInterruption();
    this.brxApp.logOff();
    return null;
  }

  private getReasonWithoutElevation(): string | undefined {
    if (!this.bxAuthService.enabled) return 'elevated permissions arent enabled yet';
    if (!this.isUserLoggedInWithOAuth()) return 'No elevated permissions needed since not logged in with oAuth';
    if (this.getHijackedId()) return 'During a hijack session elevated permissions are assumed';
    return undefined;
  }

  private isConfiguredFor(role?: UserDomain): boolean {
    return this.bxAuthService.enabled || this.setConfig(role).isSuccess;
  }

  /** The last one that holds: a host can belong to another stage than the app id. */
  private getStage(): Stage | undefined {
    if (this.brxApp.isLocalApp()) return 'local';
    if (this.brxApp.isTestApp()) return 'test';
    if (this.brxApp.isStagingApp()) return 'staging';
    return this.brxApp.isProductionApp() ? 'production' : undefined;
  }

  private runsOnPage(): boolean {
    return !this.brxPlatformService.isNative() && !this.brxPlatformService.isRavola();
  }
}

function withScheme(token: string | null): string | null {
  return token ? bearer + token : null;
}

function keep(storage: Storage, key: string, value: string): void {
  if (value) storage.setItem(key, value);
  else storage.removeItem(key);
}
