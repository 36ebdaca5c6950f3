import { keepHours, toWeek } from './opening-week';

const from = (start: number) => [{ start, stop: 1320 }];

it('keeps the hours of each day when others open or close', () => {
  const [monday, friday] = [
    { label: 'monday', parts: from(480) },
    { label: 'friday', parts: from(600) },
  ];
  const withWednesday = keepHours(['monday', 'wednesday', 'friday'], [monday, friday]);
  expect(withWednesday).toEqual([monday, { label: 'wednesday', parts: [] }, friday]);
  expect(keepHours(['friday'], withWednesday)).toEqual([friday]);
});

it('tells all seven days, the closed ones too', () => {
  expect(toWeek([{ label: 'tuesday', parts: [...from(540), ...from(900)] }])).toEqual({
    monday: null,
    tuesday: { start: 540, stop: 1320 },
    wednesday: null,
    thursday: null,
    friday: null,
    saturday: null,
    sunday: null,
  });
});
