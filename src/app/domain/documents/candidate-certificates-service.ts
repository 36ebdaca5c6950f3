import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type {
  ApiCandidateCertificate,
  ApiCandidateCertificateRequest,
  ApiStoredCertificate,
} from '#api/core/models/papers';
import { Once } from '#core/transport/once';
import { mapCertificateStatus, type CandidateCertificateStatus } from './certificate-status';

export interface CheckedCertificate extends Omit<ApiCandidateCertificate, 'status'> {
  readonly status: CandidateCertificateStatus;
}

/** A certificate as the candidate fills it in. */
export interface EditedCertificate extends ApiCandidateCertificateRequest {
  readonly candidateId: number;
  /** Absent for a new one. */
  readonly candidateCertificateId?: number;
}

/** The professional certificates of candidates, which customers check. */
@Injectable({ providedIn: 'root' })
export class CandidateCertificatesService {
  private readonly api = inject(CandidatesCoreApi);
  private readonly once = inject(Once);

  getCandidateCertificates(candidateid: number): Observable<CheckedCertificate[]> {
    return this.api
      .candidatesCertificatesGetCandidateCertificates({ candidateid })
      .pipe(map((certificates) => certificates.map(toChecked)));
  }

  getCandidateCertificateById(candidateid: number, candidatecertificateid: number): Observable<CheckedCertificate> {
    return this.api.candidatesCertificatesGetById({ candidateid, candidatecertificateid }).pipe(map(toChecked));
  }

  addCandidateCertificate(certificate: EditedCertificate, certificateFile: Blob): Observable<ApiStoredCertificate> {
    const { candidateId: candidateid, certificateId, expiresAt, acquiredAt } = certificate;
    const candidateCertificate = { certificateId, expiresAt, acquiredAt };
    return this.api.candidatesCertificatesCreate({ candidateid, certificateFile, candidateCertificate });
  }

  /** Without a new file the stored one stays. */
  updateCandidateCertificate(
    certificate: EditedCertificate & Required<Pick<EditedCertificate, 'candidateCertificateId'>>,
    certificateFile: Blob | null,
  ): Observable<ApiStoredCertificate> {
    const { candidateId, candidateCertificateId, certificateId, expiresAt, acquiredAt, fileId } = certificate;
    return this.api.candidatesCertificatesUpdate({
      candidateid: candidateId,
      candidatecertificateid: candidateCertificateId,
      certificateFile,
      candidateCertificate: { certificateId, expiresAt, acquiredAt, fileId },
    });
  }

  deleteCandidateCertificate(candidateid: number, candidatecertificateid: number): Observable<unknown> {
    return this.api.candidatesCertificatesDelete({ candidateid, candidatecertificateid });
  }

  approveCertificate(candidateid: number, candidatecertificateid: number): Promise<unknown> {
    const ids = { candidateid, candidatecertificateid };
    return this.once.change(
      ['approval', candidatecertificateid],
      () => this.api.candidatesCertificatesApprove(ids),
      async () => (await firstValueFrom(this.api.candidatesCertificatesGetById(ids))).status === 'Approved',
    );
  }

  denyCertificate(candidateid: number, candidatecertificateid: number, denyReason: string): Promise<unknown> {
    const ids = { candidateid, candidatecertificateid };
    return this.once.change(
      ['denial', candidatecertificateid],
      () => this.api.candidatesCertificatesDeny({ ...ids, candidateCertificateDenyRequest: { denyReason } }),
      async () => {
        const now = await firstValueFrom(this.api.candidatesCertificatesGetById(ids));
        return now.status === 'Denied' && now.denyReason?.trim() === denyReason.trim();
      },
    );
  }
}

function toChecked(certificate: ApiCandidateCertificate): CheckedCertificate {
  return { ...certificate, status: mapCertificateStatus(certificate.status, certificate.approvedAt) };
}
