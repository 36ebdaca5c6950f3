import { effect, signal, type WritableSignal } from '@angular/core';
import type { SessionStorageKey } from '#core/common/app/storage-keys';
import { PoolTypePill } from './pool-types';

/** The pill of the last visit, and the one that the next begins with. */
export function keptPill(key: SessionStorageKey): WritableSignal<PoolTypePill> {
  const stored = sessionStorage.getItem(key);
  const pill = signal<PoolTypePill>(Object.values(PoolTypePill).find((one) => one === stored) ?? PoolTypePill.All);
  effect(() => sessionStorage.setItem(key, pill()));
  return pill;
}
