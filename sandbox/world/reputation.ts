import { round } from '#core/common/values/values';
import type { Candidate } from './people';
import type { World } from './world';

/** From before the world began. */
const earlierScore = 4.4;

/** What customers think of a candidate, in stars; 0 is nothing yet. */
export function scoreOf(candidate: Candidate, { jobs }: World): number {
  const scores = jobs.ofCandidate(candidate).flatMap(({ hire }) => hire?.byCustomer?.score ?? []);
  const all = candidate.isNewcomer || candidate.isUnrated ? scores : [earlierScore, ...scores];
  return all.length ? round(all.reduce((sum, score) => sum + score, 0) / all.length, 1) : 0;
}
