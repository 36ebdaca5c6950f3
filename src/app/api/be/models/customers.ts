export interface ApiCarwash {
  readonly isCarwash: boolean;
}

export interface ApiWorkHoursOptions {
  readonly workHoursPerWeekOptions: readonly number[];
}

export interface ApiWorkHours {
  readonly workHoursPerWeek?: number | null;
}

export interface ApiCostCenterRequest {
  readonly validFrom: string;
  /** Null when it has no end. */
  readonly validTo: string | null;
  readonly [detail: string]: unknown;
}

export interface ApiCostCenter extends ApiCostCenterRequest {
  readonly id: number;
}

export interface ApiFinanceSettings {
  readonly customerId: number;
  readonly areCostCentersAllowed: boolean;
  readonly useCostCenters: boolean;
  readonly purchaseOrderNumber: { readonly isAllowed: boolean; readonly isEnabled: boolean };
}
