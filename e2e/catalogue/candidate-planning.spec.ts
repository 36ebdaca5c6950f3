import { HireStatus } from '#core/common/work/hire-status';
import { emma, planInterview, planWork } from '../working-day';
import { catalogue } from './catalogue';

const evening = [{ start: 1020, stop: 1410 }];

catalogue('Candidate planning', [
  {
    name: 'a full day',
    as: emma,
    at: 'candidate/planning',
    given: (sandbox) => {
      planInterview(sandbox, { at: sandbox.clock.day(0) });
      planWork(sandbox, { parts: [{ start: 360, stop: 600 }], hire: HireStatus.ConfirmedByCustomer });
      planWork(sandbox, { parts: evening });
    },
    shows: 'Bewerten und bestätigen',
  },
  { name: 'a free day', as: emma, at: 'candidate/planning?date=2026-03-16', shows: 'Jobs an diesem Tag ansehen' },
  {
    name: "a freelancer's day",
    as: 'Hugo Moreau',
    at: 'candidate/planning?date=2026-03-10',
    shows: 'Ateliers Lumière',
  },
  {
    name: 'rating a job',
    as: emma,
    at: 'candidate/planning/feedback',
    input: (sandbox) => {
      const { id, hire } = planWork(sandbox, { inDays: -1, hire: HireStatus.ConfirmedByCustomer });
      hire.tip = 5;
      return { jobId: id };
    },
    shows: 'Du hast Trinkgeld bekommen',
  },
  {
    name: 'a day of absence',
    as: emma,
    at: 'candidate/planning/feedback',
    input: (sandbox) => ({ jobId: planWork(sandbox, { inDays: -1, hire: HireStatus.Absent }).id }),
    shows: 'dass du nicht gekommen bist',
  },
]);
