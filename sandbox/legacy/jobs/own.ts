import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import type { Job, JobShift, Negotiation } from '#sandbox/world/jobs';

export type Ids = number | string | readonly (number | string)[];

/** The asker's own negotiations with these numbers. This road says no in words where REST has a 404. */
export function ownNegotiations(ids: Ids, { person, world }: Call): Negotiation[] {
  const own = person.role === 'candidate' ? world.jobs.ofCandidate(person) : world.jobs.ofCustomer(person);
  return [ids].flat().map((id) => found(own.find((nego) => nego.id === Number(id))));
}

export function ownNegotiation(id: number | string, call: Call): Negotiation {
  return ownNegotiations(id, call)[0];
}

export function ownJob(id: number | string, { customer, world }: Call): Job {
  return found(world.jobs.list.find((job) => job.customer === customer && job.id === Number(id)));
}

/** Freelance work has a road of its own: read or changed on this one, it would pass for temp work. */
export function ownTempJob(id: number | string, call: Call): Job {
  const job = ownJob(id, call);
  return found(job.contract === 'Interim' ? job : undefined);
}

export function ownShift(id: number | string, { customer, world }: Call): { job: Job; shift: JobShift } {
  const jobs = world.jobs.list.filter((job) => job.customer === customer && job.contract === 'Interim');
  return found(
    jobs.flatMap((job) => job.shifts.map((shift) => ({ job, shift }))).find(({ shift }) => shift.id === Number(id)),
  );
}

function found<T>(record: T | undefined): T {
  if (!record) throw new Refusal('trouble.gone');
  return record;
}
