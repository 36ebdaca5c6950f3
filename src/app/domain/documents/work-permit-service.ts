import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import { type Permit, type PermitScan, toPermit } from './permit';

/** The right to work of candidates from elsewhere, with pictures of both sides. Germany has a service of its own. */
@Injectable({ providedIn: 'root' })
export class WorkPermitService {
  private readonly api = inject(CandidatesBEApi);

  getWorkPermit(id: number): Observable<Permit> {
    return this.api.candidatesWorkPermitGet({ id }).pipe(toPermit());
  }

  saveWorkPermit(id: number, { front, back, expiresAt }: PermitScan): Observable<unknown> {
    return this.api.candidatesWorkPermitUpdateWorkPermit({ id, front, back, request: { expiresAt } });
  }
}
