/*
 * Checks that readFlags and writeFlags convert only the named fields, in nested records and
 * arrays.
 */
import { readFlags, writeFlags } from './wire-flags';

const flags = ['hasbreak', 'ready'];

it('reads the letters of the named flags as booleans, at any depth, and leaves other codes alone', () => {
  const answer = { status: 'OK', paidbreak: 'N', shifts: [{ hasbreak: 'Y' }, { hasbreak: 'N' }, { hasbreak: true }] };
  expect(readFlags<unknown>(answer, flags)).toEqual({
    status: 'OK',
    paidbreak: 'N',
    shifts: [{ hasbreak: true }, { hasbreak: false }, { hasbreak: true }],
  });
});

// The date must stay a Date, since only plain objects and arrays are walked, and the last check
// proves that the input wasn't changed.
it('sends flags as letters, and leaves what is on show as it is', () => {
  const at = new Date(2026, 5, 1);
  const live = { shift: { at, hasbreak: false, chosen: true } };
  expect(writeFlags<unknown>(live, flags)).toEqual({ shift: { at, hasbreak: 'N', chosen: true } });
  expect(live.shift.hasbreak).toBe(false);
});
