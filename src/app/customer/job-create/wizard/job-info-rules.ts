import type { Job } from '../../../domain/jobs/job';

/** Whether a job says what the work is, whom it needs and how they get there. */
export function isJobInfoOK(job: Readonly<Job>): boolean {
  return (
    !!job.function &&
    job.subfunction > 0 &&
    !!job.description.trim() &&
    (!job.hasdress || !!job.dress.trim()) &&
    (job.allowflex || job.allownormal || job.allowstudent) &&
    (job.isJobsheetValid || job.hasCheckedFreelanceRisk) &&
    isCarpoolOK(job)
  );
}

/** The customer's own address needs no check. */
export function jobAddressOK(job: Readonly<Job>): boolean {
  if (job.sameloc === 'Y') return true;
  const { street, nr, city, zip, longitude, latitude, locationId } = job;
  const isKnown = !!locationId || [street, nr, city, zip, longitude, latitude].every(Boolean);
  return isKnown && isCarpoolOK(job);
}

export function isCarpoolOK({ sameloc, carpooltime }: Readonly<Job>): boolean {
  return sameloc !== 'C' || carpooltime > 0;
}
