import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import type { FormErrorTranslations } from './form-error-translations';

/** The words for what forms find wrong. A key without a text of its own gets none. */
@Injectable({ providedIn: 'root' })
export class FormErrorTexts implements FormErrorTranslations {
  private readonly translations = inject(TranslateService);

  translate(key: string): string {
    const name = `forms.error.${key}`;
    const text: string = this.translations.instant(name);
    return text === name ? '' : text;
  }
}
