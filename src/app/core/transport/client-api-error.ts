import type { HttpErrorResponse } from '@angular/common/http';

export interface ServerError {
  readonly code?: string;
  readonly message?: string;
}

/** A failed REST request, as its caller gets it. It has no message but those of the server. */
export class ClientApiError extends Error {
  readonly errors: readonly ServerError[];

  constructor(
    readonly response: HttpErrorResponse,
    /** The app has reacted: the caller needs to tell the person nothing more. */
    readonly handled: boolean,
  ) {
    super();
    this.errors = (response.error as { errors?: ServerError[] } | null)?.errors ?? [];
  }
}

/** Whether the caller still has to tell the person about a failure. */
export function isReportableError(error: unknown): error is ClientApiError {
  return error instanceof ClientApiError && !error.handled;
}
