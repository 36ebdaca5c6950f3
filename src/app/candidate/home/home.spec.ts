import { countTodoTypes } from './count-todo-types';
import { workedSeconds } from './worked-time';

describe('the candidate’s home', () => {
  it.each([
    [3, { a: ['editshift', 'editshift'], b: ['feedback'] }, false],
    [1, { a: ['clockin'], b: ['clockinout'] }, true],
    [1, { a: ['clockin'], b: ['clockinout'] }, false],
    [1, { a: ['offer', 'offer', 'offer'], b: [] }, false],
  ])('counts %s', (count, kinds, hasClock) => {
    const lists = Object.entries(kinds).map(([name, types]) => [name, types.map((toDoType) => ({ toDoType }))]);
    expect(countTodoTypes({ ...Object.fromEntries(lists), badge: 9 }, hasClock)).toBe(count);
  });

  it.each([
    ['on the same day', new Date(2026, 2, 31, 10, 30, 15), 2.5 * 3600 + 15],
    ['after midnight and the end of the month', new Date(2026, 3, 1, 0, 30, 0), 16.5 * 3600],
  ])('tells how long somebody has worked %s', (_, now, seconds) => {
    expect(workedSeconds({ at: '2026-03-31', newparts: [{ start: 480 }] }, now)).toBe(seconds);
  });
});
