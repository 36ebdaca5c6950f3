import { localDateTime } from '#core/common/dates/clock-times';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { Job } from '#domain/jobs/job';
import { daysOf } from '#domain/jobs/job-days';

export function getJobKindFlags(job: CandidateJobDetails) {
  return {
    isJobDay: Job.isJobday(job),
    isVolunteerJob: Job.isVolunteerJob(job),
    isAvailabilityJob: hasOpenDay(job),
  };
}

/** Each date once. */
export function datesOf(shifts: readonly CandidateJobShift[]): readonly string[] {
  return [...new Set(shifts.map(({ at }) => dateTimeToDateString(at)))];
}

/** Whether the screen tells what an hour brings, in place of the whole job. */
export function isPaidPerHour(job: CandidateJobDetails): boolean {
  return job.showhourlywage || hasOpenDay(job);
}

/** Whether somebody still has to do it. What ends before it begins does so on the next day. */
export function isAhead({ at, parts, status }: CandidateJobShift): boolean {
  const [start, stop] = [parts.at(0)?.start ?? 0, parts.at(-1)?.stop ?? 0];
  const end = localDateTime(at, stop > start ? stop : stop + 1440);
  return (status as string) !== 'Worked' && end.getTime() > Date.now();
}

/** The company names the hours with its offer, for each day by itself. */
export function hasOpenHours(
  { type }: Pick<CandidateJobDetails, 'type'>,
  { parts }: Pick<CandidateJobShift, 'parts'>,
): boolean {
  return type === JobType.Availability && parts.every(({ start, stop }) => (stop - start) % 1440 === 0);
}

const hasOpenDay = (job: CandidateJobDetails) => daysOf(job).some((day) => hasOpenHours(job, day));
