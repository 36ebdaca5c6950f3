import { keepFormatters } from '#core/common/values/kept-formatters';

/** "Ann, Ben and Cleo" in the language of the reader. */
export function formatNameList(names: readonly string[], language: string): string {
  return lists(language).format(names);
}

const lists = keepFormatters((locale) => new Intl.ListFormat(locale, { type: 'conjunction' }));
