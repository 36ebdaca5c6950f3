import type { Job } from '#domain/jobs/job';
import type { JobOnWire } from '#domain/jobs/job-flags';

/** What customers tell of a job besides. Nothing is reckoned from it, so it is answered as it came. */
export const jobDetails = [
  'practical',
  'target',
  'possibletill',
  'workaftermin',
  'shouldbedriver',
  'nomedicalreq',
  'companyunit',
  'team',
  'contactpersonfirstname',
  'contactpersonlastname',
  'motive',
  'reason',
  'reasondetail',
  'replacement',
  'educationFields',
  'carpooltime',
  'rgphnormal',
  'rgphstudent',
  'rgphflex',
  'autoBackupEnabled',
] as const satisfies readonly (keyof Job)[];

export type JobDetails = Partial<JobOnWire<Pick<Job, (typeof jobDetails)[number]>>>;
