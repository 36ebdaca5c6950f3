import { inject, Pipe, type PipeTransform } from '@angular/core';
import { Formats } from './formats';

/** Money with its sign: "€12.50", "€ 12,50" or "12,50 €". */
@Pipe({ name: 'amount', pure: false })
export class AmountPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(amount: number | string | null | undefined): string {
    return this.formats.amount(amount);
  }
}
