import { InviteWhy } from '#core/common/work/invite-why';
import type { InvitedVacancy } from '#domain/jobs/cand-job-service';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { targetOf, type Negotiation } from '#sandbox/world/jobs';
import { showOpenJobs } from '#sandbox/world/work/job-search';
import { show } from '#sandbox/world/work/offers';
import type { Area } from '../area';
import { toCandidateJob } from './candidate-job';
import { ownNegotiations, type Ids } from './own';

/** The jobs that a candidate looks for. */
export const vacancies: Area = {
  findjobs: (_, { candidate, world }) => showOpenJobs(world, candidate),
  /** Somebody shared a job with the candidate. */
  requestjobvacancy: ({ jobid }: { jobid: number }, { candidate, world }) => {
    const job = world.jobs.list.find((one) => one.id === Number(jobid) && one.isOpen);
    if (!job) throw new Refusal('trouble.gone');
    show(world, job, candidate, InviteWhy.Manual);
    return { negotiations: world.jobs.of(job, candidate).map(({ id }) => ({ id })) };
  },
  vacanciesbyid: ({ ids }: { ids: Ids }, call) => ({
    results: ownNegotiations(ids, call).map((nego) => toInvited(nego, call)),
  }),
};

function toInvited(nego: Negotiation, call: Call): InvitedVacancy {
  const job = toCandidateJob(nego, call);
  return {
    id: nego.id,
    type: nego.job.type,
    jobTarget: targetOf(nego.job),
    functionName: job.name,
    customerName: job.commercialname,
    customerPict: job.customerstorypict1url,
    shifts: job.shifts.map(({ at, parts }) => ({ at: String(at), parts })),
    showHourlyWage: false,
    nettPerHour: job.nph,
    grossPerHour: job.gph,
    nett: job.nett,
    isFlexJob: nego.job.statutes.includes('F'),
    isExpired: !nego.job.isOpen,
    city: job.city,
    distance: job.distance ?? 0,
  };
}
