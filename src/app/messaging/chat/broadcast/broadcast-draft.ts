import { appStorage } from '#core/common/app/app-storage';
import { SessionStorageKey, StorageKey } from '#core/common/app/storage-keys';

/** What somebody has begun to write to several people. Neither a way back nor a reload loses it. */
export interface BroadcastDraft {
  readonly text: string;
  readonly selectedCandidateIds: readonly number[];
  readonly allCandidateIds: readonly number[];
}

interface Kept extends BroadcastDraft {
  readonly writer: string | null;
}

/** In another tab a colleague may have logged in since, who doesn't read it. */
export function readBroadcastDraft(): BroadcastDraft | undefined {
  const kept = JSON.parse(sessionStorage.getItem(SessionStorageKey.broadcast) ?? 'null') as Kept | null;
  return kept?.writer === readUser() ? kept : undefined;
}

export function keepBroadcastDraft(draft: BroadcastDraft): void {
  try {
    const kept: Kept = { ...draft, writer: readUser() };
    sessionStorage.setItem(SessionStorageKey.broadcast, JSON.stringify(kept));
  } catch {
    // A full storage keeps nobody from writing.
  }
}

export function forgetBroadcastDraft(): void {
  sessionStorage.removeItem(SessionStorageKey.broadcast);
}

const readUser = () => appStorage().getItem(StorageKey.userId);
