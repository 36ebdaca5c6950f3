/**
 * Types the settings around contracts and vacancies, with the French variants extending the
 * general ones so that code written for the general type accepts both. Promo flags stand apart
 * from the enabled flags, so each is read by itself.
 */
export interface ApiContractSettings {
  /** Absent where nobody looks for somebody else when a candidate cancels. */
  readonly autoBackup?: { readonly isEnabled: boolean; readonly shouldShowPromoPage: boolean };
}

export interface ApiContractSettingsFR extends ApiContractSettings {
  readonly isPublicTransportAvailable: boolean;
}

export interface ApiAutoBackupSetting {
  readonly autoBackup: boolean;
}

export interface ApiAdminContractSettings {
  readonly receiveContractConfirmationReminder: boolean;
  readonly isFasterInterestedFeedback: boolean;
  /**
   * Its shape is left open, so narrow it before use.
   */
  readonly paidBreak: unknown;
}

export interface ApiAdminContractSettingsFR extends ApiAdminContractSettings {
  readonly maxHoursPerCandidatePerYear: number;
}

export interface ApiVacancySettings {
  readonly instantContract: {
    readonly isEnabled: boolean;
    readonly isEligible: boolean;
    readonly shouldShowPromoPage: boolean;
  };
  /** Whether the customer asks candidates questions. */
  readonly requestCandidateCriteria: boolean;
}
