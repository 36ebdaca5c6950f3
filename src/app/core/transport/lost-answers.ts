import { inject, Injectable } from '@angular/core';
import { BX_ACTIVE_USER } from '../app-context/active-user';
import { SessionStorageKey } from '../common/storage-keys';
import { toSha256 } from '../session/pkce';
import { Refusal } from './refusal';

/** Something new that goes out: a job, a vacancy or an offer. */
export interface Sending<Sent> {
  /** The same for two that can only be one and the same. */
  readonly content: unknown;
  /** What may have changed before the second press, like who is invited. */
  readonly details?: unknown;
  readonly send: () => Promise<Sent>;
  /** The newest with this content that has arrived. */
  readonly find: () => Promise<Sent | undefined>;
}

/**
 * Whatever was sent without an answer may have arrived. Before the same goes out again, even from another screen or
 * after a reload, we look for it: nobody gets a job or an offer twice.
 */
@Injectable({ providedIn: 'root' })
export class LostAnswers {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly kept = JSON.parse(sessionStorage.getItem(SessionStorageKey.lostAnswers) ?? '[[],[]]') as Kept;
  /** The details with which they went out, by their content. */
  private readonly unanswered = new Map(this.kept[0]);
  /** What is accounted for can't be the one that got lost. */
  private readonly answered = new Set(this.kept[1]);

  /** Whoever leaves the screen while this goes on, and sends the same again, waits for the same answer. */
  private readonly running = new Map<string, Promise<object>>();

  async send<Sent extends object>(sending: Sending<Sent>): Promise<Sent> {
    const [key, details] = await Promise.all([this.digest(sending.content), this.digest(sending.details)]);
    const sameAsBefore = this.running.get(key + details);
    if (sameAsBefore) return sameAsBefore as Promise<Sent>;
    const sent = this.sendAnew(key, details, sending);
    this.running.set(key + details, sent);
    return sent.finally(() => this.running.delete(key + details));
  }

  private async sendAnew<Sent extends object>(key: string, details: string, sending: Sending<Sent>): Promise<Sent> {
    const before = this.unanswered.get(key);
    const found = before === undefined ? undefined : await sending.find();
    if (found && !this.answered.has(nameOf(key, found))) {
      this.settle(key, found);
      // Whoever presses again after this wants a second one.
      if (before !== details) throw new Refusal([{ message: 'CreateJob.sentBeforeChange' }]);
      return found;
    }
    // Before the answer: whoever gets tired of waiting may reload the page.
    this.unanswered.set(key, details);
    this.keep();
    try {
      const sent = await sending.send();
      this.settle(key, sent);
      return sent;
    } catch (error) {
      if (error instanceof Refusal) this.unanswered.delete(key);
      this.keep();
      throw error;
    }
  }

  private settle(key: string, sent: object): void {
    this.unanswered.delete(key);
    if ('id' in sent) this.answered.add(nameOf(key, sent));
    this.keep();
  }

  private keep(): void {
    const kept: Kept = [[...this.unanswered], [...this.answered]];
    try {
      sessionStorage.setItem(SessionStorageKey.lostAnswers, JSON.stringify(kept));
    } catch {
      // A full storage must not make a failure of what has gone out.
    }
  }

  /** Stands for what somebody sends, which is nobody else's business. */
  private digest(sent: unknown): Promise<string> {
    return toSha256(JSON.stringify([this.activeUser.id, sent]));
  }
}

type Kept = readonly [unanswered: readonly (readonly [string, string])[], answered: readonly string[]];

const nameOf = (key: string, sent: { readonly id?: unknown }): string => `${sent.id} ${key}`;
