import type { OAuthConfig } from './oauth-config';
import { OAuthPrompt } from './oauth-prompt';
import type { OAuthScope } from './oauth-scope';

type Config = Partial<OAuthConfig>;

interface Login {
  readonly prompt: OAuthPrompt;
  /** Of the secret with which the code is exchanged. */
  readonly challenge: string;
  /** The language of the login page, such as "nl". */
  readonly locale?: string;
}

interface SecondLogin extends Omit<Login, 'prompt'> {
  readonly scopes: readonly OAuthScope[];
  /** Comes back with the code. */
  readonly state: string;
}

export function getLoginAddress(config: Config, { prompt, challenge, locale }: Login): string {
  const scopes = config.useRefreshTokens ? ['offline_access'] : [];
  return (
    getAuthorizeAddress(config, `/${config.version}`, scopes) +
    promptPart(prompt) +
    challengePart(challenge) +
    getLocalePart(locale)
  );
}

/** The login page opens at the form for a new account. */
export function getSignupAddress(config: Config, login: Login, loginHint?: string): string {
  return `${getLoginAddress(config, login)}&screen_hint=signup${getLoginHint(loginHint)}`;
}

/** A second login, for a sensitive action. The provider offers it outside the versions. */
export function getElevatedLoginAddress(config: Config, { scopes, state, challenge, locale }: SecondLogin): string {
  return (
    `${getAuthorizeAddress(config, '', scopes)}&state=${state}` +
    promptPart(OAuthPrompt.Login) +
    challengePart(challenge) +
    getLocalePart(locale)
  );
}

export function getLogoutAddress(config: Config, returnTo = config.redirectUri): string {
  return `${getEndpoint(config, 'logout')}?post_logout_redirect_uri=${returnTo}`;
}

export const getTokenUrl = (config: Config): string => getEndpoint(config, 'token');
export const getRevocationUrl = (config: Config): string => getEndpoint(config, 'revoke');

/** The address that a login form already shows. */
export function getLoginHint(loginHint?: string): string {
  return loginHint ? `&login_hint=${encodeURIComponent(loginHint)}` : '';
}

function getEndpoint({ domain, version }: Config, name: string): string {
  return `${domain}/${version}/${name}`;
}

function getAuthorizeAddress(config: Config, version: string, moreScopes: readonly string[]): string {
  const { domain, redirectUri, clientId, audience, scope = [] } = config;
  return (
    `${domain}${version}/authorize?redirect_uri=${redirectUri}&client_id=${clientId}&audience=${audience}` +
    `&scope=${[...scope, ...moreScopes].join('%20')}&response_type=code&response_mode=query`
  );
}

function promptPart(prompt: OAuthPrompt): string {
  return prompt === OAuthPrompt.Default ? '' : `&prompt=${prompt}`;
}

function challengePart(challenge: string): string {
  return `&code_challenge=${challenge}&code_challenge_method=S256`;
}

function getLocalePart(locale?: string): string {
  return locale ? `&ui_locales=${locale}` : '';
}
