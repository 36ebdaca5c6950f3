import { InviteWhy } from '../../../src/app/core/common/invite-why';
import { Refusal } from '../../refusal';
import { show } from '../../world/work/offers';
import type { Area } from '../area';
import { toCandidateJob } from './candidate-job';
import { ownNegotiations, type Ids } from './own';

/** The jobs that a candidate looks for. */
export const vacancies: Area = {
  findjobs: (_, { candidate, world }) => {
    const open = world.jobs.list.filter((job) => job.isOpen && world.jobs.matching(job).includes(candidate));
    for (const job of open) show(world, job, candidate, InviteWhy.FindMoreJobs);
  },
  /** Somebody shared a job with the candidate. */
  requestjobvacancy: ({ jobid }: { jobid: number }, { candidate, world }) => {
    const job = world.jobs.list.find((one) => one.id === Number(jobid) && one.isOpen);
    if (!job) throw new Refusal('This job is no longer there.');
    show(world, job, candidate, InviteWhy.Manual);
    return { negotiations: world.jobs.of(job, candidate).map(({ id }) => ({ id })) };
  },
  vacanciesbyid: ({ ids }: { ids: Ids }, call) => ({
    results: ownNegotiations(ids, call).map((nego) => toCandidateJob(nego, call)),
  }),
};
