import { JobType } from '#core/common/work/job-kinds';
import { JobDraft } from './job-draft';

const from = (start: number, stop: number) => ({ at: '2026-03-12', parts: [{ start, stop }] });
const apart = [from(480, 720), from(780, 1020)];

it.each([
  ['hours that one person can work', {}, apart, undefined, true],
  ['hours at the same time', {}, [from(480, 720), from(600, 1020)], undefined, false],
  ['hours that nobody knows yet', { type: JobType.Availability }, [from(0, 0)], undefined, false],
  ['a long job', {}, [], 'blanket', false],
] as const)('%s: an instant contract that the customer wants', (_, fields, shifts, jobType, isPossible) => {
  const draft = new JobDraft();
  draft.set({ instantContractIsOnAsSelectedByUser: true, jobType });
  draft.change((job) => Object.assign(job, { ...fields, shifts }));
  draft.settleInstantContract();
  expect(draft.job().isInstantContract).toBe(isPossible);

  draft.set({ jobType: 'fixed' });
  draft.change((job) => Object.assign(job, { type: JobType.Normal, shifts: apart }));
  draft.settleInstantContract();
  expect(draft.job().isInstantContract, 'as soon as it is possible').toBe(true);
});
