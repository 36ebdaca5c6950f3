import type { FixedJobState } from '#domain/vacancies/job-states/job-states';
import { splitIntoToSubViews } from './vacancy-overview';

const names = { functionName: 'Bar', subfunctionName: 'Barista' };
const parts = [{ start: 540, stop: 1020, break: 30 }];
const shifts: FixedJobState['shifts'] = [{ at: '2026-03-12', parts, amountOfCandidates: 2 }];
const view = (job: Parameters<typeof splitIntoToSubViews>[0], isOffer = false) =>
  splitIntoToSubViews(job, names, isOffer, (key) => key);

it('shows a vacancy on certain days by its shifts', () => {
  const { contractType, roster, ...shown } = view({
    jobType: 'fixed',
    wagePerHour: 24,
    isInstantContract: true,
    shifts,
  });
  expect([contractType, roster]).toEqual(['Freelance', undefined]);
  expect(shown).toMatchObject({ shifts, wagePerHour: 24, contractSettings: { isInstantContract: true } });
});

it('says nothing of instant contracts in an offer', () => {
  expect(view({ shifts, isInstantContract: true }, true).contractSettings).toBeUndefined();
});

it('shows work over a period by its weekly hours, or in words', () => {
  const period = { jobType: 'blanket', shifts: [], days: [{ dayOfWeek: 'monday', parts }] } as const;
  expect(view({ ...period, blanketType: 'fixed' })).toMatchObject({
    roster: {
      type: 'fixed',
      rosterHours: [{ title: 'monday.short', parts: [{ from: '09:00', to: '17:00', break: '00:30' }] }],
    },
  });
  const flexible = { blanketType: 'flexible', rosterDescription: 'Mornings', includesNightWork: false } as const;
  expect(view({ ...period, ...flexible }).roster).toMatchObject({ description: 'Mornings', nightWork: false });
});
