import type { HttpErrorResponse } from '@angular/common/http';
import { HttpStatus } from '../common/wire/http-status';
import type { RpcAnswer, RpcRefusal } from './rpc-answer';

export interface ServerError {
  readonly code?: string;
  readonly message?: string;
}

/** The server understood and said no. Its words are for the person who asked. */
export class Refusal extends Error {
  constructor(
    readonly errors: readonly ServerError[],
    /** Of the legacy road: it may carry more than words. */
    readonly answer?: RpcRefusal,
  ) {
    super(errors[0]?.message);
  }
}

/** A "no" that the HTTP status tells: every refusal of the REST road. */
export class ClientApiError extends Refusal {
  constructor(readonly response: HttpErrorResponse) {
    super((response.error as { errors?: readonly ServerError[] } | null)?.errors ?? []);
  }

  get statusCode(): number {
    return this.response.status;
  }
}

/** The first sending has arrived, without what people have changed since. */
export class SentBefore extends Refusal {
  constructor(isUnique = false) {
    super([{ message: isUnique ? 'trouble.standsAsSent' : 'trouble.sentBefore' }]);
  }
}

/** Others have changed meanwhile what the answer was about. It has not gone out. */
export class Outdated extends Refusal {
  constructor(message = 'trouble.outdated') {
    super([{ message }]);
  }
}

/** Whether something still is as people have read it. If not, the log names what differs, never its values. */
export function isAsRead<Terms extends object>(now: Terms, read: Terms): boolean {
  const names = Object.keys(now) as (keyof Terms)[];
  const different = names.filter((name) => JSON.stringify([now[name]]) !== JSON.stringify([read[name]]));
  if (different.length) console.error('Not as read', different.join());
  return !different.length;
}

/** People have left before it went out: there is nothing to tell them. */
export class Left extends Error {}

/** Stands for an answer of the legacy road that got lost, where nobody reads more than its status. */
export const done = { status: HttpStatus.OK } as const;

/** For answers that only say whether it worked. */
export function demandSuccess({ success }: { readonly success: boolean }): void {
  if (!success) throw new Refusal([]);
}

/** The fields of an answer of the legacy road. Any status but "OK" is thrown as a refusal. */
export function succeed<Fields extends object>(answer: RpcAnswer<Fields>): Fields {
  if (answer.status === HttpStatus.OK) return answer;
  throw new Refusal(answer.message ? [{ message: answer.message }] : [], answer);
}
