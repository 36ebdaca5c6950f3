/** Shortcuts such as copy and paste, and the keyboards of phones, which don't tell their keys, write no single character. */
export function isCharacterUnknown({ ctrlKey, metaKey, key }: KeyboardEvent): boolean {
  return ctrlKey || metaKey || key === 'Unidentified';
}
