import type { ApiDate } from '#api/runtime/endpoint';

export interface ApiEducationRequest {
  readonly degreeId: number;
  readonly educationSubcategoryId: number;
  readonly establishment: number | null;
  /** The name of a school that is not in the list. */
  readonly establishmentOther: string | null;
  readonly degreeTitle: string;
  readonly degreeDetail: string;
  readonly startDate: string;
  readonly graduationDate: string;
  readonly graduated: boolean;
}

export interface ApiEducation extends ApiEducationRequest {
  readonly id: number;
}

export interface ApiEducations {
  readonly hasEducations: boolean;
  readonly educations: readonly ApiEducation[];
}

export interface ApiEducationDocument {
  readonly id: number;
  readonly fileName: string;
  readonly fileUrl: string;
  readonly expiryDate?: string | null;
}

export interface ApiEducationDocumentRequest {
  readonly expiryDate: ApiDate;
}

export interface ApiDiploma {
  readonly file: { readonly url: string } | null;
}

export interface ApiPrivacySettings {
  readonly shareEducationInformation: boolean;
}
