import type { ApiSlot } from '../../../src/app/api/core/models/shared';
import { JobType } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { ApiContractType } from '../../../src/app/core/common/rest-models/contract-models';
import { ApiFixedFreelanceOfferModel } from '../../../src/app/core/common/rest-models/offer-models';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import type { Job, JobShift, Negotiation } from '../../world/jobs';
import type { Candidate } from '../../world/people';

export const toSlots = ({ parts }: Pick<JobShift, 'parts'>): ApiSlot[] =>
  parts.map(({ start, stop, break: pause = null }, index) => ({ id: index + 1, from: start, to: stop, break: pause }));

export function contractTypeOf({ contract, type }: Job) {
  if (contract === 'Freelance') return ApiContractType.FixedFreelance;
  return type === JobType.Jobday ? ApiContractType.LegacyJobDay : ApiContractType.LegacyFixedInterim;
}

/** A candidate's shifts of one job. The first gives the invite, the application and the contract their number. */
export type Group = readonly [Negotiation, ...Negotiation[]];

export function groupsOf(candidate: Candidate, { world }: Call, test: (nego: Negotiation) => boolean): Group[] {
  const own = world.jobs.ofCandidate(candidate).filter(test);
  return Object.values(Object.groupBy(own, ({ job }) => job.id)) as unknown as Group[];
}

/** All that the asker has to do with the job behind the number of an invite, an application or a contract. */
export function groupOf(id: number | string, { person, world }: Call): Group {
  const found = world.jobs.negotiations.find((nego) => nego.id === Number(id));
  if (!found || (found.candidate !== person && found.job.customer !== person))
    throw new Refusal('There is no such vacancy.', 404);
  return world.jobs.of(found.job, found.candidate) as unknown as Group;
}

const { StatusEnum } = ApiFixedFreelanceOfferModel;
const offerStatuses: Partial<Record<NegoStatus, keyof typeof StatusEnum>> = {
  [NegoStatus.Offered]: 'Offered',
  [NegoStatus.Declined]: 'Declined',
  [NegoStatus.Rejected]: 'Revoked',
  [NegoStatus.TooLate]: 'Expired',
};
export const offerStatusOf = ({ status }: Negotiation) => offerStatuses[status!] ?? StatusEnum.Accepted;

export function addressOf({ address }: Pick<Job, 'address'>) {
  const { id: _, bus = null, ...place } = address;
  return { ...place, bus };
}
