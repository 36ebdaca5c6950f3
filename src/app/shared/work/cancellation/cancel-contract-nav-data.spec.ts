import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { shiftsToCancel } from './cancel-contract-nav-data';

it('cancels one shift, or all that are agreed and have not begun', () => {
  const shift = (id: number, expiry: number, status = 'A') => ({ id, expiry, status });
  const shifts = [shift(1, -60), shift(2, 60), shift(3, 1500, 'E'), shift(4, 3000, 'X'), shift(5, 4500, 'O')];
  const model = { id: 2, shifts } as CandidateJobDetails;
  const idsOf = (fullJobCancel?: boolean) => shiftsToCancel({ model, fullJobCancel }).map(({ id }) => id);
  expect([idsOf(), idsOf(true)]).toEqual([[2], [2, 3, 4]]);
});
