import { Pipe, type PipeTransform } from '@angular/core';

/** Minutes from midnight as a time of day: 510 is "08:30", and so is 1950, on the next day. */
export function toTimeOfDay(minutes: number | null | undefined): string {
  if (minutes === null || minutes === undefined) return '';
  const ofDay = minutes % 1440;
  return [Math.floor(ofDay / 60), ofDay % 60].map((part) => String(part).padStart(2, '0')).join(':');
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
