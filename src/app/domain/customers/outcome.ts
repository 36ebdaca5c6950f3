import { type Observable } from 'rxjs';
import { HttpStatus } from '#core/common/wire/http-status';
import { answerOf } from '#core/transport/answer-of';
import { done, Refusal } from '#core/transport/refusal';

export interface Outcome {
  readonly status: HttpStatus;
  readonly message?: string;
}

/** Tells how a change went, for screens that ask for the status and the server's message. */
export async function outcomeOf(change: Observable<unknown>): Promise<Outcome> {
  try {
    await answerOf(change);
    return done;
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { status: HttpStatus.NOK, message: error.message };
  }
}
