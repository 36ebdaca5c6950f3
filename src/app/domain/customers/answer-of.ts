import { firstValueFrom, type Observable } from 'rxjs';
import { HttpStatus } from '#core/common/wire/http-status';
import { done, Refusal } from '#core/transport/refusal';

export interface Answer {
  readonly status: HttpStatus;
  readonly message?: string;
}

/** Tells how a change went, for screens that ask for the status and the server's message. */
export async function answerOf(change: Observable<unknown>): Promise<Answer> {
  try {
    await firstValueFrom(change, { defaultValue: undefined });
    return done;
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { status: HttpStatus.NOK, message: error.message };
  }
}
