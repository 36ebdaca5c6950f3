import { type Job, JobPlace } from '#domain/jobs/job';

/** Whether a job says what the work is, whom it needs and how they get there. */
export function isJobInfoOK(job: Readonly<Job>): boolean {
  return (
    !!job.function &&
    job.subfunction > 0 &&
    !!job.description.trim() &&
    (!job.hasdress || !!job.dress.trim()) &&
    // Freelancers have neither a statute nor a job sheet.
    (job.hasCheckedFreelanceRisk || (job.isJobsheetValid && (job.allowflex || job.allownormal || job.allowstudent))) &&
    isCarpoolOK(job)
  );
}

export function jobAddressOK(job: Readonly<Job>): boolean {
  return isPlaceKnown(job) && isCarpoolOK(job);
}

/** The customer's own address needs no check. */
export function isPlaceKnown(job: Readonly<Job>): boolean {
  const { sameloc, street, nr, city, zip, longitude, latitude, locationId } = job;
  return sameloc === JobPlace.Own || !!locationId || [street, nr, city, zip, longitude, latitude].every(Boolean);
}

export function isCarpoolOK({ sameloc, carpooltime }: Readonly<Job>): boolean {
  return sameloc !== JobPlace.Carpool || carpooltime > 0;
}
