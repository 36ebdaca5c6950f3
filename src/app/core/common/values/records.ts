type Fields = Record<string, unknown>;

/** Compares field by field; nested records must be the same ones. */
export function shallowEqual(first: object, second: object): boolean {
  const [one, other] = [first as Fields, second as Fields];
  return Object.keys({ ...one, ...other }).every((key) => one[key] === other[key]);
}

/** A copy without those of the named fields that hold nothing. */
export function omitUndefinedKeys<T extends object>(record: T, names: readonly (keyof T)[]): Partial<T> {
  const isKept = ([name, value]: [string, unknown]) => value !== undefined || !names.includes(name as keyof T);
  return Object.fromEntries(Object.entries(record).filter(isKept)) as Partial<T>;
}

export function forEachListField(record: object, action: (list: unknown[]) => void): void {
  for (const value of Object.values(record)) if (Array.isArray(value)) action(value);
}
