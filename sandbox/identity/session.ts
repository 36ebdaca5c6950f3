import { StorageKey } from '#core/common/app/storage-keys';
import { brands, identityProviders } from '#core/settings/build-settings';
import type { Sandbox } from '../sandbox';
import { fullLanguage, type Person } from '../world/people';
import { findClient } from './clients';
import type { Grant } from './grants';

/** The provider's answer to a code or a refresh token. */
export function grantTokens(grant: Grant, { tokens, grants }: Sandbox) {
  const mayStay = grant.scope.includes('offline_access');
  return {
    access_token: tokens.issue(grant.login, grant.scope, grant.audience),
    ...(mayStay && { refresh_token: grants.addRefreshToken(grant) }),
    expires_in: tokens.lifetime,
    token_type: 'Bearer',
  };
}

/** What the browser of somebody who has signed in before keeps in its local storage. */
export function storedSession(person: Person, sandbox: Sandbox): Record<string, string> {
  const { id, role, brand } = person;
  const clientId = brands[brand].clientIds.test[role];
  const { access_token, refresh_token = '' } = grantTokens(
    {
      client: findClient(clientId)!,
      login: person,
      scope: `${role}:general offline_access`,
      audience: identityProviders.local.audience,
    },
    sandbox,
  );
  return {
    'BX-accessToken': access_token,
    'BX-refreshToken': refresh_token,
    // That of somebody who was here before would have the refresh token refused.
    'BX-clientId': clientId,
    [StorageKey.userId]: String(id),
    [StorageKey.userDomain]: role,
    [StorageKey.brand]: brand,
    [StorageKey.language]: fullLanguage(person),
    USER_notFirstTime: 'true',
  };
}
