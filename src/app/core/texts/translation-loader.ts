import type { TranslateLoader, TranslationObject } from '@ngx-translate/core';
import { from, type Observable } from 'rxjs';
import { appStorage } from '../common/app-storage';
import { StorageKey } from '../common/storage-keys';

/** Reads the language files past the app's request rules, which themselves need texts. */
export class TranslationLoader implements TranslateLoader {
  getTranslation(code: string): Observable<TranslationObject> {
    return from(read(code));
  }
}

/** The texts are those of the main brand. The other one differs in its name. */
async function read(code: string): Promise<TranslationObject> {
  const texts = (await (await fetch(`assets/i18n/${code}.json`)).json()) as TranslationObject;
  return appStorage().getItem(StorageKey.brand) === 'ferrowa' ? { ...texts, 'tk.brellix': 'Ferrowa' } : texts;
}
