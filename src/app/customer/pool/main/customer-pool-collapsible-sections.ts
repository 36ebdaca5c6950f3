import { Injectable, signal } from '@angular/core';
import { StorageKey } from '#core/common/app/storage-keys';
import type { Glyph } from '#design-system/icon/glyphs';
import type { PoolMembersView } from '#domain/pool/pool-members-view';

interface PoolSection {
  readonly id: Exclude<keyof PoolMembersView, 'isEmpty'>;
  readonly icon: Glyph;
  readonly title: string;
  readonly subtitle: string;
  /** Sections with the same place never show together, and reuse each other's rows. */
  readonly place: 'ready' | 'missing' | 'blocked';
  /** Where it says "N" while the section is closed. */
  readonly key: StorageKey;
}

/** In the order of the screen. */
export const poolSections: readonly PoolSection[] = [
  {
    id: 'favorites',
    place: 'ready',
    icon: 'heart',
    title: 'tk.customerpool.favorites.title',
    subtitle: 'tk.customerpool.favorites.subtitle',
    key: StorageKey.showCustomerPoolFavorites,
  },
  {
    id: 'payroll',
    place: 'ready',
    icon: 'euro-sign',
    title: 'tk.customerpool.payroll.title',
    subtitle: 'tk.customerpool.payroll.subtitle',
    key: StorageKey.showCustomerPoolPayroll,
  },
  {
    id: 'potentials',
    place: 'ready',
    icon: 'sparkles',
    title: 'tk.customerpool.potentials.title',
    subtitle: 'tk.customerpool.potentials.subtitle',
    key: StorageKey.showCustomerPoolPotentials,
  },
  {
    id: 'readyToWork',
    place: 'ready',
    icon: 'user-check',
    title: 'tk.customerpool.contractready.title',
    subtitle: 'tk.customerpool.contractready.subtitle',
    key: StorageKey.showContractReadyCandidates,
  },
  {
    id: 'missingItems',
    place: 'missing',
    icon: 'comment-dots',
    title: 'tk.customerpool.missinginfo.title',
    subtitle: 'tk.customerpool.missinginfo.subtitle',
    key: StorageKey.showCandidatesWithMissingItems,
  },
  {
    id: 'blocked',
    place: 'blocked',
    icon: 'diamond-exclamation',
    title: 'tk.customerpool.blocked.title',
    subtitle: 'tk.customerpool.blocked.subtitle',
    key: StorageKey.showBlockedCandidates,
  },
];

/** Which parts of the list the customer has folded away. The device remembers it. */
@Injectable()
export class CustomerPoolCollapsibleSections {
  private readonly closed = signal<ReadonlySet<StorageKey>>(
    new Set(poolSections.flatMap(({ key }) => (localStorage.getItem(key) === 'N' ? key : []))),
  );

  isOpen({ key }: PoolSection): boolean {
    return !this.closed().has(key);
  }

  toggle({ key }: PoolSection): void {
    const closed = new Set(this.closed());
    if (closed.delete(key)) localStorage.removeItem(key);
    else {
      closed.add(key);
      localStorage.setItem(key, 'N');
    }
    this.closed.set(closed);
  }
}
