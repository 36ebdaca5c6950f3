import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { AutoBackupContractsBEApi } from '#api/be/auto-backup-contracts-be-api';
import type { ApiValidationMessage } from '#api/core/models/shared';
import type { ApiAutoBackupContract } from '#api/fr/models/auto-backup';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { withDates, type WithDates } from '../with-dates';

export interface AutoBackupInvite extends Omit<ApiAutoBackupContract, 'day'> {
  readonly day: WithDates<ApiAutoBackupContract['day'], 'at'>;
}

interface Acceptance {
  readonly candidateId?: number;
  /** Why a student may work on a day of school, which Belgium asks for. */
  readonly schoolDayWorkReasonId?: number;
}

/** Jobs that a candidate can take over from somebody who has fallen out. */
@Injectable({ providedIn: 'root' })
export class AutobackupContractService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(AutoBackupContractsBEApi);

  acceptAutoBackupInvite(
    autobackupdayid: number,
    { candidateId, schoolDayWorkReasonId }: Acceptance = {},
  ): Observable<unknown> {
    return this.api.candidateAutoBackupContractsBEAccept({
      autobackupdayid,
      candidateid: this.resolveCandidateId(candidateId),
      acceptAutoBackupContractRequestBE: schoolDayWorkReasonId
        ? { schoolDayWorkReason: schoolDayWorkReasonId }
        : undefined,
    });
  }

  declineAutoBackupInvite(autobackupdayid: number, candidateId?: number): Observable<unknown> {
    const candidateid = this.resolveCandidateId(candidateId);
    return this.api.candidateAutoBackupContractsBEDecline({ autobackupdayid, candidateid });
  }

  getAllOpenAutoBackupContracts(candidateId?: number): Observable<AutoBackupInvite[]> {
    return this.api
      .candidateAutoBackupContractsBEGetOpen({ candidateid: this.resolveCandidateId(candidateId) })
      .pipe(map((invites) => invites.map(toInvite)));
  }

  /** What the candidate still has to fill in before accepting. */
  getMissingInformation(autobackupdayid: number, candidateId?: number): Observable<ApiValidationMessage[]> {
    const candidateid = this.resolveCandidateId(candidateId);
    return this.api.candidateAutoBackupContractsBEGetMissingRequirements({ autobackupdayid, candidateid });
  }

  getAutoBackupContractInvite(autobackupdayid: number, candidateId?: number): Observable<AutoBackupInvite> {
    const candidateid = this.resolveCandidateId(candidateId);
    return this.api.candidateAutoBackupContractsBEGet({ autobackupdayid, candidateid }).pipe(map(toInvite));
  }

  resolveCandidateId(candidateId?: number): number {
    const id = candidateId ?? this.activeUser.id;
    if (!id) throw new Error('Candidate id is not defined');
    return id;
  }
}

/** Belgium and France have the same requests. */
function toInvite(invite: ApiAutoBackupContract): AutoBackupInvite {
  return { ...invite, day: withDates(invite.day, 'at') };
}
