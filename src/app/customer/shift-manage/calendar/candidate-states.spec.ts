import { isExpected, isUnconfirmed, stateOf } from './candidate-states';

it.each([
  ['who has agreed', 'A', 'S', true, true],
  ['whom the company has asked for other hours', 'E', 'R', true, true],
  ['whom the company has asked to stay at home', 'X', 'M', true, false],
  ['who was ill', 'Z', 'Z', false, false],
  ['who had a reason to stay away', 'A', 'L', false, false],
] as const)('awaits the hours of somebody %s', (_, negostatus, hirestatus, isAwaited, isAwaitedOnJobDay) => {
  const day = { negostatus, hirestatus };
  expect(isExpected(day) && isUnconfirmed(day)).toBe(isAwaited);
  expect(isExpected(day, true) && isUnconfirmed(day)).toBe(isAwaitedOnJobDay);
  expect(stateOf(day, true)).toBeDefined();
});

it('awaits the hours of somebody who forgot to clock out once the shift is over', () => {
  const day = { negostatus: 'A', hirestatus: 'I' } as const;
  expect([false, true].map((isOver) => isUnconfirmed(day, isOver))).toEqual([false, true]);
  expect([false, true].map((isOver) => stateOf(day, isOver)?.text)).toEqual(['shiftManage.atWork', 'shiftManage.over']);
  expect(stateOf({ ...day, negostatus: 'K' }, true)?.text, 'who was called off').toBe('JobManage.canceled');
});
