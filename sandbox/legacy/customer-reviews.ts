import type { ShiftScore } from '#domain/jobs/hours-to-confirm';
import { termsOf } from '../world/jobs';
import { nameFor } from '../world/names';
import { awaitsRating, demandHire, rateCandidate } from '../world/work/days';
import type { Area } from './area';
import { ownNegotiation } from './jobs/own';
import { toPerson } from './person-card';

const noScore: ShiftScore = { score1: 0, score2: 0, score3: 0, score4: 0, score5: 0, score: 0, feedback: '' };

/** What both sides think of each other after the work. */
export const customerReviews: Area = {
  getmyreviews: (_, call) =>
    call.world.jobs.ofCustomer(call.customer).flatMap((nego) => {
      const { job, candidate, hire } = nego;
      if (!hire?.byCandidate) return [];
      return {
        functionname: call.say(job.subfunction.name),
        shiftdate: termsOf(nego).at,
        score: hire.byCandidate.score,
        feedback: hire.byCandidate.feedback,
        candidatename: nameFor(job.customer, candidate, call.world),
        aboutpicturl: toPerson(candidate, job.customer, call).aboutpicturl,
      };
    }),
  getpendingreviews: (_, call) => ({
    pendingReviews: call.world.jobs
      .ofCustomer(call.customer)
      .filter(awaitsRating)
      .map((nego) => {
        const { id, job, candidate } = nego;
        const { lastname, callingname: firstname, aboutpicturl, type } = toPerson(candidate, job.customer, call);
        return {
          ...noScore,
          id,
          candidate: candidate.id,
          negotiation: id,
          at: termsOf(nego).at,
          functionname: call.say(job.subfunction.name),
          firstname,
          lastname,
          aboutpicturl,
          type,
        };
      }),
  }),
  updatependingreview: ({ score, nego }: { score: ShiftScore; nego: number }, call) =>
    rateCandidate(demandHire(ownNegotiation(nego, call)), score),
};
