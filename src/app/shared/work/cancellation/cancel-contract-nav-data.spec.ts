import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { idsToCancel } from './cancel-contract-nav-data';

it('cancels one shift, or all that are accepted and still to come', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 9, 23, 30) });
  const shift = (id: number, at: string, status = 'A') => ({ id, at, status });
  const shifts = [
    ...[shift(1, '2026-3-8'), shift(2, '2026-3-9'), shift(3, '2026-3-10'), shift(4, '2026-3-11')],
    shift(5, '2026-3-12', 'O'),
  ];
  const model = { id: 2, shifts } as CandidateJobDetails;
  expect(idsToCancel({ model })).toEqual([2]);
  expect(idsToCancel({ model, fullJobCancel: true })).toEqual([3, 4]);
  vi.useRealTimers();
});
