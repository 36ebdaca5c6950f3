import type { CheckedCertificate } from '#domain/documents/candidate-certificates-service';
import { CandidateCertificateStatus } from '#domain/documents/certificate-status';

export interface CandidateCertificates {
  readonly candidateId: number;
  readonly certificates: readonly CheckedCertificate[];
}

/** What each of them has of what the work asks for; nothing stands for a certificate that is missing. */
export interface HeldCertificates {
  readonly candidateId: number;
  readonly certificates: readonly (CheckedCertificate | undefined)[];
}

const { validated, waiting } = CandidateCertificateStatus;

export function mapRequiredCertificates(
  required: readonly number[],
  candidates: readonly CandidateCertificates[],
): HeldCertificates[] {
  return candidates.map(({ candidateId, certificates }) => ({
    candidateId,
    certificates: required.map((id) => certificates.find(({ certificateId }) => certificateId === id)),
  }));
}

const isValidated = (certificate?: CheckedCertificate) => certificate?.status === validated;

export function areAllCertificatesValidated(candidates: readonly HeldCertificates[]): boolean {
  return candidates.every(({ certificates }) => certificates.every(isValidated));
}

export function lacksCertificate({ certificates }: HeldCertificates): boolean {
  return certificates.includes(undefined);
}

export function doAllCandidatesMissCertificate(candidates: readonly HeldCertificates[]): boolean {
  return candidates.every(lacksCertificate);
}

/** Lacks a certificate, or has one that was refused or is no longer valid. */
export function isUnfit({ certificates }: HeldCertificates): boolean {
  return certificates.some((certificate) => !isValidated(certificate) && certificate?.status !== waiting);
}

/** Uploaded, and not looked at yet. */
export function waitingCertificates({ certificates }: HeldCertificates): CheckedCertificate[] {
  return certificates.filter((certificate) => certificate !== undefined).filter(({ status }) => status === waiting);
}
