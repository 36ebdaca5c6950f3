/** On the legacy road a boolean travels as "Y" or "N". A value that is a letter already stays one. */
export function toServerValue(value: boolean | number | 'Y' | 'N'): 'Y' | 'N' {
  return flagToBoolean(value) ? 'Y' : 'N';
}

/** Only `true` and "Y" are true. */
export function yesToBoolean(value: unknown): boolean {
  return value === true || value === 'Y';
}

/** Only `false` and "N" are a no: what nobody has said is none. */
export function isNo(value: unknown): boolean {
  return value === false || value === 'N';
}

/** Any value but "N" counts as it would in a condition. */
export function flagToBoolean(value: unknown): boolean {
  return value !== 'N' && Boolean(value);
}

export function isFalseText(value: unknown): boolean {
  return value === 'false';
}

export function booleanToText(value: boolean): 'true' | 'false' {
  return value ? 'true' : 'false';
}

/** A few records write some of them as booleans. */
type Letter<Value> = Value extends boolean ? 'Y' | 'N' | boolean : Value;

/** A record as the legacy road carries it: the named flags are letters. */
export type OnWire<Value, Flag extends string> = Value extends Date
  ? Value
  : Value extends readonly (infer Entry)[]
    ? readonly OnWire<Entry, Flag>[]
    : { readonly [Name in keyof Value]: Name extends Flag ? Letter<Value[Name]> : OnWire<Value[Name], Flag> };

/** The named flags as booleans, at any depth. What has none of them is no copy; codes of other letters stay. */
export function readFlags<Value>(value: Value, names: readonly string[]): Value {
  return replaceFlags(value, names, (flag) => (flag === 'Y' ? true : flag === 'N' ? false : flag));
}

/** The way back. */
export function writeFlags<Value>(value: Value, names: readonly string[]): Value {
  return replaceFlags(value, names, (flag) => (typeof flag === 'boolean' ? toServerValue(flag) : flag));
}

function replaceFlags<Value>(value: Value, names: readonly string[], replace: (flag: unknown) => unknown): Value {
  if (!names.length || value === null || typeof value !== 'object') return value;
  if (!Array.isArray(value) && Object.getPrototypeOf(value) !== Object.prototype) return value;
  const changed = Object.entries(value).flatMap(([name, field]: [string, unknown]) => {
    const replaced = names.includes(name) ? replace(field) : replaceFlags(field, names, replace);
    return replaced === field ? [] : [[name, replaced] as const];
  });
  if (!changed.length) return value;
  return Object.assign(Array.isArray(value) ? [...value] : { ...value }, Object.fromEntries(changed)) as Value;
}
