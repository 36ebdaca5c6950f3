import {
  HttpErrorResponse,
  type HttpEvent,
  type HttpHandler,
  type HttpInterceptor,
  type HttpRequest,
} from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, from, NEVER, type Observable, switchMap, throwError } from 'rxjs';
import { AuthenticationService } from '../session/authentication-service';
import { SessionOwner } from '../session/session-owner';
import { Handle401ByCaller } from './request-context';

/**
 * For both roads: renews a refused token and sends the request once more. When somebody else has signed in in another
 * tab, nothing goes out in their name: the page begins anew.
 */
@Injectable()
export class SessionInterceptor implements HttpInterceptor {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly owner = inject(SessionOwner);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const refused = request.headers.get('authorization');
    if (!refused) return next.handle(request);
    if (this.owner.hasChanged()) {
      this.owner.beginAnew();
      return NEVER;
    }
    return next.handle(request).pipe(
      catchError((error: unknown) => {
        const isRefused = error instanceof HttpErrorResponse && error.status === 401;
        if (!isRefused || request.context.get(Handle401ByCaller)) return throwError(() => error);
        return from(this.authenticationService.replaceAuthenticationHeader(refused)).pipe(
          switchMap((authorization) =>
            authorization ? next.handle(request.clone({ setHeaders: { authorization } })) : throwError(() => error),
          ),
        );
      }),
    );
  }
}
