import type { ValueOf } from '#core/common/values/value-of';

export const CandidateCertificateStatus = { waiting: 'waiting', validated: 'validated', denied: 'denied' } as const;
export type CandidateCertificateStatus = ValueOf<typeof CandidateCertificateStatus>;

/** How far the check of a candidate's certificate is, from the word that the backend keeps. */
export function mapCertificateStatus(
  status: string | null | undefined,
  approvedAt?: unknown,
): CandidateCertificateStatus {
  if (approvedAt || status === 'Approved') return CandidateCertificateStatus.validated;
  return status === 'Denied' ? CandidateCertificateStatus.denied : CandidateCertificateStatus.waiting;
}
