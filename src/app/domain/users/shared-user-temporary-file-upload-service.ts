import { Injectable } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import type { ApiTemporaryFile } from '#api/core/models/accounts';

/** Takes a file before the form that it belongs to is sent. It keeps none without `temporaryFileUploadProviders`. */
@Injectable({ providedIn: 'root' })
export class SharedUserTemporaryFileUploadService {
  uploadTemporaryFile(_file: Blob): Observable<ApiTemporaryFile> {
    return EMPTY;
  }
}
