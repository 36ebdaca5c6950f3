import { isSupportedFullLanguage } from './languages';

it.each([
  ['en_DE', true],
  ['nl_BE_x', true],
  ['de_BE', false],
  ['NL_BE', false],
  ['nl', false],
  [5, false],
])('%s', (code, supported) => expect(isSupportedFullLanguage(code)).toBe(supported));
