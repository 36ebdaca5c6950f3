import { localDateTime } from '#core/common/dates/clock-times';
import { dateTimeToDateString } from '#core/common/dates/dates';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { Job } from '#domain/jobs/job';
import { daysOf } from '#domain/jobs/job-days';

export function getJobKindFlags(job: CandidateJobDetails) {
  return {
    isJobDay: Job.isJobday(job),
    isVolunteerJob: Job.isVolunteerJob(job),
    isAvailabilityJob: hasOpenHours(job),
  };
}

/** Each date once. */
export function datesOf(shifts: readonly CandidateJobShift[]): readonly string[] {
  return [...new Set(shifts.map(({ at }) => dateTimeToDateString(at)))];
}

/** Whether the screen tells what an hour brings, in place of the whole job. */
export function isPaidPerHour(job: CandidateJobDetails): boolean {
  return job.showhourlywage || hasOpenHours(job);
}

/** Whether somebody still has to do it. What ends before it begins does so on the next day. */
export function isAhead({ at, parts, status }: CandidateJobShift): boolean {
  const [start, stop] = [parts.at(0)?.start ?? 0, parts.at(-1)?.stop ?? 0];
  const end = localDateTime(at, stop > start ? stop : stop + 1440);
  return (status as string) !== 'Worked' && end.getTime() > Date.now();
}

/** Of the days that the screen is about: others may have got theirs, or not yet. */
const hasOpenHours = (job: CandidateJobDetails) => Job.isAvailabilityJob({ ...job, shifts: [...daysOf(job)] });
