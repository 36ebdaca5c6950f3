/*
 * Turns two days into one text through `Formats.period`. With one of them missing the other stands
 * alone, with both missing it is '-', and the form is 'short' unless given.
 */
import { inject, Pipe, type PipeTransform } from '@angular/core';
import type { DateForm } from '#core/common/dates/date-texts';
import type { DateValue } from '#core/common/dates/dates';
import { Formats } from './formats';

/** `first | period: last` is "Thu 24 – Sat 26 Dec". */
@Pipe({ name: 'period', pure: false })
export class PeriodPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(from: DateValue | null | undefined, to: DateValue | null | undefined, form?: DateForm): string {
    return this.formats.period(from, to, form);
  }
}
