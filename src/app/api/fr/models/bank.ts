export interface ApiBankDetails {
  readonly iban: string;
  readonly bic: string;
  readonly fullName: string;
  readonly bankName: string;
}

/** Not every country asks for the bank's name and code. */
export interface ApiBankRequest extends Pick<ApiBankDetails, 'iban' | 'fullName'> {
  readonly bic?: string;
  readonly bankName?: string;
  /** What was read from a scanned bank card. */
  readonly ocrText?: string;
}

export interface ApiFreelanceBankRequest extends ApiBankDetails {
  readonly deleteIbanFront: boolean;
}

export interface ApiInterimBank extends ApiBankDetails {
  readonly isOcr: boolean;
}

export interface ApiFreelanceBank extends ApiBankDetails {
  /** Address of the stored picture of the bank card. */
  readonly fileUrl: string | null;
}

export interface ApiMandateRequest {
  readonly owner: string;
  readonly bic: string | null;
  readonly iban: string;
}

export interface ApiBankAccount {
  readonly owner: string;
  readonly iban: string;
  readonly bic: string;
}

/** How a customer pays for freelancers: by a mandate on the bank account, or by wire to the wallet's. */
export interface ApiPaymentType {
  readonly id?: number;
  readonly mandate: {
    readonly status: 'Created' | 'Active' | 'Disabled' | 'Expired' | 'Error';
    readonly disabledReasonCode?: string | null;
    /** Where the customer signs it, while it is "Created". */
    readonly signUrl?: string | null;
    readonly bankAccount: ApiBankAccount;
  } | null;
  readonly ownedBySelf: boolean;
  readonly walletAlias: ApiBankAccount | null;
}
