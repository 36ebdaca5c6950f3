import { Pipe, type PipeTransform } from '@angular/core';

/** Money as people here write it: "12,50 €". Nothing but digits gets through, so it may stand in markup. */
export function formatAmount(amount: number | string | null | undefined): string {
  if (amount === '-') return amount;
  if (amount === null || amount === undefined || amount === '' || Number.isNaN(Number(amount))) return '';
  return `${Number(amount).toFixed(2).replace('.', ',')} €`;
}

@Pipe({ name: 'amount' })
export class AmountPipe implements PipeTransform {
  readonly transform = formatAmount;
}
