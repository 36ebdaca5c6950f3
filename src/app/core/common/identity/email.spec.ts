/*
 * Tries the address pattern on whole strings: no leading or double dots, no accents, no trailing
 * blank, and a dotted domain.
 */
import { getValidateEmailRegex } from './email';

it.each([
  ['jan.peeters+jobs@mail.example.be', true],
  ["o'neil@example.com", true],
  ['jan..peeters@example.be', false],
  ['.jan@example.be', false],
  ['jan@example', false],
  ['jan@example.b', false],
  ['jan@exam_ple.be', false],
  ['jan@example.be ', false],
  ['josé@example.be', false],
])('%s', (address, valid) => expect(getValidateEmailRegex().test(address)).toBe(valid));
