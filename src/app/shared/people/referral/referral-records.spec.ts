import { creditAmountEarned, firstJobState, FirstJobState, type InvitedCompany } from './referral-records';

const company: InvitedCompany = {
  commercialname: 'Zon',
  created: '2026-03-01',
  acceptedjob: 1,
  jobdate: '2026-03-11',
  jobendtime: 1050,
  amount: 50,
};

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

it.each([
  ['2026-03-11T17:29:00', company, FirstJobState.plannedButNotDoneYet],
  ['2026-03-11T17:31:00', company, FirstJobState.done],
  ['2026-03-11T17:31:00', { ...company, acceptedjob: null }, FirstJobState.notPlannedYet],
  ['2026-03-12T01:00:00', { ...company, jobendtime: 1560 }, FirstJobState.plannedButNotDoneYet],
])('at %s the first job has come this far', (moment, invited, state) => {
  vi.setSystemTime(new Date(moment));
  expect(firstJobState(invited)).toBe(state);
});

it('only first jobs that are done earn something', () => {
  vi.setSystemTime(new Date('2026-03-12T10:00:00'));
  const friend = { firstname: 'Noor', lastname: 'Maes', created: '2026-03-01', amount: 15 };
  const friends = [friend, { ...friend, firstJobPassed: true }, { ...friend, firstJobPassed: true, amount: null }];
  expect(creditAmountEarned(friends, [company, { ...company, jobdate: null }])).toBe(65);
});
