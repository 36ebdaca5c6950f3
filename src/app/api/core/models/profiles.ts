/** What somebody wants to work as or to hire for, and what is still missing for it. */
export interface ApiIntentionStatus {
  readonly hasIntention: boolean;
  readonly profileComplete: boolean;
  readonly contractReady: boolean;
  readonly missingSettings: {
    readonly profileComplete: readonly string[];
    readonly contractReady: readonly string[];
  };
}

export interface ApiProfileStatus {
  readonly interim: ApiIntentionStatus;
  /** France only. */
  readonly freelance?: ApiIntentionStatus | null;
}

export interface ApiProfileStatusOf extends ApiProfileStatus {
  readonly id: number;
}

export interface ApiCandidateContractSettings {
  readonly autoBackup: { readonly isEnabled: boolean; readonly isEligible: boolean };
}

export interface ApiCandidateVacancySettings {
  readonly instantContract: { readonly isApproved: boolean };
}
