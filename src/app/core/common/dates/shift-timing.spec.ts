import type { OldShiftTiming } from './shift-timing';
import {
  firstStart,
  getBreakDuration,
  getShiftDuration,
  hasVariableHours,
  isSameTiming,
  lastStop,
  mostPay,
  oldToNew,
  sameParts,
} from './shift-timing';

describe('shift timing', () => {
  const morning = { start: 540, stop: 720 };
  const afternoon = { start: 780, stop: 1020 };
  const night = { start: 1320, stop: 1560 };

  it.each([
    ['a day with a break', '2024-05-15', [morning, afternoon], 420, 60],
    ['an ordinary night', '2024-05-15', [night], 240, 0],
    ['the hours until the clocks go forward', '2024-03-30', [night], 240, 0],
    ['the night the clocks go forward', '2024-03-30', [{ start: 1320, stop: 1740 }], 360, 0],
    ['the night the clocks go back', '2024-10-26', [night], 300, 0],
    [
      'a break in that night',
      '2024-10-26',
      [
        { start: 1200, stop: 1320 },
        { start: 1350, stop: 1680 },
      ],
      510,
      30,
    ],
    ['a break inside a night', '2024-10-26', [{ start: 1320, stop: 1800, break: 30 }], 510, 30],
  ])('measures %s', (_, at, parts, duration, pause) => {
    expect(getShiftDuration({ at, parts })).toBe(duration);
    expect(getBreakDuration({ at, parts })).toBe(pause);
  });

  it('refuses a shift without parts', () => {
    expect(() => getShiftDuration({ at: '2024-05-15' })).toThrow('invalid shift');
    expect(() => getShiftDuration(undefined)).toThrow('invalid shift');
    expect(getBreakDuration({ at: '2024-05-15' })).toBe(0);
  });

  it('takes the stop of the part that starts last, and leaves the list sorted', () => {
    const parts = [
      { start: 700, stop: 800 },
      { start: 600, stop: 1500 },
    ];
    expect([firstStart(parts), lastStop(parts), firstStart([]), lastStop([])]).toEqual([600, 800, 0, 0]);
    expect(parts[0].start).toBe(600);
  });

  it.each([
    ['two days', [['2026-03-12', morning, 40] as const, ['2026-03-13', morning, 50] as const], 90],
    ['a morning and an afternoon', [['2026-03-12', morning, 40] as const, ['2026-03-12', afternoon, 50] as const], 90],
    ['two mornings of one day', [['2026-03-12', morning, 40] as const, ['2026-03-12', morning, 50] as const], 50],
    [
      'a long shift over two short ones',
      [
        ['2026-03-12', { start: 540, stop: 1020 }, 80] as const,
        ['2026-03-12', afternoon, 50] as const,
        ['2026-03-12', morning, 40] as const,
      ],
      90,
    ],
    ['days whose hours are open', [['2026-03-12', { start: 0, stop: 0 }, 0] as const], 0],
  ])('knows what one person can earn with %s', (_, shifts, most) => {
    const all = shifts.map(([at, part, pay]) => ({ at, parts: [part], pay }));
    expect(mostPay(all, ({ pay }) => pay)).toBe(most);
  });

  it('compares slots in their order', () => {
    const at = new Date(2024, 4, 15, 8);
    const parts = [morning, afternoon];
    expect(sameParts(parts, [afternoon, morning])).toBe(false);
    expect(isSameTiming({ at, parts }, { at: new Date(2024, 4, 15, 20), parts: [...parts] })).toBe(true);
    expect(isSameTiming({ at: 5, parts }, { at: '5', parts })).toBe(true);
    expect(isSameTiming({ at: '2024-5-15', parts }, { at: '2024-5-16', parts })).toBe(false);
  });

  it.each([
    ['one shift', [{ parts: [morning] }], false],
    ['equal slots', [{ parts: [morning] }, { parts: [{ ...morning }] }], false],
    ['a minute more', [{ parts: [morning] }, { parts: [{ start: 540, stop: 721 }] }], true],
    ['texts', [{ parts: '[1]' }, { parts: '[2]' }], true],
  ])('finds variable hours in %s', (_, shifts, variable) => expect(hasVariableHours(shifts)).toBe(variable));

  it.each([
    [{ start: 540, end: 720, start2: 780, end2: 1020 }, [morning, afternoon]],
    [{ start: 540, end: 720, start2: 0, end2: 1020 }, [morning]],
    [{ start: 540, end: 720, start2: 780 }, [morning]],
  ])('gives the older record %j its parts', (shift: OldShiftTiming, parts) => {
    oldToNew(shift);
    expect(shift.parts).toEqual(parts);
  });
});
