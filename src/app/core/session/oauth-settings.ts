import type { UserDomain } from '../common/identity/user-domain';
import { brands, identityProviders, type Brand, type Stage } from '../settings/build-settings';
import type { OAuthConfig } from './oauth-config';
import { OAuthScope } from './oauth-scope';

const scopes = { candidate: [OAuthScope.Candidate], customer: [OAuthScope.Customer] } as const;

/** The settings for a stage, brand and role, with the page of the web app as the way back. */
export function getOAuthSettings(stage: Stage, brand: Brand, role: UserDomain): OAuthConfig {
  return {
    ...identityProviders[stage],
    clientId: brands[brand].clientIds[stage === 'local' ? 'test' : stage][role],
    redirectUri: `${location.origin}/login?brand=${brand}`,
    scope: scopes[role],
    version: 'oauth',
    useRefreshTokens: true,
    allowLogs: true,
  };
}
