import { Injectable, signal, type WritableSignal } from '@angular/core';

/** Keeps what the homes show while other screens are open, so that they aren't empty while it is read anew. */
@Injectable({ providedIn: 'root' })
export class LastShown {
  private readonly shown = new Map<string, WritableSignal<unknown>>();

  /** Nothing until the first answer has been put there. */
  of<Value>(what: string, person: number): WritableSignal<Value | undefined> {
    const key = `${what} ${person}`;
    const kept = this.shown.get(key) ?? signal<unknown>(undefined);
    this.shown.set(key, kept);
    return kept as WritableSignal<Value | undefined>;
  }
}
