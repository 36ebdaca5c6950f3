import { type ErrorHandler, inject, Injectable, Injector } from '@angular/core';
import { Refusal } from '../transport/refusal';
import { isMissingFile, RequestFailure } from '../transport/request-failure';
import { Trouble } from './trouble';

/**
 * Reports errors that nothing has caught. People are told of failed requests, and of faults of our own when they have
 * just pressed something: else the button would seem to do nothing.
 */
@Injectable()
export class UncaughtErrors implements ErrorHandler {
  private readonly injector = inject(Injector);

  handleError(error: unknown): void {
    console.error('Uncaught', error);
    const isOfRequest = error instanceof RequestFailure || error instanceof Refusal;
    // The UI kit also fetches files in the background, without which all goes on.
    const isOfPress = error instanceof Error && !isMissingFile(error) && navigator.userActivation?.isActive;
    if (isOfRequest || isOfPress) void this.injector.get(Trouble).tell(error);
  }
}
