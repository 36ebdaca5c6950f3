export function isDefined<T>(value: T | null | undefined): value is T {
  return value !== null && value !== undefined;
}

export function isNotNull<T>(value: T | null | undefined): value is T {
  return isDefined(value);
}

export function isNonEmptyString(value: unknown): value is string {
  return typeof value === 'string' && value.trim() !== '';
}

export function isEmptyObject(object: object): boolean {
  return Object.keys(object).length === 0;
}

/** Lower case and single blanks, so that a search finds the text; null when there is nothing to find. */
export function makeStringMatchable(text: string | null | undefined): string | null {
  return isNonEmptyString(text) ? text.replace(/\s+/g, ' ').toLowerCase() : null;
}

export function isRequestBooleanValue(value: unknown, allowMissing = false): boolean {
  return value === true || value === false || value === 0 || value === 1 || (allowMissing && !isDefined(value));
}

/** Rounds what is written, not its binary form: 1.005 to two places is 1.01. Halves go up. */
export function round(value: number, places = 0): number {
  return movePoint(Math.round(movePoint(value, places)), -places);
}

function movePoint(value: number, places: number): number {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}

export function radToDeg(x: number): number {
  return (x * 180) / Math.PI;
}

export function degToRad(x: number): number {
  return (x * Math.PI) / 180;
}

/** Copies lists, dates and records all the way down; a record of any class becomes a plain one. */
export function deepCopy<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(deepCopy) as T;
  if (value instanceof Date) return new Date(value) as T;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, deepCopy(item)])) as T;
}

/** A copy of the same class, with other values in some fields. */
export function copyWith<T extends object>(model: T, fields: Partial<T>): T {
  return Object.assign(Object.create(Object.getPrototypeOf(model) as object) as T, model, fields);
}

/** Some answers hold a single record where others have a list, or nothing. */
export function listOf<One>(value: One | readonly One[] | null | undefined): One[] {
  return [value ?? []].flat() as One[];
}

export function sum(numbers: readonly number[]): number;
export function sum<One>(list: readonly One[], valueOf: (one: One) => number): number;
export function sum<One>(list: readonly One[], valueOf: (one: One) => number = Number): number {
  return list.reduce((total, one) => total + valueOf(one), 0);
}

/** Ends a choice between all members of a type: the compiler complains when one was forgotten. */
export function assertNever(value: never): never {
  throw new Error(neverText(value));
}

/** As `assertNever`, where the app can go on. */
export function warnNever(value: never): void {
  console.warn(neverText(value));
}

function neverText(value: never): string {
  return `This should never happen, ${JSON.stringify(value)}`;
}
