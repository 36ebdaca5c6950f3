import { getAge } from '#core/common/dates/dates';
import type { PastJob } from '#core/models/candidate-record';
import type { Call } from '../call';
import { internationalNumber, type Candidate } from '../world/people';
import { minutesOf, scoreOf, pastWorkOf } from '../world/reputation';
import { reviewsOf } from '../world/reviews';

/** What a customer reads of a candidate whose profile they open. */
export function toSeenCandidate(candidate: Candidate, call: Call) {
  const { address, birthday, profile } = candidate;
  const worked = pastWorkOf(candidate, call.world);
  const score = scoreOf(candidate, call.world);
  return {
    phone: internationalNumber(candidate),
    city1: address.city,
    age: getAge(birthday, call.now),
    abouttext: String(profile['abouttext'] ?? ''),
    totalscore: score,
    attendancescore: score && 5,
    nrjobs: worked.length,
    workedminutes: minutesOf(worked),
    jobs: pastJobsOf(candidate, call),
  };
}

function pastJobsOf(candidate: Candidate, call: Call): PastJob[] {
  const { subfunctions } = call.world;
  return reviewsOf(candidate, call.world, call.customer).map(
    ({ customerId, functionId, workedAt, score, feedback }) => {
      const customer = call.world.customer(customerId);
      const work = subfunctions.find((one) => one.function.id === functionId)?.function;
      return {
        id: functionId,
        functionname: work && call.say(work.name),
        companyname: customer.company.name,
        storypict1url: call.logo(customer),
        shiftdate: workedAt ?? undefined,
        score,
        feedback: feedback ?? '',
      };
    },
  );
}
