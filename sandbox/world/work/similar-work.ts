import { overlap, type Hours, type Job } from '../jobs';
import type { World } from '../world';

type Work = Pick<Job, 'customer' | 'subfunction' | 'contract' | 'address'> & { readonly shifts: readonly Hours[] };

/**
 * Shifts that the customer also offers under the other kind of contract: the same work at the same time and place.
 * The law calls a freelancer beside temps an employee, so the customer has to say that it is another job.
 */
export function similarShifts(world: World, job: Work): Hours[] {
  const others = world.jobs
    .madeBy(job.customer)
    .filter((one) => one.contract !== job.contract && one.subfunction === job.subfunction)
    .filter(({ address }) => address.street === job.address.street && address.number === job.address.number)
    .flatMap(({ shifts }) => shifts);
  return job.shifts.filter((shift) => others.some((other) => overlap(other, shift)));
}
