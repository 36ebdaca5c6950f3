import { CandidateType } from '../../../src/app/core/common/candidate-type';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import type { Call } from '../../call';
import type { Job } from '../../world/jobs';
import type { Area } from '../area';
import { offerOf, toManagedJob, toMatchingFavorite } from './managed-job';
import { draftJob, readJob, type SentJob } from './new-job';
import { ownJob, ownNegotiation, ownShift } from './own';

interface Creation {
  readonly job: SentJob;
  readonly candidates: readonly (number | { readonly id: number })[];
}

/** How customers make, change and end jobs. */
export const customerJobs: Area = {
  jobvalidation: ({ job, favs = [] }: { job: SentJob; favs?: readonly number[] }, call) => {
    const draft = draftJob(job, call);
    const candidates = favs.map((id) => call.world.candidate(id));
    return {
      candidates: candidates.flatMap((candidate) =>
        draft.shifts.map((shift) => {
          const offer = offerOf({ job: draft, shift, candidate }, call);
          const { candfirstname: firstname, candlastname: lastname, candcallingname: callingname, gross } = offer;
          return { id: candidate.id, firstname, lastname, callingname, gross, shift: offer };
        }),
      ),
    };
  },
  matchjobparams: ({ job }: { job: SentJob }, call) => {
    const draft = draftJob(job, call);
    const pool = call.world.dossiers.customer(call.customer.id).pool;
    const favorites = pool.map(({ candidateId }) => toMatchingFavorite(call.world.candidate(candidateId), draft, call));
    return { favorites: favorites.filter(({ type }) => type !== CandidateType.Potential) };
  },

  /** A new job goes to the chosen candidates or to all who fit; one that exists is offered to the chosen. */
  createjobv2: ({ job: sent, candidates }: Creation, call) => {
    const { jobs } = call.world;
    const chosen = chosenFrom(candidates, call);
    if (sent.id && sent.id > 0) return offer(ownJob(sent.id, call), chosen, call);
    const job = jobs.create(readJob(sent, call));
    const invited = jobs.invite(job, chosen.length ? chosen : undefined);
    return { job: { id: job.id }, invited: new Set(invited.map(({ candidate }) => candidate)).size };
  },
  createjobandoffer: ({ job: sent, candidates }: Creation, call) =>
    offer(call.world.jobs.create(readJob(sent, call)), chosenFrom(candidates, call), call),
  inviteall: ({ id }: { id: number }, call) => {
    call.world.jobs.invite(ownJob(id, call));
  },

  getjobandshifts: ({ id }: { id: number }, call) => ({ job: toManagedJob(ownJob(id, call), call) }),
  getfull: ({ id }: { id: number }, call) => ({ job: toManagedJob(ownJob(id, call), call) }),
  lastjobs: ({ nr }: { nr: number }, call) => ({
    jobs: own(call)
      .slice(-nr)
      .reverse()
      .map((job) => toManagedJob(job, call)),
  }),
  candjobs: ({ jobs }: { jobs: readonly number[] }, call) => ({
    jobs: jobs.map((id) => {
      const job = toManagedJob(ownJob(id, call), call);
      return { ...job, nrshifts: job.shifts.length, first: job.shifts[0]?.at, last: job.shifts.at(-1)?.at };
    }),
  }),

  editjob: ({ job: sent }: { job: SentJob }, call) => {
    const { title = '', description = '', dress = '' } = sent;
    Object.assign(ownJob(sent.id!, call), { title, description, dress });
  },
  delete: ({ job }: { job: number }, call) => close([job], call),
  softdeletejob: ({ jobId }: { jobId: number }, call) => close([jobId], call),
  closejobs: ({ jobs }: { jobs: readonly number[] }, call) => close(jobs, call),
  /** Whoever was to come needn't. */
  cancelshift: ({ shift: id }: { shift: number | { readonly id: number } }, call) => {
    const { job, shift } = ownShift(typeof id === 'object' ? id.id : id, call);
    for (const nego of call.world.jobs.ofShift(shift)) call.world.jobs.cancel(nego, NegoStatus.CancelledByCustomer, '');
    job.shifts.splice(job.shifts.indexOf(shift), 1);
  },
};

/** Jobs for which candidates say themselves when they can come. */
export const availabilityJobs: Area = {
  createjobv2: ({ job: sent, inviteAll, candidates }: Creation & { readonly inviteAll: boolean }, call) => {
    const job = call.world.jobs.create(readJob(sent, call));
    const invited = call.world.jobs.invite(job, inviteAll ? undefined : chosenFrom(candidates, call));
    return { result: { job: { id: job.id }, invited: invited.length } };
  },
  createoffer: ({ job, candidate }: { job: number; candidate: number }, call) =>
    offer(ownJob(job, call), chosenFrom([candidate], call), call),
};

export const analytics: Area = {
  getcontractinfo: ({ hireId }: { hireId: number }, call) => {
    const { job, shift } = ownNegotiation(hireId, call);
    const { id: functionId, name } = job.subfunction.function;
    return { jobId: job.id, jobType: job.type, functionId, functionName: call.say(name), at: shift.at };
  },
};

const own = ({ customer, world }: Call) => world.jobs.list.filter((job) => job.customer === customer);

const chosenFrom = (candidates: Creation['candidates'] = [], { world }: Call) =>
  candidates.map((one) => world.candidate(typeof one === 'object' ? one.id : one));

function offer(job: Job, candidates: ReturnType<typeof chosenFrom>, { world }: Call) {
  const negotiations = world.jobs.offer(job, candidates).map(({ id }) => ({ id }));
  return { job: { id: job.id }, invited: candidates.length, result: { negotiations } };
}

/** Nobody new is found for a closed job; contracts stay. */
function close(ids: readonly number[], call: Call): void {
  for (const id of ids) ownJob(id, call).isOpen = false;
}
