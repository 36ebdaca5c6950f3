/*
 * Compares the outcome of each password rule, in the order of the rules, and the overall verdict.
 */
import { checkPasswordPolicyRequirements } from './password-policy';

// Accented letters count towards the length, but not as lowercase or uppercase.
it.each([
  ['abcdefgh', [true, true, false, false]],
  ['Abcdefg1', [true, true, true, true]],
  ['ÉCOLE123', [true, false, true, true]],
  ['éß1', [false, false, false, true]],
  [undefined, [false, false, false, false]],
])('%s', (password, succeeded) => {
  const { validations, isValid } = checkPasswordPolicyRequirements(password);
  expect(validations.map(({ hasSucceeded }) => hasSucceeded)).toEqual(succeeded);
  expect(isValid).toBe(!succeeded.includes(false));
});
