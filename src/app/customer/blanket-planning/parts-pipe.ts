import { inject, Pipe, type PipeTransform } from '@angular/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { Formats } from '#shared/formats/formats';

/** "08:00 – 12:00 and 13:00 – 17:00" */
@Pipe({ name: 'parts', pure: false })
export class PartsPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(parts: readonly ShiftPart[]): string {
    return this.formats.names(parts.map(({ start, stop }) => formatTimeRange(start, stop)));
  }
}
