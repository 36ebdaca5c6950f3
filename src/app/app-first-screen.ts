import { appStorage } from './core/common/app/app-storage';
import { StorageKey } from './core/common/app/storage-keys';
import { UserDomain } from './core/common/identity/user-domain';

/** The person who is logged in sees their home first: it is fetched while the app itself still starts. */
export function fetchFirstScreen(): void {
  const screens: Partial<Record<string, () => Promise<unknown>[]>> = {
    [UserDomain.candidate]: () => [import('./app-candidate-routes'), import('./candidate/home/candidate-home-module')],
    [UserDomain.customer]: () => [import('./app-customer-routes'), import('./customer/home/customer-home-module')],
  };
  const domain = appStorage().getItem(StorageKey.userDomain) ?? '';
  // A failure shows again, and is told, when the router asks for the same files.
  for (const screen of screens[domain]?.() ?? []) screen.catch(() => undefined);
}
