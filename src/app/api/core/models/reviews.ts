interface ReviewScores {
  readonly scoreQuality?: number | null;
  readonly scorePunctuality?: number | null;
  readonly scoreCustomerFriendly?: number | null;
  readonly scoreProfessionalism?: number | null;
  readonly scoreMotivation?: number | null;
}

export interface ApiNewReview extends ReviewScores {
  readonly customerId: number;
  readonly functionId: number;
  /** yyyy-MM-dd */
  readonly at: string;
  readonly feedback: string | null;
  readonly traitIds: readonly number[];
}

/** What a customer wrote about a candidate. */
export interface ApiReview extends ReviewScores {
  readonly id: number;
  readonly customerId: number;
  readonly functionId: number;
  readonly negotiationId: number | null;
  readonly score: number;
  readonly workedAt?: string | null;
  readonly createdAt?: string | null;
  readonly type: string;
  readonly feedback: string | null;
  readonly traits: readonly number[];
  readonly companyName?: string | null;
}
