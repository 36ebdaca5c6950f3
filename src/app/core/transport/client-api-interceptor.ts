import { type HttpEvent, type HttpHandler, type HttpInterceptor, type HttpRequest } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, from, map, type Observable, of, switchMap, throwError, timeout } from 'rxjs';
import { BrxApp } from '../app-context/brx-app';
import { AuthenticationService } from '../session/authentication-service';
import { isClientApiRequest, makeClientApiUrl } from './client-api-requests';
import { readWords, sortError, timeLimit } from './request-failure';
import { SessionEnd } from './session-end';

/** An address that begins so lies under the host and the language, beside the legacy road. */
const hostPathPrefix = 'host-path:';
const skipInterceptor = 'skip-interceptor';

/**
 * The REST road: gives requests the app's headers and address, and sorts what they end with. Callers get a
 * `ClientApiError` with the server's words or a `RequestFailure`.
 */
@Injectable()
export class ClientApiInterceptor implements HttpInterceptor {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly sessionEnd = inject(SessionEnd);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    if (request.url.startsWith(hostPathPrefix)) {
      const path = request.url.slice(hostPathPrefix.length);
      const url = `${this.brxApp.getHost()}/${this.brxApp.getTranslationLanguage()}/${path}`;
      return next
        .handle(request.clone({ url }))
        .pipe(catchError((error: unknown) => throwError(() => this.sort(error, request))));
    }
    if (!isClientApiRequest(request)) return next.handle(request);

    const answer = this.renewToken(this.complete(request)).pipe(switchMap((completed) => next.handle(completed)));
    // A file may take longer than any answer, whichever way it goes.
    const isFile = request.body instanceof FormData || request.responseType === 'blob';
    return (isFile ? answer.pipe(catchError(readWords)) : answer.pipe(timeout(timeLimit))).pipe(
      catchError((error: unknown) => throwError(() => this.sort(error, request))),
    );
  }

  private complete(request: HttpRequest<unknown>): HttpRequest<unknown> {
    const actAs = this.authenticationService.getHijackedId();
    const isForm = request.body instanceof FormData;
    const keepsUrl = request.headers.has(skipInterceptor);
    return request.clone({
      url: keepsUrl
        ? request.url
        : makeClientApiUrl(request.url, this.brxApp.getHost(), this.brxApp.getCurrentCountry()),
      headers: request.headers.delete(skipInterceptor),
      setHeaders: {
        'BX-AppVersion': this.brxApp.getVersion(),
        ...(actAs && { 'bx-actas': actAs }),
        ...(!isForm && { 'Content-Type': 'application/json' }),
      },
      body: isForm ? request.body : JSON.stringify(request.body ?? {}),
    });
  }

  /** After a pause the token has expired. A new one spares the person a login. */
  private renewToken(request: HttpRequest<unknown>): Observable<HttpRequest<unknown>> {
    if (!request.headers.has('authorization') || !this.authenticationService.isTokenExpired()) return of(request);
    return from(this.authenticationService.getAuthenticationHeader()).pipe(
      map((authorization) => (authorization ? request.clone({ setHeaders: { authorization } }) : request)),
    );
  }

  private sort(error: unknown, { context, method, url }: HttpRequest<unknown>): unknown {
    // The error's own message holds the whole query, which may name people.
    const sorted = sortError(error, `${method} ${url.split('?')[0]}`, context);
    this.sessionEnd.react(sorted);
    return sorted;
  }
}
