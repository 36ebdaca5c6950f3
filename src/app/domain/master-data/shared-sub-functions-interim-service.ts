import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiInterimSubfunction } from '#api/core/models/references';
import { ReferencesCoreApi } from '#api/core/references-core-api';
import { readByIds } from '../read-by-ids';

/** The kinds of work that temp workers do. */
@Injectable({ providedIn: 'root' })
export class SharedSubFunctionsInterimService {
  private readonly api = inject(ReferencesCoreApi);

  getInterimSubFunctionsById(ids: readonly number[]): Observable<ApiInterimSubfunction[]> {
    return readByIds(ids, (known) => this.api.subfunctionsInterimGet({ ids: known }));
  }

  getAllInterimSubFunctions(): Observable<ApiInterimSubfunction[]> {
    return this.api.subfunctionsInterimGet({});
  }
}

export { SharedSubFunctionsInterimService as SharedInterimSubFunctionsService };
