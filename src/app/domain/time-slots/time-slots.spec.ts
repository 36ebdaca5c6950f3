import { applySlotChanges, hasSlotChanged } from './slot-changes';
import { hasOverlappingSlots } from './slot-checks';
import { areSameSlots, formatTimeSlots, sumSlotDurations, toSlotRequests } from './time-slot';

describe('the slots of a day', () => {
  const night = { from: 1320, to: 120, break: 30 };

  it('count, read and travel', () => {
    expect(sumSlotDurations([night, { from: 480, to: 720 }])).toBe(450);
    expect(formatTimeSlots([night, { from: 480, to: 720 }], ', ')).toBe(
      '22:00\u00a0–\u00a002:00, 08:00\u00a0–\u00a012:00',
    );
    expect(toSlotRequests([{ id: 7, ...night, break: 0 }])).toEqual([{ from: 1320, to: 120, break: null }]);
    expect(toSlotRequests(null)).toEqual([]);
  });

  it.each([
    ['2026-03-28', 390],
    ['2026-10-24', 510],
    ['2026-10-25', 450],
  ])('last as long as they really do in the night after %s', (at, minutes) =>
    expect(sumSlotDurations([{ from: 1320, to: 1800, break: 30 }], at)).toBe(minutes),
  );

  it('are the same with a break of 0 and without one', () => {
    expect(areSameSlots([{ from: 480, to: 720, break: 0 }], [{ from: 480, to: 720 }])).toBe(true);
    expect(areSameSlots([{ from: 480, to: 720 }], [])).toBe(false);
  });

  it('overlap across midnight, but not when they only touch', () => {
    expect(hasOverlappingSlots([night, { from: 1380, to: 1400 }])).toBe(true);
    expect(hasOverlappingSlots([night, { from: 1200, to: 1320 }])).toBe(false);
  });

  it('take over what somebody else changed', () => {
    const stored = [
      { id: 1, from: 480, to: 720 },
      { id: 2, from: 780, to: 1020 },
    ];
    const changed = applySlotChanges(stored, [
      { type: 'delete', id: 1, from: 480, to: 720 },
      { type: 'update', id: 2, from: 780, to: 900 },
      { type: 'insert', from: 960, to: 1020 },
      { type: 'delete', from: 0, to: 0 },
    ]);
    expect(changed).toMatchObject([
      { id: 2, from: 780, to: 900 },
      { id: -1, from: 960, to: 1020 },
    ]);
    expect(hasSlotChanged([{ id: 2, from: 780, to: 900, break: null }], { ...changed[0], break: 0 })).toBe(false);
    expect(() => hasSlotChanged(stored, changed[1])).toThrow('Slot does not match while editing');
  });
});
