/*
 * Pins down how the guards sort legacy answers by status, and what they demand of the lists inside
 * them.
 */
import { HttpStatus, isErrorResponse, isFailure, isListResponse, isServerResponse, isSuccess } from './http-status';

describe('answers on the legacy road', () => {
  it('are told apart by their status', () => {
    // The rows follow the declaration order OK, NOK, ERR, DUP; the last two are neither success
    // nor failure.
    expect(Object.values(HttpStatus).map((status) => [isSuccess({ status }), isFailure({ status })])).toEqual([
      [true, false],
      [false, true],
      [false, false],
      [false, false],
    ]);
    // Statuses are matched by exact case, so "ok" is refused.
    expect([null, 'OK', 1, {}, { status: 'ok' }].some(isServerResponse)).toBe(false);
  });

  it('carry a list of results or of errors', () => {
    expect(isListResponse({ status: 'OK', results: [] })).toBe(true);
    expect(isListResponse({ status: 'OK', results: {} })).toBe(false);
    const errors = (...list: unknown[]) => isErrorResponse({ status: 'NOK', errors: list });
    // An empty error list passes, because every holds for no entries.
    expect(errors()).toBe(true);
    expect(errors({ code: 'a', message: null }, { code: 'b' })).toBe(true);
    expect(errors({ code: 'a' }, { code: 1 })).toBe(false);
  });
});
