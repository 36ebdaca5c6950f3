/** On the legacy road a boolean travels as "Y" or "N". */
export function toServerValue(value: boolean | number): 'Y' | 'N' {
  return value ? 'Y' : 'N';
}

/** Only `true` and "Y" are true. */
export function yesToBoolean(value: unknown): boolean {
  return value === true || value === 'Y';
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
