import { listDays } from './list-days';

it.each([
  [['2026-03-05'], '5/3'],
  [['2026-03-05', '2026-03-06'], '5/3 & 6/3'],
  [['2026-03-05', '2026-03-06', '2026-03-07'], '5/3, 6/3 & 7/3'],
])('%j reads "%s"', (dates, text) => expect(listDays(dates)).toBe(text));
