import { testedConfig as config } from './oauth-config.testing';
import { OAuthPrompt } from './oauth-prompt';
import { OAuthScope } from './oauth-scope';
import * as addresses from './provider-addresses';

const login = { prompt: OAuthPrompt.Login, challenge: 'abc' };
const client = 'redirect_uri=https://app.example/login?brand=brellix&client_id=client&audience=https://api.example/';
const code = 'response_type=code&response_mode=query';
const challenge = 'code_challenge=abc&code_challenge_method=S256';

it.each([
  [
    'a login in a language',
    addresses.getLoginAddress(config, { ...login, prompt: OAuthPrompt.Default, locale: 'nl' }),
    `oauth/authorize?${client}&scope=candidate:general%20offline_access&${code}&${challenge}&ui_locales=nl`,
  ],
  [
    'a login without tokens to renew it',
    addresses.getLoginAddress({ ...config, useRefreshTokens: false }, login),
    `oauth/authorize?${client}&scope=candidate:general&${code}&prompt=login&${challenge}`,
  ],
  [
    'a new account',
    addresses.getSignupAddress(config, login, 'a+b&c@x.be'),
    `oauth/authorize?${client}&scope=candidate:general%20offline_access&${code}&prompt=login&${challenge}` +
      '&screen_hint=signup&login_hint=a%2Bb%26c%40x.be',
  ],
  [
    'a second login',
    addresses.getElevatedLoginAddress(config, {
      scopes: [OAuthScope.CandidateElevated],
      state: 'deleteAccount',
      challenge: 'abc',
    }),
    `authorize?${client}&scope=candidate:general%20candidate:elevated&${code}&state=deleteAccount&prompt=login&${challenge}`,
  ],
  [
    'a log-off',
    addresses.getLogoutAddress(config),
    'oauth/logout?post_logout_redirect_uri=https://app.example/login?brand=brellix',
  ],
  ['tokens', addresses.getTokenUrl(config), 'oauth/token'],
  ['the end of a token', addresses.getRevocationUrl(config), 'oauth/revoke'],
])('asks the provider for %s', (_, address, expected) => {
  expect(address).toBe(`https://login.example/${expected}`);
});
