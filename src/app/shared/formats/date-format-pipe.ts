import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import type { DateForm } from '#core/common/dates/date-texts';
import type { DateValue } from '#core/common/dates/dates';
import { Formats } from './formats';

/** `day | df: 'short'` is "Thu 24 Dec". A changed language changes it on screen, as it does with all pipes here. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'df', pure: false })
export class DateFormatPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(value: DateValue | null | undefined, form?: DateForm): string {
    return this.formats.date(value, form);
  }
}
