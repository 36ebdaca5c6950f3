/*
 * Holds words about candidates on the REST road: country codes, the states of a Siret check and
 * the keys of missing profile data. Each constant object supplies the strings at run time, and the
 * type of the same name, drawn from it by ValueOf, admits just those strings. A new word goes into
 * the object, and the type follows.
 */
import type { ValueOf } from '#core/common/values/value-of';

/**
 * Names and values differ in case here: the member Be holds "BE", so a value can't serve as a key
 * into this object.
 */
export const ApiCountryCode = {
  Be: 'BE',
  Nl: 'NL',
  Fr: 'FR',
  De: 'DE',
} as const;
export type ApiCountryCode = ValueOf<typeof ApiCountryCode>;

/** The check of the registration number of a French freelancer. */
export const ApiSiretStatus = {
  AwaitingValidation: 'AwaitingValidation',
  AutoVerified: 'AutoVerified',
  NotValid: 'NotValid',
  Closed: 'Closed',
  NotAnAutoEntrepreneur: 'NotAnAutoEntrepreneur',
  PendingDocument: 'PendingDocument',
  PendingVerification: 'PendingVerification',
  Verified: 'Verified',
  Disapproved: 'Disapproved',
  Deleted: 'Deleted',
} as const;
/**
 * AutoVerified and Verified are separate values, as are PendingDocument and PendingVerification,
 * so a test for one doesn't cover its neighbour.
 */
export type ApiSiretStatus = ValueOf<typeof ApiSiretStatus>;

/** What can be missing from a candidate's profile. */
export const ApiProfileRequirementKey = {
  ValidWorkPermitIfRequired: 'ValidWorkPermitIfRequired',
  ValidResidencePermitIfRequired: 'ValidResidencePermitIfRequired',
  FirstAndLastName: 'FirstAndLastName',
  DateOfBirth: 'DateOfBirth',
  IbanNumber: 'IbanNumber',
  BicNumber: 'BicNumber',
  ImageOfBankCard: 'ImageOfBankCard',
  ValidOfficialLocation: 'ValidOfficialLocation',
  ValidatedEmailAddress: 'ValidatedEmailAddress',
  ValidatedPhoneNumber: 'ValidatedPhoneNumber',
  ValidStatute: 'ValidStatute',
  IdExpiryDate: 'IdExpiryDate',
  IdImages: 'IdImages',
  Nationality: 'Nationality',
  CountryAndPlaceOfBirth: 'CountryAndPlaceOfBirth',
  NationalNrIfRequired: 'NationalNrIfRequired',
  ValidNationalNr: 'ValidNationalNr',
  AllowedOrDisallowedForSearch: 'AllowedOrDisallowedForSearch',
  ManuallyApprovedIfRequired: 'ManuallyApprovedIfRequired',
  ManuallyIdCardValidatedIfRequired: 'ManuallyIdCardValidatedIfRequired',
  IdCardNumber: 'IdCardNumber',
  EducationDocument: 'EducationDocument',
  EducationDocumentApproved: 'EducationDocumentApproved',
  ValidTaxInformation: 'ValidTaxInformation',
  SocialSecurityDocument: 'SocialSecurityDocument',
  CallingName: 'CallingName',
  RetirementRights: 'RetirementRights',
  LastYearIncome: 'LastYearIncome',
  ValidSiretNumberRequired: 'ValidSiretNumberRequired',
  SiretDocumentRequired: 'SiretDocumentRequired',
  SiretDocumentApproved: 'SiretDocumentApproved',
  MedicalData: 'MedicalData',
  FlexiAgreement: 'FlexiAgreement',
  BsnDeclarationRequired: 'BsnDeclarationRequired',
  ValidateBsnDeclaration: 'ValidateBsnDeclaration',
  ResidenceCardNatureCommentMissing: 'ResidenceCardNatureCommentMissing',
  ResidenceCardNatureCommentInvalid: 'ResidenceCardNatureCommentInvalid',
  FfaReady: 'FfaReady',
  FreelanceIbanNumber: 'FreelanceIbanNumber',
} as const;
/**
 * A document and its approval have keys of their own, such as EducationDocument and
 * EducationDocumentApproved, or SiretDocumentRequired and SiretDocumentApproved, so handling one
 * key leaves the other open.
 */
export type ApiProfileRequirementKey = ValueOf<typeof ApiProfileRequirementKey>;
