import { inject, Pipe, type PipeTransform } from '@angular/core';
import { isDefined, round } from '../../core/common/values';
import { Formats } from './formats';

/** Kilometres with at most one decimal. The caller adds the unit. */
@Pipe({ name: 'distance', pure: false })
export class DistancePipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(kilometres: number | null | undefined): string {
    return isDefined(kilometres) ? this.formats.number(kilometres, 1) : '';
  }
}

@Pipe({ name: 'roundNumber' })
export class RoundNumberPipe implements PipeTransform {
  transform(value: number | null | undefined, decimals = 0): number | string {
    return isDefined(value) ? round(value, decimals) : '';
  }
}
