import { DOCUMENT, inject, Injectable } from '@angular/core';
import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import { readClaims } from './json-web-token';
import { OAuthClientStorage } from './oauth-client-storage';

const tokens = new OAuthClientStorage();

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
}

function readOwner(): string {
  const ticket = appStorage().getItem(StorageKey.userAccessToken);
  if (ticket) return ticket;
  const token = tokens.getAccessToken();
  return token ? `provider: ${readClaims(token)?.sub}` : '';
}
