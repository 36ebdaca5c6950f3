import type { HttpErrorResponse, HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { catchError, type Observable, switchMap, throwError, timer } from 'rxjs';

/** So long at most the old page is still on screen while the next one is fetched. */
const farewell = 5000;

/**
 * Safari ends all requests before it leaves a page, and people would read of a bad connection until the next one is
 * there. Who stays after all, as after a press on a download, hears of a failure a little later. iPhones don't say that
 * a page is left: nothing that the next start needs may go with a request that got no answer.
 */
@Injectable()
export class LeavingInterceptor implements HttpInterceptor {
  private leftAt = -Infinity;

  constructor() {
    addEventListener('beforeunload', () => (this.leftAt = performance.now()));
  }

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    return next.handle(request).pipe(
      catchError((error: HttpErrorResponse) => {
        const failure = throwError(() => error);
        const isLeaving = error.status === 0 && performance.now() - this.leftAt < farewell;
        return isLeaving ? timer(farewell).pipe(switchMap(() => failure)) : failure;
      }),
    );
  }
}
