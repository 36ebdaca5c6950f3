import { computed, signal } from '@angular/core';
import { type Observable } from 'rxjs';
import { answerOf } from '#core/transport/answer-of';

export interface Skill {
  readonly id: number;
  readonly name: string;
  /** One to five stars, 0 without any. */
  readonly score: number;
}

/** The stars of each skill that somebody has. */
export type Scores = ReadonlyMap<number, number>;

interface Change {
  readonly id: number;
  /** None takes the skill off the list. */
  readonly score?: number;
}

/**
 * Skills out of a list of all there are. Each save replaces what the backend has, so changes are sent one after
 * another. They show at once; one that fails is taken back, the others stay.
 */
export class SkillList {
  private readonly all = signal<readonly { readonly id: number; readonly name: string }[]>([]);
  private readonly stored = signal<Scores>(new Map());
  private readonly unsent = signal<readonly Change[]>([]);
  private queue: Promise<unknown> = Promise.resolve();

  private readonly scores = computed(() => this.unsent().reduce(apply, this.stored()));
  readonly rated = computed<readonly Skill[]>(() =>
    this.all().flatMap(({ id, name }) => {
      const score = this.scores().get(id);
      return score === undefined ? [] : { id, name, score };
    }),
  );
  readonly others = computed(() => this.all().filter(({ id }) => !this.scores().has(id)));

  constructor(private readonly save: (scores: Scores) => Observable<unknown>) {}

  fill(all: readonly { readonly id: number; readonly name: string }[], scores: Iterable<readonly [number, number]>) {
    this.all.set(all);
    this.stored.set(new Map(scores));
  }

  /** Rejects when the change could not be saved. */
  change(id: number, score?: number): Promise<void> {
    const change = { id, score };
    this.unsent.update((changes) => [...changes, change]);
    const sent = this.queue.then(() => this.send(change));
    this.queue = sent.catch(() => undefined);
    return sent;
  }

  private async send(change: Change): Promise<void> {
    const scores = apply(this.stored(), change);
    try {
      await answerOf(this.save(scores));
      this.stored.set(scores);
    } finally {
      this.unsent.update((changes) => changes.filter((one) => one !== change));
    }
  }
}

function apply(scores: Scores, { id, score }: Change): Scores {
  const changed = new Map(scores);
  if (score === undefined) changed.delete(id);
  else changed.set(id, score);
  return changed;
}
