import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { round } from '../../core/common/values';
import { AppTranslateService } from '../../core/texts/app-translate-service';

export type DurationFormat = 'minutes' | 'hour' | 'hourminute' | 'hourminutes' | 'hoursminutes';

/** 150 minutes are "150", 2.5 hours, or "2h30". The sign for hours depends on the language. */
export function formatDuration(minutes: number, format: DurationFormat, hourSign = 'h'): string {
  if (format === 'minutes') return String(minutes);
  if (format === 'hour') return String(round(minutes / 60, 2));
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}${hourSign}${rest ? String(rest).padStart(2, '0') : ''}`;
}

@Injectable({ providedIn: 'root' })
@Pipe({ name: 'duration' })
export class DurationPipe implements PipeTransform {
  private readonly translateService = inject(AppTranslateService);

  transform(minutes: number | null | undefined, format: DurationFormat = 'hourminutes'): string {
    if (minutes === null || minutes === undefined) return '';
    return formatDuration(minutes, format, this.translateService.translate('hoursshort'));
  }
}
