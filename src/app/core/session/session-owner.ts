import { DOCUMENT, inject, Injectable } from '@angular/core';
import { appStorage } from '../common/app/app-storage';
import { SessionStorageKey, StorageKey } from '../common/app/storage-keys';
import { readClaims } from './json-web-token';
import { OAuthClientStorage } from './oauth-client-storage';

const tokens = new OAuthClientStorage();

interface Interruption {
  readonly user: string;
  readonly address: string;
}

/**
 * Whose session this page runs with. In another tab somebody else may sign in or out: then this one begins anew
 * and never shows one person while it acts for another.
 */
@Injectable({ providedIn: 'root' })
export class SessionOwner {
  private readonly window = inject(DOCUMENT).defaultView;
  private owner = readOwner();

  /** After this page itself has signed somebody in or out. */
  renew(): void {
    this.owner = readOwner();
  }

  hasChanged(): boolean {
    return this.owner !== readOwner();
  }

  watch(): void {
    const check = () => this.hasChanged() && this.beginAnew();
    // Pages that sleep in the background miss the change of the storage.
    for (const sign of ['storage', 'pageshow', 'focus']) this.window?.addEventListener(sign, check);
  }

  beginAnew(): void {
    this.window?.location.replace('/');
  }

  /** Before a log-off that nobody has asked for. */
  rememberInterruption(): void {
    const user = readUser();
    if (!user || this.hasChanged() || !this.window) return;
    const { href, origin } = this.window.location;
    const interruption: Interruption = { user, address: href.slice(origin.length) };
    sessionStorage.setItem(SessionStorageKey.interrupted, JSON.stringify(interruption));
  }

  /** The last session of this tab has ended without its owner. */
  wasInterrupted(): boolean {
    return !!sessionStorage.getItem(SessionStorageKey.interrupted);
  }

  /** The screen below a home at which it has ended, if the same person is back in the same role. It is told once. */
  takeInterruptedScreen(home: string): string | undefined {
    const kept = sessionStorage.getItem(SessionStorageKey.interrupted);
    if (!kept) return undefined;
    sessionStorage.removeItem(SessionStorageKey.interrupted);
    const { user, address } = JSON.parse(kept) as Interruption;
    const [role] = home.split('/');
    return user === readUser() && address.startsWith(`/${role}/`) ? address.slice(1) : undefined;
  }
}

function readOwner(): string {
  const ticket = appStorage().getItem(StorageKey.userAccessToken);
  if (ticket) return ticket;
  return tokens.getAccessToken() ? `provider: ${readUser()}` : '';
}

/** As the identity provider calls them. */
function readUser(): string | undefined {
  return readClaims(tokens.getAccessToken() ?? '')?.sub;
}
