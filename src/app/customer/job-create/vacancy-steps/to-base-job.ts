import type { Job } from '#domain/jobs/job';
import type { BaseJobState } from '#domain/vacancies/job-states/job-states';
import { requirementsOfJob } from '../requirements/job-requirements';

/** All that both wizards ask for, from the one for temps to that for freelancers. */
export function toBaseJob(job: Readonly<Job>): BaseJobState {
  const { id, description, title, sameloc, street, nr, bus, zip, city, carpooltime, country } = job;
  const { latitude, longitude, locationHash, locationId, contactpersonfirstname, contactpersonlastname } = job;
  const { dress, isInstantContract } = job;
  return {
    id,
    description,
    title,
    sameloc,
    street,
    nr,
    bus,
    zip,
    city,
    carpooltime,
    country,
    latitude,
    longitude,
    locationHash,
    locationId,
    contactpersonfirstname,
    contactpersonlastname,
    dress,
    isInstantContract,
    functionId: job.function,
    subfunctionId: job.subfunction,
    teamId: job.team,
    hasdress: !!job.hasdress,
    ...requirementsOfJob(job),
    isAutoBackup: job.autoBackupEnabled,
  };
}
