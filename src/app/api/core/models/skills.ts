export interface ApiCandidateLanguage {
  readonly languageId: number;
  readonly score: number;
}

export interface ApiCandidateProgrammingLanguage {
  readonly programmingLanguageId: number;
  readonly score: number;
}

export interface ApiCandidateSoftware {
  readonly candidateId: number;
  readonly softwareId: number;
  readonly score: number;
}

export interface ApiExperience {
  readonly experience: string;
  /** Years. */
  readonly relevantSalesExperience: number;
  readonly relevantHairBeautyExperience: number;
  readonly relevantEntertainmentExperience: number;
}

export type ApiQualityType = 'CandidateTraits' | 'BackofficeTraits' | 'CandidateEndorsements' | 'CandidateReviews';

/** Traits that the candidate or somebody else named. */
export interface ApiQuality {
  readonly id: number;
  readonly candidateId: number;
  readonly qualityType: ApiQualityType;
  readonly traits: readonly number[];
  readonly createdById: number;
  readonly created: string | null;
  readonly feedback?: string | null;
  readonly published: boolean;
}

export interface ApiTraitsRequest {
  readonly traitIds: readonly number[];
}

export interface ApiEndorsementRequest extends ApiTraitsRequest {
  readonly feedback: string;
}

export interface ApiReviewTraitsRequest extends ApiTraitsRequest {
  readonly candidateReviewId: number;
}

export interface ApiFunctionRating {
  readonly candidateId: number;
  readonly functionId: number;
  readonly score: number;
  readonly description: string | null;
  readonly created: string;
  readonly modified: string | null;
}

export interface ApiSocialAccount {
  readonly candidateId?: number;
  readonly social: string;
  readonly url: string;
}

export interface ApiRatingRequest {
  readonly score: number;
  readonly description?: string | null;
}
