export interface ApiCriteriaQuestion {
  readonly id: number;
  readonly question: string;
}

export interface ApiCriteriaAnswer {
  readonly questionId: number;
  readonly answer: string;
}

export interface ApiOfferedRecommendation {
  readonly recommendation: { readonly reason: string | null } | null;
}
