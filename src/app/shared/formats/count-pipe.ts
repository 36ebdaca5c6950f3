import { inject, Pipe, type PipeTransform } from '@angular/core';
import { Formats } from './formats';

/** `'jobs.found' | count: 3` takes the text "jobs.found.other" with its {{count}}. */
@Pipe({ name: 'count', pure: false })
export class CountPipe implements PipeTransform {
  private readonly formats = inject(Formats);

  transform(key: string, count: number, params?: Record<string, unknown>): string {
    return this.formats.count(key, count, params);
  }
}
