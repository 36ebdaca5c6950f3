/** "Ann, Ben and Cleo" in the language of the reader. */
export function formatNameList(names: readonly string[], language: string): string {
  const code = language.slice(0, 2);
  return new Intl.ListFormat(code === 'en' ? 'en-GB' : code, { type: 'conjunction' }).format(names);
}
