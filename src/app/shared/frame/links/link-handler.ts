import { InjectionToken } from '@angular/core';
import type { UserDomain } from '#core/common/identity/user-domain';

/** A link into the app, as "invitepool-CODE-Bakery?utm_medium=qr". */
export interface Link {
  /** The whole text, without the app's scheme. */
  readonly text: string;
  /** What stands between the hyphens, without the query. The first one is the kind of link. */
  readonly words: readonly string[];
  /** It came as an address of the web. */
  readonly isDynamic: boolean;
}

/** Runs where services can be injected. */
type Open = (link: Link) => unknown;
type Openers = Partial<Record<UserDomain | 'visitor', Open>>;

/** What a kind of link does for each who may open it. Somebody without an entry has no use for it. */
export interface LinkHandler extends Openers {
  /** The first word, up to a slash. */
  readonly kind: string;
  /** Tells links of the same kind apart. */
  readonly fits?: (link: Link) => boolean;
  /** Addresses of the web may open it, too. */
  readonly dynamic?: boolean;
}

export const forEverybody = (open: Open): Openers => ({ candidate: open, customer: open, visitor: open });

/** The links that the features know. The tables are loaded when the first link comes. */
export const LINK_HANDLERS = new InjectionToken<readonly (() => Promise<readonly LinkHandler[]>)[]>('LINK_HANDLERS');
