import type { TranslateLoader, TranslationObject } from '@ngx-translate/core';
import { from, type Observable } from 'rxjs';
import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import type { UserDomain } from '../common/identity/user-domain';
import { settingsOf } from '../settings/build-settings';

/** What the home of a role says, or all that the start leaves out. */
export type TextPart = UserDomain | 'later';

/** Reads the language files past the app's request rules, which themselves need texts. */
export class TranslationLoader implements TranslateLoader {
  private isStart = true;

  /** The start waits only for the texts of the first screens. A later change of language can come from any screen. */
  getTranslation(code: string): Observable<TranslationObject> {
    const parts = this.isStart ? [read(code)] : [read(code), readTexts(code, 'later')];
    this.isStart = false;
    return from(Promise.all(parts).then((texts) => Object.assign({}, ...texts) as TranslationObject));
  }
}

export function readTexts(code: string, part: TextPart): Promise<TranslationObject> {
  return readFile(`${part}/${code}`);
}

/** The texts are those of the main brand. The others differ in their name. */
async function read(code: string): Promise<TranslationObject> {
  const { name } = settingsOf(appStorage().getItem(StorageKey.brand));
  return { ...(await readFile(code)), 'tk.brellix': name };
}

async function readFile(name: string): Promise<TranslationObject> {
  return (await (await fetch(`assets/i18n/${name}.json`)).json()) as TranslationObject;
}
