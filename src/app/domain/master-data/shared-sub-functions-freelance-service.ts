import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { ReferencesBEApi } from '#api/be/references-be-api';
import type { ApiFreelanceSubfunction } from '#api/core/models/references';
import { readByIds } from '../read-by-ids';

/** The kinds of work that freelancers do, with what they usually ask for it. */
@Injectable({ providedIn: 'root' })
export class SharedSubFunctionsFreelanceService {
  private readonly api = inject(ReferencesBEApi);

  getFreelanceSubfunctionsById(ids: readonly number[]): Observable<ApiFreelanceSubfunction[]> {
    return readByIds(ids, (known) => this.api.subfunctionsFreelanceGet({ ids: known }));
  }

  getAllFreelanceSubfunctions(): Observable<ApiFreelanceSubfunction[]> {
    return this.api.subfunctionsFreelanceGet({});
  }
}

/** The names that single screens have for it. */
export {
  SharedSubFunctionsFreelanceService as SharedFreelanceSubFunctionsService,
  SharedSubFunctionsFreelanceService as SharedSubfunctionsFreelanceService,
};
