import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import { type Permit, type PermitScan, toPermit } from './permit';

/** The right to stay of candidates from elsewhere, with pictures of both sides. Germany has a service of its own. */
@Injectable({ providedIn: 'root' })
export class ResidencePermitService {
  private readonly api = inject(CandidatesBEApi);

  getResidencePermit(id: number): Observable<Permit> {
    return this.api.candidatesResidencePermitGet({ id }).pipe(toPermit());
  }

  saveResidencePermit(id: number, { front, back, expiresAt }: PermitScan): Observable<unknown> {
    return this.api.candidatesResidencePermitUpdateResidencePermit({ id, front, back, request: { expiresAt } });
  }
}
