/** Words such as "Escape" are keys that do something, and so are shortcuts such as copy and paste. */
export function isCharacter({ ctrlKey, metaKey, key }: KeyboardEvent): boolean {
  return key.length === 1 && !ctrlKey && !metaKey;
}
