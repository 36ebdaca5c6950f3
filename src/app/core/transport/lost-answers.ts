import { Injectable } from '@angular/core';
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
 * Whatever was sent without an answer may have arrived. Before the same goes out again, even from another screen, we
 * look for it: nobody gets a job or an offer twice.
 */
@Injectable({ providedIn: 'root' })
export class LostAnswers {
  /** The details with which they went out, by their content. */
  private readonly unanswered = new Map<string, string>();
  /** What is accounted for can't be the one that got lost. */
  private readonly answered = new Set<string>();

  async send<Sent extends object>({ content, details, send, find }: Sending<Sent>): Promise<Sent> {
    const key = JSON.stringify(content);
    const current = JSON.stringify(details ?? null);
    const before = this.unanswered.get(key);
    const found = before === undefined ? undefined : await find();
    if (found && !this.answered.has(nameOf(key, found))) {
      this.settle(key, found);
      // Whoever presses again after this wants a second one.
      if (before !== current) throw new Refusal([{ message: 'CreateJob.sentBeforeChange' }]);
      return found;
    }
    try {
      const sent = await send();
      this.settle(key, sent);
      return sent;
    } catch (error) {
      if (error instanceof Refusal) this.unanswered.delete(key);
      else this.unanswered.set(key, current);
      throw error;
    }
  }

  private settle(key: string, sent: object): void {
    this.unanswered.delete(key);
    if ('id' in sent) this.answered.add(nameOf(key, sent));
  }
}

const nameOf = (key: string, sent: { readonly id?: unknown }): string => `${sent.id} ${key}`;
