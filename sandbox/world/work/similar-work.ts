import { outlineOf, type Regular } from '../blanket-vacancies';
import { overlap, type Hours, type Job } from '../jobs';
import type { World } from '../world';

type Work = Pick<Job, 'customer' | 'subfunction' | 'contract' | 'address'>;

/**
 * Shifts that the customer also offers under the other kind of contract: the same work at the same time and place.
 * The law calls a freelancer beside temps an employee, so the customer has to say that it is another job.
 */
export function similarShifts(world: World, job: Work & { readonly shifts: readonly Hours[] }): Hours[] {
  const others = world.jobs
    .madeBy(job.customer)
    .filter((one) => isOtherKind(one, job))
    .flatMap(({ shifts }) => shifts);
  return job.shifts.filter((shift) => others.some((other) => overlap(other, shift)));
}

/** The same for regular work: somebody else already does it, or is wanted for it, during that period. */
export function hasSimilarWork(world: World, vacancy: Regular): boolean {
  const work = outlineOf(vacancy);
  return world.blanketVacancies
    .filter(({ customer, isOpen }) => isOpen && customer === work.customer)
    .map((one) => outlineOf(one))
    .some((other) => isOtherKind(other, work) && other.from <= work.to && work.from <= other.to);
}

const isOtherKind = (one: Work, { contract, subfunction, address: { street, number } }: Work): boolean =>
  one.contract !== contract &&
  one.subfunction === subfunction &&
  one.address.street === street &&
  one.address.number === number;
