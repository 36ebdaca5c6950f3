import { InjectionToken } from '@angular/core';
import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import { apiHosts, backOfficeIdentityProvider, identityProviders } from '../settings/build-settings';

/** Origins of the identity providers whose sessions a link may bring. */
export const IDENTITY_PROVIDERS = new InjectionToken<readonly string[]>('IDENTITY_PROVIDERS', {
  factory: () => {
    const { local, ...others } = identityProviders;
    const isLocal = appStorage().getItem(StorageKey.serverUrl) === apiHosts.local;
    return [...Object.values(others), ...(isLocal ? [local] : [])]
      .map(({ domain }) => domain)
      .concat(backOfficeIdentityProvider);
  },
});
