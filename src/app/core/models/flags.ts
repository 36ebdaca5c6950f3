/** Rewrites the named fields of a record and of all that it holds, in place. */
export function mapFlags(target: object, names: readonly string[], map: (value: unknown) => unknown): void {
  const fields = target as Record<string, unknown>;
  for (const [name, value] of Object.entries(fields)) {
    if (value !== null && typeof value === 'object') mapFlags(value, names, map);
    else if (names.includes(name)) fields[name] = map(value);
  }
}

/** Copies lists and plain records at any depth; dates and models with a class of their own stay as they are. */
export function copyTree<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copyTree) as T;
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, copyTree(field)])) as T;
}
