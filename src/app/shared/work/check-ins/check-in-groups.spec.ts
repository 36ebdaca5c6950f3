import { describeCheckIn, groupCheckinsByCompanyUnitAndTeam, type LoggedCheckIn } from './check-in-groups';

const at = (type: LoggedCheckIn['type'], time: number, companyunit = 1): LoggedCheckIn => ({ type, time, companyunit });

it.each([
  ['early', [at('I', 460)], [['arrivedBeforeStartAt 460', 'checkInAt 480']]],
  [
    'with a break',
    [at('I', 480), at('B', 600), at('I', 630)],
    [['checkInAt 480', 'pauseStartAt 600', 'pauseEndAt 630']],
  ],
  [
    'at two places, and back',
    [at('I', 490), at('F', 600, 2), at('O', 700)],
    [['checkInAt 490'], ['changeLocationAt 600'], ['endAt 700']],
  ],
  ['without anything yet', [], []],
])('lists a day %s', (_, checkins, expected) => {
  const groups = groupCheckinsByCompanyUnitAndTeam(checkins, 480).map(({ checkins: group }) =>
    group.map((checkin, index) => `${describeCheckIn(checkin, group[index - 1], 480).slice(8)} ${checkin.time}`),
  );
  expect(groups).toEqual(expected);
});
