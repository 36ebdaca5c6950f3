/*
 * Checks how long shifts last, which of them one person can combine, and when two count as the
 * same. Slots are minutes from the midnight of their day, so a night runs past 1440. Durations are
 * expected in minutes that really pass, by Brussels clocks, which is why several cases lie on the
 * nights of a clock change. Some of the functions sort or fill in the object they are given, and
 * the tests check that effect too.
 */
import type { OldShiftTiming } from './shift-timing';
import {
  firstStart,
  forOnePerson,
  getBreakDuration,
  getShiftDuration,
  hasVariableHours,
  isSameTiming,
  lastStop,
  mostPay,
  oldToNew,
  sameHours,
  sameParts,
  toggleShift,
} from './shift-timing';

describe('shift timing', () => {
  // In clock times: 09:00 to 12:00, 13:00 to 17:00, and 22:00 to 02:00 on the next day.
  const morning = { start: 540, stop: 720 };
  const afternoon = { start: 780, stop: 1020 };
  const night = { start: 1320, stop: 1560 };

  // In October the night ends at the second 02:00, so its four hours on the clock become five.
  // With a break inside, 22:00 to 06:00 passes in 540 minutes, of which 510 are work and 30 are
  // pause.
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
    // The break is 0 here because missing parts are caught before the duration is asked for, which
    // would throw.
    expect(getBreakDuration({ at: '2024-05-15' })).toBe(0);
  });

  it('takes the stop of the part that starts last, and leaves the list sorted', () => {
    const parts = [
      { start: 700, stop: 800 },
      { start: 600, stop: 1500 },
    ];
    // The part from 700 starts last, so its stop of 800 counts, although the other part runs until
    // 1500.
    expect([firstStart(parts), lastStop(parts), firstStart([]), lastStop([])]).toEqual([600, 800, 0, 0]);
    // Sorting happens in place, so the caller's own list has changed its order.
    expect(parts[0].start).toBe(600);
  });

  // The numbers at the end are the indexes of the shifts kept. One shift of 480 minutes beats two
  // of 180 and 240 that it overlaps; of two equal mornings the first stays. Open hours run from 0
  // to 0 and clash with nothing, so both are kept.
  it.each([
    ['two days', [morning, afternoon], ['2026-03-12', '2026-03-13'], [0, 1]],
    ['a morning and an afternoon', [morning, afternoon], [], [0, 1]],
    ['two mornings of one day', [morning, morning], [], [0]],
    ['a long shift over two short ones', [afternoon, { start: 540, stop: 1020 }, morning], [], [1]],
    ['a night that runs into the next day', [night, { start: 60, stop: 480 }], ['2026-03-12', '2026-03-13'], [1]],
    [
      'days whose hours are open',
      [
        { start: 0, stop: 0 },
        { start: 0, stop: 0 },
      ],
      [],
      [0, 1],
    ],
  ])('finds the most that one person can work of %s', (_, times, days, most) => {
    // Rows without days put their shifts on 12 March.
    const shifts = times.map((part, index) => ({ at: days[index] ?? '2026-03-12', parts: [part] }));
    // The same objects must come back in the order given, since indexOf compares by identity.
    expect(forOnePerson(shifts).map((shift) => shifts.indexOf(shift))).toEqual(most);
    expect(mostPay(shifts, () => 50)).toBe(50 * most.length);
  });

  it('chooses a shift in place of those at the same time', () => {
    // The third shift, 10:00 to 16:40, overlaps both others and so replaces them, while the first
    // two can stand together.
    const [early, late, day] = [morning, afternoon, { start: 600, stop: 1000 }].map((part) => ({
      at: '2026-03-12',
      parts: [part],
    }));
    expect(toggleShift([early], late)).toEqual([early, late]);
    expect(toggleShift([early, late], day)).toEqual([day]);
    expect(toggleShift([early, late], late)).toEqual([early]);
  });

  it('compares slots in their order', () => {
    const at = new Date(2024, 4, 15, 8);
    const parts = [morning, afternoon];
    expect(sameParts(parts, [afternoon, morning])).toBe(false);
    expect(isSameTiming({ at, parts }, { at: new Date(2024, 4, 15, 20), parts: [...parts] })).toBe(true);
    // The days match as texts before either is parsed, and the id of a slot plays no part.
    expect(isSameTiming({ at: 5, parts }, { at: '5', parts: [{ ...morning, id: 7 }, afternoon] })).toBe(true);
    expect(isSameTiming({ at: '2024-5-15', parts }, { at: '2024-5-16', parts })).toBe(false);
    expect(isSameTiming({ at: '2024-5-15', parts }, { at: '2024-05-15', parts })).toBe(true);
  });

  it('takes clocked and confirmed hours for the same, though their slots have other ids', () => {
    // A break of null counts as 0, the same as a break left out.
    const confirmed = [{ ...morning, id: 7, break: null }];
    expect(sameHours([{ id: 3, ...morning }], confirmed)).toBe(true);
    expect(sameHours([{ ...morning, break: 15 }], confirmed)).toBe(false);
  });

  // Slots are compared by content with those of the first shift, so a copy is equal and a single
  // shift can't vary.
  it.each([
    ['one shift', [{ parts: [morning] }], false],
    ['equal slots', [{ parts: [morning] }, { parts: [{ ...morning }] }], false],
    ['a minute more', [{ parts: [morning] }, { parts: [{ start: 540, stop: 721 }] }], true],
    ['texts', [{ parts: '[1]' }, { parts: '[2]' }], true],
  ])('finds variable hours in %s', (_, shifts, variable) => expect(hasVariableHours(shifts)).toBe(variable));

  // A second slot needs both its start and its end; a 0 counts as missing.
  it.each([
    [{ start: 540, end: 720, start2: 780, end2: 1020 }, [morning, afternoon]],
    [{ start: 540, end: 720, start2: 0, end2: 1020 }, [morning]],
    [{ start: 540, end: 720, start2: 780 }, [morning]],
  ])('gives the older record %j its parts', (shift: OldShiftTiming, parts) => {
    // The record itself is filled in and nothing is returned.
    oldToNew(shift);
    expect(shift.parts).toEqual(parts);
  });
});
