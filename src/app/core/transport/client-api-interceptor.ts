import {
  HttpErrorResponse,
  type HttpEvent,
  type HttpHandler,
  type HttpInterceptor,
  type HttpRequest,
} from '@angular/common/http';
import { inject, Injectable, Injector } from '@angular/core';
import { catchError, finalize, from, map, type Observable, of, switchMap, throwError } from 'rxjs';
import { BrxApp } from '../app-context/brx-app';
import { AppEvent } from '../common/app-event';
import { ErrorService } from '../errors/error-service';
import { EventService } from '../events/event-service';
import { BrxAlertService } from '../navigation/brx-alert-service';
import { AuthenticationService } from '../session/authentication-service';
import { ClientApiError } from './client-api-error';
import { isClientApiRequest, makeClientApiUrl } from './client-api-requests';
import { FailureScreens } from './session-end';
import { Handle401ByCaller, Handle403ByCaller, Handle404ByCaller, SilentRequest } from './request-context';

/** An address that begins so lies under the host and the language, beside the legacy road. */
export const hostPathPrefix = 'host-path:';
const skipInterceptor = 'skip-interceptor';

const handledByCaller = new Map([
  [401, Handle401ByCaller],
  [403, Handle403ByCaller],
  [404, Handle404ByCaller],
]);

/** The REST road: gives requests the app's headers and address, and reacts to failures for all callers. */
@Injectable()
export class ClientApiInterceptor implements HttpInterceptor {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly events = inject(EventService);
  private readonly failureScreens = inject(FailureScreens);
  private readonly injector = inject(Injector);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    if (request.url.startsWith(hostPathPrefix)) {
      const path = request.url.slice(hostPathPrefix.length);
      const url = `${this.brxApp.getHost()}/${this.brxApp.getTranslationLanguage()}/${path}`;
      return next.handle(request.clone({ url }));
    }
    if (!isClientApiRequest(request)) return next.handle(request);

    const isShown = !request.context.get(SilentRequest);
    if (isShown) this.events.publish(AppEvent.loadingShow);
    return this.renewToken(this.complete(request)).pipe(
      switchMap((completed) => next.handle(completed)),
      catchError((error: unknown) => throwError(() => this.react(error, request))),
      finalize(() => isShown && this.events.publish(AppEvent.loadingHide)),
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

  private react(error: unknown, { context, method, url }: HttpRequest<unknown>): unknown {
    if (!(error instanceof HttpErrorResponse)) return error;
    const flag = handledByCaller.get(error.status);
    if (flag && context.get(flag)) return error;
    // The error's own message has the whole query in it, which is nobody's business.
    const message = `${error.status} of ${method} ${url}`;
    console.error('ClientApiInterceptor', message);
    return new ClientApiError(error, this.handle(error, message));
  }

  /** Whether there was anything that the app does for every caller. */
  private handle({ status, error }: HttpErrorResponse, message: string): boolean {
    if (status < 400 || status > 599 || status === 404 || status === 418) return false;
    if (status === 401) this.failureScreens.rerouteLogin(message);
    else if (status === 403) this.showRefusal(error);
    else this.failureScreens.showSomethingWentWrongScreen();
    return true;
  }

  private showRefusal(error: unknown): void {
    const message = this.injector.get(ErrorService).getErrorMessage(error, true, 'core.nosufficientrights.message');
    void this.injector.get(BrxAlertService).alertOk({ message });
  }
}
