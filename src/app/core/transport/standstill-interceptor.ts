import type { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { type Observable, timeout } from 'rxjs';

/** The last bytes of an upload still wait in the phone when it takes them for sent. */
const patience = 120_000;

/** A file may take as long as it needs while it moves. When it no longer does, people have to be able to go on. */
@Injectable()
export class StandstillInterceptor implements HttpInterceptor {
  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const isFile = request.body instanceof FormData || ['arraybuffer', 'blob'].includes(request.responseType);
    if (!isFile) return next.handle(request);
    const followed = request.clone({ reportUploadProgress: true, reportDownloadProgress: true });
    return next.handle(followed).pipe(timeout(patience));
  }
}
