import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiFunction } from '#api/core/models/references';
import { readByIds } from '../read-by-ids';
import { ReferenceService } from './reference-service';

/** The occupations that the kinds of work belong to. */
@Injectable({ providedIn: 'root' })
export class SharedFunctionsService {
  private readonly references = inject(ReferenceService);

  getFunctionsById(ids: readonly number[]): Observable<ApiFunction[]> {
    return readByIds(ids, (known) => this.references.getFunctionsById(known));
  }

  getAllFunctions(): Observable<ApiFunction[]> {
    return this.references.getFunctionsList();
  }
}

export { SharedFunctionsService as FunctionsService };
