import { brands, identityProviders } from '#core/settings/build-settings';
import type { Sandbox } from '../sandbox';
import { fullLanguage, type Person } from '../world/people';

const backOffice = 9001;

/** The part of an address behind the app's origin with which the back office opens it as somebody else. */
export function handOver(person: Person, { tokens }: Sandbox, platform = 'web'): string {
  const { id, role, brand } = person;
  const session = new URLSearchParams({
    platform,
    brand,
    language: fullLanguage(person),
    domain: role,
    actAs: String(id),
    ci: brands[brand].clientIds.test[role],
    do: identityProviders.local.domain,
    at: tokens.issue({ id: backOffice, role }, 'backoffice:general'),
    ve: 'oauth',
  });
  return `/login?${session}`;
}
