import { inject, Injectable, Pipe, type PipeTransform } from '@angular/core';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** `label | colon: value` is "Total: 3", which French writes "Total : 3". Without a value it ends with the colon. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'colon', pure: false })
export class ColonPipe implements PipeTransform {
  private readonly texts = inject(AppTranslateService);

  transform(label: string, value?: string | number): string {
    const colon = this.texts.language().startsWith('fr') ? '\u00a0:' : ':';
    return label + colon + (value === undefined ? '' : ` ${value}`);
  }
}
