import { appStorage } from '#core/common/app/app-storage';
import { SessionStorageKey, StorageKey } from '#core/common/app/storage-keys';

/** What somebody has begun to write to several people. Neither a way back nor a reload loses it. */
export interface BroadcastDraft {
  readonly text: string;
  readonly selectedCandidateIds: readonly number[];
  readonly allCandidateIds: readonly number[];
}

/** What is going out, and to whom it still has to. */
export interface Outgoing {
  /** The moment at which it was sent. */
  readonly id: number;
  readonly text: string;
  readonly candidates: readonly number[];
  /** The newest message of each conversation before. Empty until the first goes out. */
  readonly since: Readonly<Record<number, number>>;
}

type Written<Kept> = Kept & { readonly writer: string | null };
type Kept = Written<BroadcastDraft>;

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

/** The app may be closed meanwhile. What has reached everybody is forgotten. */
export function keepOutgoing(outgoing: Outgoing): void {
  const others = readOutgoing().filter(({ id }) => id !== outgoing.id);
  const kept = outgoing.candidates.length ? [...others, { ...outgoing, writer: readUser() }] : others;
  try {
    if (kept.length) appStorage().setItem(StorageKey.broadcast, JSON.stringify(kept));
    else appStorage().removeItem(StorageKey.broadcast);
  } catch {
    // It goes out all the same.
  }
}

export function readOutgoing(): readonly Outgoing[] {
  // An earlier version has kept one alone.
  const kept = [JSON.parse(appStorage().getItem(StorageKey.broadcast) ?? '[]')].flat() as Written<Outgoing>[];
  return kept.filter(({ writer }) => writer === readUser());
}

const readUser = () => appStorage().getItem(StorageKey.userId);
