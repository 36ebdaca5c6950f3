import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesDEApi } from '#api/de/candidates-de-api';
import { toNoon } from '#core/common/dates/dates';
import { type Permit, toPermit } from './permit';

/** The right to work of candidates from elsewhere. Germany keeps just the day on which it ends. */
@Injectable({ providedIn: 'root' })
export class WorkPermitDEService {
  private readonly clientAPIDE = inject(CandidatesDEApi);

  getWorkPermit(id: number): Observable<Permit> {
    return this.clientAPIDE.candidatesWorkPermitDEGet({ id }).pipe(toPermit());
  }

  saveWorkPermit(id: number, { expiresAt }: { readonly expiresAt: Date }): Observable<unknown> {
    const request = { expiresAt: toNoon(expiresAt) };
    return this.clientAPIDE.candidatesWorkPermitDEUpdateWorkPermit({ id, candidatesWorkPermitRequest: request });
  }
}
