import { InviteWhy } from '#core/common/work/invite-why';
import { outlineOf } from '../blanket-vacancies';
import type { Candidate } from '../people';
import type { World } from '../world';
import { show, suitedFor } from './offers';
import { inviteToRegularWork, isFilled } from './regular';

/** Somebody looks for work: what is advertised already and suits them is there. */
export function showOpenJobs(world: World, candidate: Candidate): void {
  const jobs = world.jobs.list.filter(({ isOpen, isForAll }) => isOpen && isForAll);
  for (const job of jobs)
    if (suitedFor(world, job).includes(candidate)) show(world, job, candidate, InviteWhy.FindMoreJobs);

  // Regular work stands in no list: people find it by what they are told.
  const vacancies = world.blanketVacancies.filter(
    (vacancy) => vacancy.kind === 'interim' && vacancy.isOpen && vacancy.isForAll && !isFilled({ vacancy }, world),
  );
  for (const vacancy of vacancies)
    if (world.jobs.matching(outlineOf(vacancy)).includes(candidate)) inviteToRegularWork(world, vacancy, [candidate]);
}
