/*
 * Tests a password against a fixed list of rules and reports each outcome by key, with a verdict
 * that needs them all.
 */
import type { ValueOf } from '../values/value-of';

export const PasswordValidationKeys = {
  min8Characters: 'min8Characters',
  min1Lowercase: 'min1Lowercase',
  min1Uppercase: 'min1Uppercase',
  min1Number: 'min1Number',
} as const;
export type PasswordValidationKeys = ValueOf<typeof PasswordValidationKeys>;

/**
 * Results come in this order. [^] also matches line breaks, which a dot would not.
 */
const rules: [PasswordValidationKeys, RegExp][] = [
  [PasswordValidationKeys.min8Characters, /^[^]{8,}$/],
  [PasswordValidationKeys.min1Lowercase, /[a-z]/],
  [PasswordValidationKeys.min1Uppercase, /[A-Z]/],
  [PasswordValidationKeys.min1Number, /[0-9]/],
];

export function checkPasswordPolicyRequirements(password: string | null | undefined) {
  // A missing password is tested as empty text and fails every rule.
  const validations = rules.map(([id, rule]) => ({ id, hasSucceeded: rule.test(password ?? '') }));
  return { password, validations, isValid: validations.every(({ hasSucceeded }) => hasSucceeded) };
}
