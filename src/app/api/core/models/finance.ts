export interface ApiCredit {
  readonly credit: number;
}

export interface ApiDiscount {
  readonly id: number;
  readonly code: string;
  readonly value: number;
  readonly availablefrom?: string | null;
  readonly availableuntil?: string | null;
}
