import { Pipe, type PipeTransform } from '@angular/core';
import { formatTimeRange, joinRange, minutesToTime } from '#core/common/dates/time-texts';
import { isDefined } from '#core/common/values/values';

/** Minutes from midnight as a time of day: 510 is "08:30", and so is 1950, on the next day. */
export function toTimeOfDay(minutes: number | null | undefined): string {
  return isDefined(minutes) ? minutesToTime(minutes % 1440) : '';
}

@Pipe({ name: 'time' })
export class TimePipe implements PipeTransform {
  readonly transform = toTimeOfDay;
}

/** `start | timeRange: end` is "08:30 – 17:00". */
@Pipe({ name: 'timeRange' })
export class TimeRangePipe implements PipeTransform {
  transform<Time extends number | string>(from: Time, to: Time): string {
    return typeof from === 'number' ? formatTimeRange(from, Number(to)) : joinRange(from, String(to));
  }
}

/** The same as "time" under its other name. */
@Pipe({ name: 'HhMm' })
export class HhMmPipe implements PipeTransform {
  readonly transform = toTimeOfDay;
}
