import { partsDuration } from '../../src/app/core/common/day-parts';
import { round } from '../../src/app/core/common/values';
import type { Job, JobShift } from './jobs';

/** Of each euro before taxes a temp gets this much; a freelancer gets it all. */
const netShare = 0.87;
/** What an hour of a temp costs the customer, compared with the wage. */
const coefficient = 1.95;

type Hours = Pick<JobShift, 'at' | 'parts'>;

export function hoursOf({ at, parts }: Hours): number {
  const breaks = parts.reduce((sum, part) => sum + (part.break ?? 0), 0);
  return (partsDuration(at, parts) - breaks) / 60;
}

export function netPerHour({ contract, wage }: Job): number {
  return contract === 'Freelance' ? wage : round(wage * netShare, 2);
}

export function netPay(job: Job, shift: Hours): number {
  return round(netPerHour(job) * hoursOf(shift), 2);
}

export function pricePerHour({ contract, wage }: Pick<Job, 'contract' | 'wage'>): number {
  return contract === 'Freelance' ? wage : round(wage * coefficient, 2);
}

export function price(job: Job, shift: Hours): number {
  return round(pricePerHour(job) * hoursOf(shift), 2);
}
