import type { OAuthScope } from './oauth-scope';

/** How the app presents itself at the identity provider. */
export interface OAuthConfig {
  readonly clientId: string;
  readonly audience: string;
  /** Scheme and host of the provider, without a slash at the end. */
  readonly domain: string;
  readonly redirectUri: string;
  readonly scope: readonly OAuthScope[];
  /** Path segment of the provider's endpoints. */
  readonly version: string;
  readonly useRefreshTokens: boolean;
  readonly allowLogs: boolean;
}

/** What a session that comes from a back office says of its provider. */
export type ImportedConfig = Pick<OAuthConfig, 'domain' | 'version' | 'clientId'>;

export interface ExportedSession extends ImportedConfig {
  readonly accessToken: string;
  readonly refreshToken?: string;
}

/** The provider's answer to a code or a refresh token. */
export interface TokenAnswer {
  readonly access_token?: string;
  readonly id_token?: string;
  readonly refresh_token?: string;
}
