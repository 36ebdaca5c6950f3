import { type HttpContext, HttpErrorResponse } from '@angular/common/http';
import { TimeoutError } from 'rxjs';
import { ClientApiError } from './refusal';
import { Handle401ByCaller } from './request-context';

/**
 * Why there was no answer: no connection, no answer in time, a fault of the server, or a session that is over. "unsure"
 * is a change that went out without an answer, and nobody could look since whether it was made.
 */
export type FailureReason = 'unreachable' | 'late' | 'broken' | 'session' | 'unsure';

/** A request that did not get through, on either road. Whether the server has carried it out is unknown. */
export class RequestFailure extends Error {
  constructor(
    readonly reason: FailureReason,
    /** For the console, never for people. */
    message: string,
  ) {
    super(message);
  }
}

export function isSessionOver(error: unknown): error is RequestFailure {
  return error instanceof RequestFailure && error.reason === 'session';
}

/** The server may have carried it out, or may still do so. */
export function isUnanswered(error: unknown): error is RequestFailure {
  return error instanceof RequestFailure && ['unreachable', 'late', 'unsure'].includes(error.reason);
}

/** A part of the app itself that could not be fetched: without a connection, or after a release. */
export function isMissingFile(error: unknown): boolean {
  return error instanceof TypeError && /import|module|MIME type/i.test(error.message);
}

/** Half a minute without an answer is as good as none. */
export const timeLimit = 30_000;

/** When a file is refused, the words come as a file, too. */
export async function readWords(error: unknown): Promise<never> {
  if (!(error instanceof HttpErrorResponse)) throw error;
  const { error: file, headers, status, statusText } = error;
  if (!(file instanceof Blob || file instanceof ArrayBuffer)) throw error;
  const words: unknown = await new Blob([file])
    .text()
    .then(JSON.parse)
    .catch(() => null);
  throw new HttpErrorResponse({ error: words, headers, status, statusText });
}

/** Sorts what a request ended with: the server's "no", a failure, or a fault of our own, which stays as it is. */
export function sortError(error: unknown, request: string, context: HttpContext): unknown {
  if (error instanceof TimeoutError) return new RequestFailure('late', `No answer to ${request}`);
  if (!(error instanceof HttpErrorResponse)) return error;
  const { status } = error;
  const message = `${status} of ${request}`;
  if (status === 0) return new RequestFailure('unreachable', message);
  if (status === 401 && !context.get(Handle401ByCaller)) return new RequestFailure('session', message);
  if (status < 400 || status > 499) return new RequestFailure('broken', message);
  return new ClientApiError(error);
}
