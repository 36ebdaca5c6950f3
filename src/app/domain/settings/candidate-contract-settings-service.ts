import { inject, Injectable } from '@angular/core';
import { EMPTY, throwError, type Observable } from 'rxjs';
import { ContractsBEApi } from '#api/be/contracts-be-api';
import type { ApiCandidateContractSettings } from '#api/core/models/profiles';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { OperationNotOfferedError } from '#core/common/wire/operation-not-offered-error';
import { hasAutoBackup } from '../country/has-auto-backup';

/** Whether a candidate wants to hear of jobs for which somebody has just fallen out. */
@Injectable({ providedIn: 'root' })
export class CandidateContractSettingsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(ContractsBEApi);

  getCandidateContractSettings(candidateid = this.activeUser.id): Observable<ApiCandidateContractSettings> {
    return hasAutoBackup(this.activeUser)
      ? this.api.candidatesContractSettingsBEGetContractSettings({ candidateid })
      : EMPTY;
  }

  // Callers pass the two switches on by themselves.
  readonly candidateContractSettingsEnableAutoBackup = (candidateid: number): Observable<unknown> =>
    this.whereOffered(this.api.candidatesContractSettingsBEEnableAutoBackup({ candidateid }));

  readonly candidateContractSettingsDisableAutoBackup = (candidateid: number): Observable<unknown> =>
    this.whereOffered(this.api.candidatesContractSettingsBEDisableAutoBackup({ candidateid }));

  private whereOffered(request: Observable<unknown>): Observable<unknown> {
    return hasAutoBackup(this.activeUser) ? request : throwError(() => new OperationNotOfferedError());
  }
}
