import { parseApiDate } from '#core/common/dates/dates';
import { chooseTaxBreak, taxBreaksWithin } from './tax-breaks';

describe('a Dutch tax credit', () => {
  const wednesday = new Date(2026, 2, 11, 10);

  it('holds at once when it is chosen first, and changes on a Monday', () => {
    const first = chooseTaxBreak([], true, wednesday);
    expect(first).toEqual([{ isTaxBreakEnabled: true, taxBreakStartDate: '2026-03-11' }]);
    const changed = chooseTaxBreak(first, false, wednesday);
    expect(changed).toEqual([...first, { isTaxBreakEnabled: false, taxBreakStartDate: '2026-03-16' }]);
    expect(chooseTaxBreak(changed, true, wednesday), 'as if nothing had been said').toEqual(first);

    const days = (from: string, to: string) => taxBreaksWithin(changed, parseApiDate(from), parseApiDate(to));
    expect(days('2026-03-12', '2026-03-15')).toEqual(first);
    expect(days('2026-03-15', '2026-03-16')).toEqual(changed);
    expect(days('2026-03-16', '2026-03-20'), 'what has ended is told no more').toEqual(changed.slice(1));
  });
});
