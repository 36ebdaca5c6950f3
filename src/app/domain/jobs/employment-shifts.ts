import type { ShiftPart } from '#core/common/dates/shift-timing';

/** A shift that a French customer may still call off. */
export interface EmploymentShift {
  readonly id: number;
  readonly negotiation: number;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
  readonly nett: number;
  readonly subfunctionname: string;
}

/** What follows from calling off these days. */
export type CancellationDetails = Readonly<
  Record<'cancelWithPay' | 'cancelWithoutPay' | 'souplesseDays', readonly { readonly at: string }[]>
>;
