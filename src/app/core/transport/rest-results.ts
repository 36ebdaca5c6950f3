import { HttpErrorResponse } from '@angular/common/http';
import { catchError, of, throwError, type OperatorFunction } from 'rxjs';
import { ClientApiError } from './client-api-error';

/** For a read whose thing may not exist: null then. */
export function optionalReadResult<T>(): OperatorFunction<T, T | null> {
  return catchError((error: unknown) => {
    const response = error instanceof ClientApiError ? error.response : error;
    return response instanceof HttpErrorResponse && response.status === 404 ? of(null) : throwError(() => error);
  });
}

/** For a write whose caller shows what the server says: fails with the list of its errors. */
export function restWriteResult<T>(): OperatorFunction<T, T> {
  return catchError((error: unknown) => throwError(() => (error instanceof ClientApiError ? error.errors : error)));
}
