import { catchError, of, throwError, type OperatorFunction } from 'rxjs';
import { ClientApiError } from './refusal';

/** For a read whose thing may not exist: null then. */
export function optionalReadResult<T>(): OperatorFunction<T, T | null> {
  return catchError((error: unknown) =>
    error instanceof ClientApiError && error.statusCode === 404 ? of(null) : throwError(() => error),
  );
}
