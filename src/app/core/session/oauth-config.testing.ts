import type { OAuthConfig } from './oauth-config';
import { OAuthScope } from './oauth-scope';

/** An identity provider, as tests know it. */
export const testedConfig: OAuthConfig = {
  clientId: 'client',
  audience: 'https://api.example/',
  domain: 'https://login.example',
  redirectUri: 'https://app.example/login?brand=brellix',
  scope: [OAuthScope.Candidate],
  version: 'oauth',
  useRefreshTokens: true,
  allowLogs: true,
};
