import { inject, Pipe, type PipeTransform } from '@angular/core';
import { isDefined, round } from '../../core/common/values';
import { AppTranslateService } from '../../core/texts/app-translate-service';

/** Kilometres with at most one decimal. The caller adds the unit. */
@Pipe({ name: 'distance' })
export class DistancePipe implements PipeTransform {
  private readonly translateService = inject(AppTranslateService);

  transform(kilometres: number | null | undefined): string {
    const language = this.translateService.getCurrentLanguage().slice(0, 2);
    return isDefined(kilometres) ? kilometres.toLocaleString(language, { maximumFractionDigits: 1 }) : '';
  }
}

@Pipe({ name: 'roundNumber' })
export class RoundNumberPipe implements PipeTransform {
  transform(value: number | null | undefined, decimals = 0): number | string {
    return isDefined(value) ? round(value, decimals) : '';
  }
}
