import {
  HttpResponse,
  type HttpEvent,
  type HttpHandler,
  type HttpInterceptor,
  type HttpRequest,
} from '@angular/common/http';
import { Injectable } from '@angular/core';
import { tap, type Observable } from 'rxjs';
import { HttpStatus } from '../common/wire/http-status';
import { isClientApiRequest } from './client-api-requests';

/** Leaves a trace of the requests on the legacy road in which the server itself failed. */
@Injectable()
export class RpcErrorLogInterceptor implements HttpInterceptor {
  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    if (isClientApiRequest(request)) return next.handle(request);
    return next.handle(request).pipe(
      tap((event) => {
        const answer = event instanceof HttpResponse ? (event.body as { status?: string; message?: string }) : null;
        // Only the message: the other fields may name people.
        if (answer?.status === HttpStatus.ERR) console.error('RpcErrorLogInterceptor', request.url, answer.message);
      }),
    );
  }
}
