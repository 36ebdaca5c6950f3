import { isSupportedFullLanguage } from './languages';
import { warnNever } from '../values/values';

/** "nl_BE" as the browser's own functions write it: "nl-BE". */
export function toLocaleCode(language: string): string | null {
  if (language.length === 5 && isSupportedFullLanguage(language)) return language.replace('_', '-');
  warnNever(language as never);
  return null;
}
