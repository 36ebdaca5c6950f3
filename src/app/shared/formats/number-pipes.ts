import { inject, Pipe, type PipeTransform } from '@angular/core';
import { isDefined } from '#core/common/values/values';
import { Formats } from './formats';

/** A place and how far it is. */
@Pipe({ name: 'place', pure: false })
export class PlacePipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(name: string | undefined, kilometres: number | null | undefined): string {
    return this.formats.place(name, kilometres);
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
