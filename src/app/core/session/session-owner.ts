import { DOCUMENT, inject, Injectable } from '@angular/core';
import { appStorage } from '../common/app/app-storage';
import { SessionStorageKey, StorageKey } from '../common/app/storage-keys';
import type { StackEntry } from '../navigation/brx-router';
import { readClaims } from './json-web-token';
import { OAuthClientStorage } from './oauth-client-storage';

const tokens = new OAuthClientStorage();
const byProvider = 'provider: ';
/** Many keys and requests can tell of the same change, and Chrome can crash a tab that is sent off for each of them. */
const timeToLeave = 5000;

/** Where somebody was whose session has ended without them, and the way back from there. */
interface Interruption {
  readonly owner: string;
  readonly address: string;
  readonly screens: readonly StackEntry[];
}

/**
 * Whose session this page runs with. In another tab somebody else may sign in or out: then this one begins anew
 * and never shows one person while it acts for another.
 */
@Injectable({ providedIn: 'root' })
export class SessionOwner {
  private readonly window = inject(DOCUMENT).defaultView;
  private owner = readOwner();
  private begun = -Infinity;

  /** After this page itself has signed somebody in or out. */
  renew(): void {
    this.owner = readOwner();
    if (this.owner) appStorage().removeItem(StorageKey.interrupted);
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
    if (performance.now() - this.begun < timeToLeave) return;
    this.begun = performance.now();
    if (this.owner && this.owner === appStorage().getItem(StorageKey.interrupted)) this.keepPlace();
    this.window?.location.replace('/');
  }

  /** Before a log-off that nobody has asked for. Other tabs lose the same session, and learn here why. */
  rememberInterruption(): void {
    if (!this.owner.startsWith(byProvider) || this.hasChanged()) return;
    appStorage().setItem(StorageKey.interrupted, this.owner);
    this.keepPlace();
  }

  /** The last session of this tab has ended without its owner, and nobody has signed in since. */
  wasInterrupted(): boolean {
    return !!appStorage().getItem(StorageKey.interrupted) && !!sessionStorage.getItem(SessionStorageKey.interrupted);
  }

  /** Where this tab was then, if the same person is back. It is told once. */
  takeInterruption(): Interruption | undefined {
    const kept = sessionStorage.getItem(SessionStorageKey.interrupted);
    if (!kept) return undefined;
    sessionStorage.removeItem(SessionStorageKey.interrupted);
    const interruption = JSON.parse(kept) as Interruption;
    return interruption.owner === readOwner() ? interruption : undefined;
  }

  private keepPlace(): void {
    const { href = '', origin = '' } = this.window?.location ?? {};
    const screens = JSON.parse(sessionStorage.getItem(SessionStorageKey.screens) ?? '[]') as readonly StackEntry[];
    const interruption: Interruption = { owner: this.owner, address: href.slice(origin.length), screens };
    sessionStorage.setItem(SessionStorageKey.interrupted, JSON.stringify(interruption));
  }
}

function readOwner(): string {
  const ticket = appStorage().getItem(StorageKey.userAccessToken);
  if (ticket) return ticket;
  const token = tokens.getAccessToken();
  return token ? `${byProvider}${readClaims(token)?.sub}` : '';
}
