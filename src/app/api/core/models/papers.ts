import type { ApiDate } from '#api/runtime/endpoint';

export interface ApiHeldLicence {
  readonly driverLicenceId: number;
  readonly professionalProficiency?: ApiDate | null;
  readonly dateOfExpiry?: ApiDate | null;
  readonly dateOfIssue?: ApiDate | null;
  readonly medicalSelectionExpiry?: ApiDate | null;
}

export interface ApiDriverLicences {
  /** Addresses of the stored pictures. */
  readonly front?: string | null;
  readonly back?: string | null;
  readonly dateOfTermsSignedDate?: string | null;
  readonly driverLicences: readonly ApiHeldLicence[];
}

export interface ApiDriverLicencesUpdate {
  readonly deleteFront: boolean;
  readonly deleteBack: boolean;
  readonly driverLicences: readonly ApiHeldLicence[];
  readonly issuingCountry: string;
}

export interface ApiCandidateCertificate {
  readonly candidateCertificateId: number;
  readonly certificateId: number;
  readonly candidateId: number;
  readonly acquiredAt: string | null;
  readonly expiresAt: string | null;
  readonly fileId: string;
  readonly fileUrl: string;
  readonly status: string;
  readonly approvedAt?: string | null;
  readonly denyReason: string | null;
  readonly deniedBy: number | null;
}

export interface ApiCandidateCertificateRequest {
  readonly certificateId: number;
  readonly acquiredAt?: ApiDate | null;
  readonly expiresAt?: ApiDate | null;
  readonly fileId?: string | null;
}

export interface ApiStoredCertificate {
  readonly id?: number;
  readonly fileId: string;
}

export interface ApiIdCard {
  readonly firstName?: string | null;
  readonly lastName?: string | null;
  readonly gender?: string | null;
  readonly nationalNr?: string | null;
  readonly nationality?: string | null;
  readonly countryOfBirth?: string | null;
  readonly cityOfBirth?: string | null;
  readonly dateOfBirth?: ApiDate | null;
  readonly issueDate?: ApiDate | null;
  readonly expiryDate?: ApiDate | null;
  readonly number?: string | null;
  /** The kind of identity document. */
  readonly type?: number | null;
  /** The machine-readable lines of a scanned document. */
  readonly ocr?: string | null;
}

export interface ApiIdCardAnswer extends ApiIdCard {
  readonly dateOfBirth?: string | null;
  readonly issueDate?: string | null;
  readonly expiryDate?: string | null;
  readonly isValidated: boolean;
  /** Addresses of the stored pictures. */
  readonly front?: string | null;
  readonly back?: string | null;
}

export interface ApiPermit {
  readonly isRequired: boolean;
  readonly expiresAt?: string | null;
  readonly document?: { readonly front: string | null; readonly back: string | null } | null;
}

export interface ApiPermitRequest {
  readonly expiresAt: ApiDate;
}
