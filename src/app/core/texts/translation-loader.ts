import type { TranslateLoader, TranslationObject } from '@ngx-translate/core';
import { from, type Observable } from 'rxjs';

/** Reads the language files past the app's request rules, which themselves need texts. */
export class TranslationLoader implements TranslateLoader {
  getTranslation(code: string): Observable<TranslationObject> {
    return from(fetch(`assets/i18n/${code}.json`).then((answer) => answer.json() as Promise<TranslationObject>));
  }
}
