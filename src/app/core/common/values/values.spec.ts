import {
  assertNever,
  deepCopy,
  isDefined,
  isNonEmptyString,
  isRequestBooleanValue,
  makeStringMatchable,
  round,
} from './values';

describe('values', () => {
  it.each([
    ['blank text', isNonEmptyString('   '), false],
    ['0 is there', isDefined(0), true],
    ['search text', makeStringMatchable('  Foo   Bar '), ' foo bar '],
    ['blank search text', makeStringMatchable('  '), null],
    ['Y is no request boolean', isRequestBooleanValue('Y'), false],
    ['missing', isRequestBooleanValue(null), false],
    ['missing is allowed', isRequestBooleanValue(undefined, true), true],
    ['money', round(1.005, 2), 1.01],
    ['half', round(2.5), 3],
    ['negative half', round(-2.5), -2],
    ['next to nothing', round(0.00000012, 2), 0],
  ])('%s', (_, result, expected) => expect(result).toBe(expected));

  it('copies all the way down', () => {
    const shift = { parts: [{ start: 540 }], at: new Date(5), label: null };
    const copy = deepCopy(shift);
    expect(copy).toEqual(shift);
    copy.parts[0].start = 600;
    copy.at.setTime(6);
    expect(shift).toEqual({ parts: [{ start: 540 }], at: new Date(5), label: null });
  });

  it('names the value that should never come', () => {
    expect(() => assertNever({ kind: 'X' } as never)).toThrow('This should never happen, {"kind":"X"}');
  });
});
