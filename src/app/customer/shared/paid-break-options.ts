import { Country } from '#core/common/places/country';
import { PaidBreakType } from '#core/common/money/paid-break';
import type { SelectorItem } from '#shared/dialogs/selector/selector-types';

export interface PaidBreakOption extends SelectorItem {
  readonly id: number;
  readonly name: string;
  readonly value: PaidBreakType;
}

const options: readonly PaidBreakOption[] = [
  {
    id: 1,
    name: 'tk.timesheetsTableBreak.totalBreakPaid',
    value: PaidBreakType.full,
    icon: 'assets/images/icon-paidbreak-full.svg',
  },
  {
    id: 2,
    name: 'tk.timesheetsTableBreak.minimumPaid',
    value: PaidBreakType.legalMinimum,
    icon: 'assets/images/icon-paidbreak-minimum.svg',
  },
  {
    id: 3,
    name: 'tk.timesheetsTableBreak.unpaid',
    value: PaidBreakType.unpaid,
    icon: 'assets/images/icon-paidbreak-unpaid.svg',
  },
];

/** How much of a break a customer can pay. German law knows no minimum. */
export const paidBreakOptions = (country: string): readonly PaidBreakOption[] =>
  options.filter(({ value }) => country !== Country.Germany || value !== PaidBreakType.legalMinimum);
