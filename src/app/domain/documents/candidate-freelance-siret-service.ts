import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import type { ApiSiret } from '#api/fr/models/candidates';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { optionalReadResult } from '#core/transport/rest-results';
import { onlyInFrance } from '../country/only-in';
import { mapSiretStatus } from './siret-status';

export type FreelanceSiretInfo = Omit<ApiSiret, 'status'> & ReturnType<typeof mapSiretStatus>;

/** The company number with which a French candidate works as a freelancer, and its proof. */
@Injectable({ providedIn: 'root' })
export class CandidateFreelanceSiretService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidatesFRApi);
  private readonly once = inject(Once);
  private readonly inFrance = onlyInFrance();

  addSiret(siretNumber: string): Observable<unknown> {
    return this.inFrance(
      this.api.candidatesFreelanceSiretFRAddSiret({ ...this.self(), candidatesSiretRequest: { siretNumber } }),
    );
  }

  getSiret(): Observable<FreelanceSiretInfo> {
    return this.inFrance(this.api.candidatesFreelanceSiretFRGetSiret(this.self())).pipe(
      map((siret) => ({ ...siret, ...mapSiretStatus(siret.status) })),
    );
  }

  deleteSiret(): Promise<unknown> {
    return this.once.change(
      ['SIRET'],
      () => this.inFrance(this.api.candidatesFreelanceSiretFRDeleteSiret(this.self())),
      async () => !(await firstValueFrom(this.getSiret().pipe(optionalReadResult()))),
    );
  }

  uploadDocument(document: Blob): Observable<unknown> {
    return this.inFrance(this.api.candidatesFreelanceSiretFRUploadDocument({ ...this.self(), document, body: '{}' }));
  }

  approveSiret(): Observable<unknown> {
    return this.inFrance(this.api.candidatesFreelanceSiretFRApproveSiret(this.self()));
  }

  disapproveSiret(): Observable<unknown> {
    return this.inFrance(this.api.candidatesFreelanceSiretFRDisapproveSiret(this.self()));
  }

  updateSiret(request: object): Observable<unknown> {
    return this.inFrance(
      this.api.candidatesFreelanceSiretFRUpdate({ ...this.self(), candidateFreelanceSiretUpdateRequest: request }),
    );
  }

  private self() {
    return { candidateid: this.activeUser.id };
  }
}
