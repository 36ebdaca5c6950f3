import { brandNames, brands, identityProviders, type Brand, type Role } from '#core/settings/build-settings';

/** An app that may send people here to sign in: one for each brand and role. */
export interface Client {
  readonly id: string;
  readonly brand: Brand;
  readonly role: Role;
}

const clients: readonly Client[] = brandNames.flatMap((brand) =>
  (['candidate', 'customer'] as const).map((role) => ({ id: brands[brand].clientIds.test[role], brand, role })),
);

/** Where the app runs on a developer's machine: the production build and the development server. */
const origins = [identityProviders.local.domain, 'http://localhost:4200'];

export function findClient(id: string | undefined): Client | undefined {
  return clients.find((client) => client.id === id);
}

/** People and their codes are sent back to the app's own pages only. */
export function isRegistered(address: string, client?: Client): boolean {
  return (client ? [client.brand] : brandNames)
    .flatMap((brand) => [...origins.map((origin) => `${origin}/login?brand=${brand}`), `${brand}://callback-oauth`])
    .includes(address);
}
