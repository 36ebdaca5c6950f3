import type { Sandbox } from '../sandbox/sandbox';
import { termsOf } from '../sandbox/world/jobs';
import { isHired, type Hired } from '../sandbox/world/work/days';
import { HireStatus } from '../src/app/core/common/work/hire-status';

export const hugo = 'Hugo Moreau';
export const julien = 'Julien Mercier';

/** Days that the freelancer Hugo has worked for Julien and not yet accounted for: Sunday, and Saturday if there are two. */
export function workedDays({ world, clock }: Sandbox, count = 1): Hired[] {
  const days = world.jobs.negotiations
    .filter(isHired)
    .filter(
      ({ candidate, job, hire }) =>
        candidate.firstName === 'Hugo' && job.contract === 'Freelance' && hire.status === HireStatus.GrossBlocked,
    )
    .sort((first, second) => first.shift.at.localeCompare(second.shift.at))
    .slice(0, count);
  days.forEach((nego, index) => (nego.terms = { ...termsOf(nego), at: clock.day(-1 - index) }));
  return days;
}
