import type { ValueOf } from '../../core/common/value-of';

export const CertificateStatus = { waiting: 'waiting', validated: 'validated', denied: 'denied' } as const;
export type CertificateStatus = ValueOf<typeof CertificateStatus>;

/** How far the check of a candidate's certificate is, from the word that the backend keeps. */
export function mapCertificateStatus(status: string | null | undefined, approvedAt?: unknown): CertificateStatus {
  if (approvedAt || status === 'Approved') return CertificateStatus.validated;
  return status === 'Denied' ? CertificateStatus.denied : CertificateStatus.waiting;
}
