import { SessionStorageKey } from '#core/common/app/storage-keys';

/** What somebody has begun to write to several people. Neither a way back nor a reload loses it. */
export interface BroadcastDraft {
  readonly text: string;
  readonly selectedCandidateIds: readonly number[];
  readonly allCandidateIds: readonly number[];
}

export function readBroadcastDraft(): BroadcastDraft | undefined {
  const stored = sessionStorage.getItem(SessionStorageKey.broadcast);
  return stored ? (JSON.parse(stored) as BroadcastDraft) : undefined;
}

export function keepBroadcastDraft(draft: BroadcastDraft): void {
  try {
    sessionStorage.setItem(SessionStorageKey.broadcast, JSON.stringify(draft));
  } catch {
    // A full storage keeps nobody from writing.
  }
}

export function forgetBroadcastDraft(): void {
  sessionStorage.removeItem(SessionStorageKey.broadcast);
}
