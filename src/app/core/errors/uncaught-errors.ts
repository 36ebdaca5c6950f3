import { type ErrorHandler, inject, Injectable, Injector } from '@angular/core';
import { Refusal } from '../transport/refusal';
import { isMissingFile, RequestFailure } from '../transport/request-failure';
import { Trouble } from './trouble';

/**
 * What nobody caught. People read of requests, and of faults of our own when they have just pressed something:
 * a button must not do nothing.
 */
@Injectable()
export class UncaughtErrors implements ErrorHandler {
  private readonly injector = inject(Injector);

  handleError(error: unknown): void {
    console.error('Uncaught', error);
    const isOfRequest = error instanceof RequestFailure || error instanceof Refusal;
    // The UI kit fetches files in the background that nobody misses.
    const isOfPress = error instanceof Error && !isMissingFile(error) && navigator.userActivation?.isActive;
    if (isOfRequest || isOfPress) void this.injector.get(Trouble).tell(error);
  }
}
