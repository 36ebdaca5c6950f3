import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { ContractsCoreApi } from '#api/core/contracts-core-api';
import type { ApiCandidateComponent } from '#api/core/models/contracts';
import { dateTimeToDateString } from '#core/common/dates/dates';

/** The work of a candidate, whatever the kind of contract. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateUnifiedContractsService {
  private readonly api = inject(ContractsCoreApi);

  getOfferedContractComponents(candidateid: number): Observable<ApiCandidateComponent[]> {
    return this.api.candidateContractsGetOffers({ candidateid });
  }

  getUnifiedCandidateContracts(candidateid: number, from: Date, to: Date): Observable<ApiCandidateComponent[]> {
    const period = { from: dateTimeToDateString(from), to: dateTimeToDateString(to) };
    return this.api.candidateContractsGetContractComponents({ candidateid, ...period });
  }
}
