import { dateTimeToDateString } from '../../../../core/common/dates';
import type { CandidateJobDetails } from '../../../../domain/jobs/candidate-job-details';
import { Job } from '../../../../domain/jobs/job';

export function getJobKindFlags(job: CandidateJobDetails) {
  return {
    isJobDay: Job.isJobday(job),
    isVolunteerJob: Job.isVolunteerJob(job),
    isAvailabilityWindowJob: Job.isAvailabilityWindowJob(job),
    isAvailabilityJob: Job.isAvailabilityJob(job),
  };
}

export function isMultiDay({ shifts }: Pick<CandidateJobDetails, 'shifts'>): boolean {
  return new Set(shifts.map(({ at }) => dateTimeToDateString(at))).size > 1;
}

/** Whether the screen tells what an hour brings, in place of the whole job. */
export function isPaidPerHour(job: CandidateJobDetails): boolean {
  return job.showhourlywage || Job.isAvailabilityJob(job);
}
