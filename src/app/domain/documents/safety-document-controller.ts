import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable } from 'rxjs';
import { ContractsDEApi } from '#api/de/contracts-de-api';
import type { ApiSafetyDocument } from '#api/de/models/safety-documents';
import { optionalReadResult } from '#core/transport/rest-results';

/** Something that German candidates read before they accept a day. */
export interface SafetyDocumentInfo {
  readonly type: 'basicSafetyDoc' | 'workingriskDoc';
  readonly hireId: number;
  readonly workingriskId?: number;
  readonly src: string;
}

@Injectable({ providedIn: 'root' })
export class SafetyDocumentController {
  private readonly api = inject(ContractsDEApi);

  /** Those that the candidate has not read yet. */
  getSafetyDocumentInfos(hireid: number): Observable<SafetyDocumentInfo[]> {
    const toInfo =
      (type: SafetyDocumentInfo['type']) =>
      ({ url: src, workingriskId }: ApiSafetyDocument): SafetyDocumentInfo => ({
        type,
        hireId: hireid,
        workingriskId,
        src,
      });
    return forkJoin([
      this.api.contractsBasicSafetyDocumentGetUnreadBasicSafetyDocuments({ hireid }).pipe(optionalReadResult()),
      this.api.contractsWorkingrisksDocumentsGetUnreadWorkingriskDocuments({ hireid }).pipe(optionalReadResult()),
    ]).pipe(
      map(([basic, risks]) => [
        ...(basic ?? []).map(toInfo('basicSafetyDoc')),
        ...(risks ?? []).map(toInfo('workingriskDoc')),
      ]),
    );
  }

  markAsRead({ type, hireId: hireid, workingriskId }: SafetyDocumentInfo): Observable<unknown> {
    return type === 'basicSafetyDoc'
      ? this.api.contractsBasicSafetyDocumentReadBasicSafetyDocument({ hireid })
      : this.api.contractsWorkingrisksDocumentsReadWorkingriskDocument({ hireid, workingriskid: workingriskId! });
  }
}
