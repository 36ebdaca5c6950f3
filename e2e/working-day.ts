import type { Sandbox } from '../sandbox/sandbox';
import { bring } from '../sandbox/world/history';
import type { Hours } from '../sandbox/world/jobs';
import type { Meeting } from '../sandbox/world/meetings';
import { isHired, type Hired } from '../sandbox/world/work/days';
import { HireStatus } from '../src/app/core/common/work/hire-status';
import { NegoStatus } from '../src/app/core/common/work/nego-status';

export const emma = 'Emma Peeters';

/** Nine to five, with half an hour's break. */
const day: Hours['parts'] = [
  { start: 540, stop: 750 },
  { start: 780, stop: 1020 },
];

/** Work that Emma has agreed to do for Sofie, today unless told otherwise. */
export function planWork(
  { world, clock }: Sandbox,
  { inDays = 0, parts = day, hire = HireStatus.GrossBlocked }: PlannedWork = {},
): Hired {
  const [candidate, customer] = [world.candidate(1001), world.customer(2001)];
  const [model] = world.jobs.madeBy(customer);
  const job = world.jobs.create({ ...model, shifts: [{ at: clock.day(inDays), parts, nr: 1 }] });
  const [nego] = bring(world, job, candidate, NegoStatus.Accepted, hire);
  if (!isHired(nego)) throw new Error('Nobody works.');
  return nego;
}
interface PlannedWork {
  readonly inDays?: number;
  readonly parts?: Hours['parts'];
  readonly hire?: HireStatus;
}

/** An interview of Emma with Sofie, at three in two days. */
export function planInterview({ world, clock }: Sandbox, given: Partial<Meeting> = {}): Meeting {
  const [job] = world.jobs.madeBy(world.customer(2001));
  const meeting: Meeting = {
    id: world.newId(),
    job,
    candidate: world.candidate(1001),
    at: clock.day(2),
    start: 900,
    end: 930,
    address: job.address,
    status: 'I',
    ratings: { rating2: 0, rating3: 0, rating4: 0, rating5: 0 },
    feedback: '',
    ...given,
  };
  world.jobs.meetings.push(meeting);
  return meeting;
}
