import { Pipe, type PipeTransform } from '@angular/core';
import { minutesToTime } from '../../core/common/time-texts';
import { isDefined } from '../../core/common/values';

/** Minutes from midnight as a time of day: 510 is "08:30", and so is 1950, on the next day. */
export function toTimeOfDay(minutes: number | null | undefined): string {
  return isDefined(minutes) ? minutesToTime(minutes % 1440) : '';
}

@Pipe({ name: 'time' })
export class TimePipe implements PipeTransform {
  readonly transform = toTimeOfDay;
}

/** The same under its other name. */
@Pipe({ name: 'HhMm' })
export class HhMmPipe implements PipeTransform {
  readonly transform = toTimeOfDay;
}
