/*
 * Passes minutes on to `Formats.duration`, where null or undefined becomes an empty text and a
 * format left out becomes 'hourminutes'.
 */
import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { type DurationFormat, Formats } from './formats';

/** Minutes as "2h30". */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'duration', pure: false })
export class DurationPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(minutes: number | null | undefined, format?: DurationFormat): string {
    return this.formats.duration(minutes, format);
  }
}
