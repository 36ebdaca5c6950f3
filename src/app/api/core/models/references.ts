import type { ApiNamed } from './shared';

export type ApiLanguage = ApiNamed;
export type ApiTrait = ApiNamed;
export type ApiSoftware = ApiNamed;
export type ApiProgrammingLanguage = ApiNamed;
export type ApiEducationSubcategory = ApiNamed;
export type ApiEducationEstablishment = ApiNamed;

export interface ApiEducationCategory extends ApiNamed {
  readonly subcategories: readonly ApiEducationSubcategory[];
}

export interface ApiEducationDegree {
  readonly id: number;
  readonly translation: string;
}

export interface ApiCertificate {
  readonly id: number;
  readonly shortname: string;
  readonly acquisitiondaterequired: boolean;
  readonly expirydaterequired: boolean;
}

export interface ApiInterimSubfunction {
  readonly id: number;
  readonly functionId: number;
  readonly name: string;
  readonly function: ApiNamed;
  readonly jointCommittee: string;
}

export interface ApiDriverLicence extends ApiNamed {
  readonly section: 'code95' | 'noncode95';
  readonly dateOfExpiryRequired: boolean;
  readonly dateOfIssueRequired: boolean;
}

export interface ApiCountry {
  readonly code: string;
  readonly name: string;
  /** Whether it belongs to the European Economic Area. */
  readonly eea: boolean;
}

export interface ApiFreelanceSubfunction extends ApiNamed {
  readonly functionId: number;
  readonly isEnabled: boolean;
  readonly function: ApiNamed;
  readonly certificates: readonly { readonly id: number }[];
  readonly driverLicences: readonly { readonly id: number }[];
  readonly minimumFeePerHour: number;
  readonly recommendedFeePerHour: number;
  readonly maximumFeePerHour?: number | null;
  readonly calculatedRecommendedFeePerHourRange: { readonly minimum: number; readonly maximum: number };
}

export interface ApiFunction extends ApiNamed {
  readonly sector: ApiNamed;
}
