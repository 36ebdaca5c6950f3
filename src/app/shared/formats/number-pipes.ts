import { inject, Pipe, type PipeTransform } from '@angular/core';
import { isDefined } from '#core/common/values/values';
import { Formats } from './formats';

/** Kilometres with at most one decimal. The caller adds the unit. */
@Pipe({ name: 'distance', pure: false })
export class DistancePipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(kilometres: number | null | undefined): string {
    return isDefined(kilometres) ? this.formats.number(kilometres, 1) : '';
  }
}

/** A number with at most so many decimals. */
@Pipe({ name: 'roundNumber', pure: false })
export class RoundNumberPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(value: number | null | undefined, decimals = 0): string {
    return isDefined(value) ? this.formats.number(value, decimals) : '';
  }
}
