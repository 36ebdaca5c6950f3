import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { defer, firstValueFrom, type Observable, type ObservableInput, timeout } from 'rxjs';
import { BX_ACTIVE_USER } from '../app-context/active-user';
import { HttpStatus, isServerResponse } from '../common/wire/http-status';
import { SessionStorageKey } from '../common/app/storage-keys';
import { quietly } from '../errors/quietly';
import { Presses } from '../feedback/presses';
import { toSha256 } from '../session/pkce';
import { Left, Refusal, SentBefore } from './refusal';
import { isSessionOver, isUnanswered, RequestFailure } from './request-failure';

type Send<Answer> = () => Promise<Answer> | Observable<Answer>;
/** What stands for the answer, if people have what they wanted. */
type Find<Found> = () => Promise<Found | false | undefined>;

/** Something new that goes out: a job, a vacancy or an offer. */
export interface Sending<Answer, Sent> {
  /** The same for two that can only be one and the same, and for all that `find` can't tell apart. */
  readonly content: unknown;
  /** Who gets it: for others it is another one. */
  readonly people?: readonly number[];
  /** What may have changed before the second press, like who is invited. */
  readonly details?: unknown;
  readonly send: Send<Answer>;
  /** There can only be one: what has arrived stands, and nobody can want it twice. */
  readonly isUnique?: boolean;
  /** All that are there with this content, for any of these people. */
  readonly find: () => Promise<readonly Sent[]>;
}

/** What is there now. It gets less time than a request: somebody has pressed a button, and waits. */
export const look = <Found>(find: () => ObservableInput<Found>): Promise<Found> =>
  firstValueFrom(defer(find).pipe(timeout(5000)));

/** Where the line is too bad to look first, nothing goes out: nobody could tell later whether it has arrived. */
async function lookFirst<Found>(find: () => Promise<Found>): Promise<Found | undefined> {
  try {
    return await find();
  } catch (error) {
    if (error instanceof RequestFailure && error.reason !== 'broken') throw error;
    return undefined;
  }
}

/** Sends a change. When no answer comes, or a "no" because an earlier press has made it, we look how things stand. */
export async function sendOrFind<Answer, Found>(
  send: Send<Answer>,
  find: Find<Found>,
  mayHaveArrived = false,
): Promise<Answer | Found> {
  let answer: Answer | undefined;
  let failure: unknown;
  const isConnected = navigator.onLine;
  try {
    answer = await firstValueFrom(defer(send), { defaultValue: undefined as Answer });
    if (!isServerResponse(answer) || answer.status === HttpStatus.OK) return answer;
  } catch (error) {
    failure = error;
  }
  if (isSessionOver(failure)) throw failure;
  // A "no" is an answer: unless an earlier press may have arrived, what is there is there for another reason.
  const isRefused = answer !== undefined || failure instanceof Refusal;
  if (isRefused && !mayHaveArrived) {
    if (failure) throw failure as Error;
    return answer as Answer;
  }
  try {
    const found = await look(find);
    if (found) return found;
  } catch (error) {
    console.warn('Nobody can tell', error);
    if (isConnected && isUnanswered(failure)) throw new RequestFailure('unsure', failure.message);
  }
  if (failure) throw failure as Error;
  return answer as Answer;
}

/**
 * Sends what must count once, though answers get lost and people press again: replies, offers, contracts, hours.
 * They stay on the screen until the answer is there.
 */
@Injectable({ providedIn: 'root' })
export class Once {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly presses = inject(Presses);
  private readonly router = inject(Router);
  /** Changes that got no answer, and of which nothing could tell whether they were made. */
  private readonly unsure = new Set<string>();
  /** What went out without an answer, by its content. */
  private readonly unanswered = new Map(
    JSON.parse(sessionStorage.getItem(SessionStorageKey.unanswered) ?? '[]') as readonly [string, Unanswered][],
  );

  /** The last of them, and where people were then. Several may have gone out side by side. */
  private doubt?: { readonly place: string; readonly sendings: readonly (() => Promise<boolean | undefined>)[] };

  /** The answer of people who are asked whether they leave. */
  private leaving?: Promise<boolean>;

  /** Nothing new goes out while people are asked whether they leave. */
  async holdBackUntil(answer: Promise<boolean>): Promise<boolean> {
    this.leaving = answer;
    try {
      const isLeft = await answer;
      if (isLeft) this.doubt = undefined;
      return isLeft;
    } finally {
      this.leaving = undefined;
    }
  }

  /** Whether something went out from here without an answer. */
  isInDoubt(): boolean {
    return !!this.doubt && this.doubt.place === this.placeNow();
  }

  /**
   * For whoever leaves the place from which something went out without an answer: whether it has arrived all the same.
   * Undefined if nobody can tell.
   */
  async hasArrived(): Promise<boolean | undefined> {
    return this.isInDoubt() && this.presses.holdUntil(quietly(look(() => this.haveArrived(this.doubt!.sendings))));
  }

  private async haveArrived(sendings: readonly (() => Promise<boolean | undefined>)[]): Promise<boolean | undefined> {
    const [first, ...others] = await Promise.all(sendings.map((hasArrived) => hasArrived()));
    return others.every((one) => one === first) ? first : undefined;
  }

  /** Changes what is there. `what` is the same for two presses that want the same. */
  change<Answer, Found>(what: readonly unknown[], send: Send<Answer>, find: Find<Found>): Promise<Answer | Found> {
    return this.presses.holdUntil(this.changeMeanwhile(what, send, find));
  }

  /** The same, while people may go elsewhere. */
  async changeMeanwhile<Answer, Found>(
    what: readonly unknown[],
    send: Send<Answer>,
    find: Find<Found>,
  ): Promise<Answer | Found> {
    const key = JSON.stringify(what);
    const isUnsure = this.unsure.has(key);
    try {
      // The lost change may have been made, and the server might make it a second time.
      const made = (isUnsure && (await quietly(look(find)))) || (await sendOrFind(send, find, isUnsure));
      this.unsure.delete(key);
      return made;
    } catch (error) {
      if (error instanceof Refusal) this.unsure.delete(key);
      else this.unsure.add(key);
      throw error;
    }
  }

  /**
   * Makes something new. Whatever was sent without an answer may have arrived: before the same goes out again, even
   * from another screen or after a reload, we look for it. What was there before the first time can't be it.
   */
  async create<Answer, Sent extends Numbered>(sending: Sending<Answer, Sent>): Promise<Answer | Sent> {
    if (await this.leaving) throw new Left();
    return this.presses.holdUntil(this.findOrSend(sending));
  }

  private async findOrSend<Answer, Sent extends Numbered>(sending: Sending<Answer, Sent>): Promise<Answer | Sent> {
    const { content, people, details, isUnique, send, find } = sending;
    const { doubt } = this;
    const contents = people ? people.map((id) => [content, id]) : [content];
    const [version, ...keys] = await Promise.all([details, ...contents].map((sent) => this.digest(sent)));
    const earlier = keys.map((key) => this.unanswered.get(key)).find((one) => one);
    const before = earlier?.before ?? (await lookFirst(find))?.map(({ id }) => id);
    const findNew = async () => (before ? (await find()).filter(({ id }) => !before.includes(id)) : []);
    const findOwn = async () => (await findNew()).find(({ isOther }) => !isOther);
    const isChanged = !!earlier && earlier.version !== version;
    // `find` compares with this version: what has arrived of the earlier one would pass for somebody else's.
    const arrived = earlier && (isChanged ? (await findNew())[0] : await findOwn());
    if (this.doubt === doubt) this.doubt = undefined;
    if (arrived) {
      this.forget(keys);
      // Forgotten by now: people read that the earlier version has arrived, and may send this one with the next press.
      if (isChanged) throw new SentBefore(isUnique);
      return arrived;
    }
    // Kept before the answer comes: people may reload the page while they wait.
    for (const key of keys) this.unanswered.set(key, { version, before });
    this.keep();
    try {
      const sent = await sendOrFind(send, findOwn, !!earlier);
      this.forget(keys);
      return sent;
    } catch (error) {
      if (error instanceof Refusal) this.forget(keys);
      else {
        const sendings = [...(this.doubt?.sendings ?? []), () => this.settle(keys, before && findOwn)];
        this.doubt = { place: this.placeNow(), sendings };
      }
      throw error;
    }
  }

  /** Whoever hears that it has arrived may only go back to correct it: before another one goes out they are told again. */
  private async settle(keys: readonly string[], find?: () => Promise<unknown>): Promise<boolean | undefined> {
    if (!find) return undefined;
    const hasArrived = !!(await find());
    if (hasArrived) for (const key of keys) this.unanswered.set(key, { ...this.unanswered.get(key), version: '' });
    this.keep();
    return hasArrived;
  }

  /** The screen, and the dialog that was opened on it first. The browser's Back changes its address before people leave. */
  private placeNow(): string {
    return this.router.url + (document.querySelector('ion-modal:not(.overlay-hidden)')?.id ?? '');
  }

  private forget(keys: readonly string[]): void {
    for (const key of keys) this.unanswered.delete(key);
    this.keep();
  }

  private keep(): void {
    try {
      sessionStorage.setItem(SessionStorageKey.unanswered, JSON.stringify([...this.unanswered]));
    } catch {
      // A full storage must not make a failure of what has gone out.
    }
  }

  /** Recognises what was sent without keeping its text, which may be private. */
  private digest(sent: unknown): Promise<string> {
    return toSha256(JSON.stringify([this.activeUser.id, sent]));
  }
}

interface Numbered {
  readonly id: number;
  /** It has the same content, but isn't what was sent: somebody else has made or settled it in another way. */
  readonly isOther?: boolean;
}

interface Unanswered {
  readonly version: string;
  /** Those like it when it first went out. Nothing when they could not be read. */
  readonly before?: readonly number[];
}
