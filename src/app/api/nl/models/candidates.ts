export interface ApiBsnSettings {
  readonly isBsnDeclarationRequired: boolean;
}

export interface ApiBsnDeclaration {
  readonly isValidated: boolean;
  /** Addresses of the stored pictures. */
  readonly front?: string | null;
  readonly back?: string | null;
}

export interface ApiTaxBreakRequest {
  readonly isTaxBreakEnabled: boolean;
}

export interface ApiTaxBreak extends ApiTaxBreakRequest {
  readonly taxBreakStartDate: string;
}

export interface ApiWorkHistoryUpdate {
  readonly weeks: number;
  readonly confirmedByCustomer: boolean;
}

export interface ApiWorkHistoryRequest extends ApiWorkHistoryUpdate {
  readonly customerId: number | null;
  readonly subfunctionId: number;
}

export interface ApiWorkHistory extends ApiWorkHistoryRequest {
  readonly id: number;
}
