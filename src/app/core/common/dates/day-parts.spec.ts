/*
 * Checks the gaps left in a day by its busy parts, and the removal of records that share a moment.
 * Parts go in and come out as pairs of minutes after midnight to keep the expectations short.
 */
import { freeIntervalsOfDay, uniqueByAt } from './day-parts';

describe('freeIntervalsOfDay', () => {
  const free = (...busy: [number, number][]) =>
    freeIntervalsOfDay(busy.map(([start, stop]) => ({ start, stop }))).map(({ start, stop }) => [start, stop]);

  it('gives what lies before, between and after the busy parts', () => {
    expect(free([600, 720], [900, 1000])).toEqual([
      [0, 600],
      [720, 900],
      [1000, 1440],
    ]);
    // A part that touches midnight leaves an empty gap there, such as 0 to 0, which must be
    // dropped.
    expect(free([0, 480])).toEqual([[480, 1440]]);
    expect(free([600, 1440])).toEqual([[0, 600]]);
    expect(free([0, 1440])).toEqual([]);
    // Without busy parts the result is empty, not the whole day from 0 to 1440.
    expect(free()).toEqual([]);
  });
});

describe('uniqueByAt', () => {
  it('keeps the first record of each moment, however it is written', () => {
    const at = new Date('2026-03-02T08:00:00Z');
    // The first two records hold one moment as a date and as a text; comparing the raw values
    // would keep both.
    const records = [
      { at, id: 1 },
      { at: at.toISOString(), id: 2 },
      { at: new Date(0), id: 3 },
    ];
    expect(uniqueByAt(records).map(({ id }) => id)).toEqual([1, 3]);
  });
});
