import { type Job, JobPlace } from '../jobs/job';

export type AddressOfJob = Partial<
  Pick<
    Job,
    | 'sameloc'
    | 'carpooltime'
    | 'locationId'
    | 'locationHash'
    | 'street'
    | 'nr'
    | 'bus'
    | 'zip'
    | 'city'
    | 'country'
    | 'latitude'
    | 'longitude'
  >
>;

/** A place that the backend knows needs no more than its number. */
export function toVacancyAddress(job: AddressOfJob) {
  const carpool = { isCarpoolAddress: job.sameloc === JobPlace.Carpool, carpoolTime: job.carpooltime };
  if (job.locationId) return { ...carpool, id: job.locationId };
  const { bus, city, country, latitude, longitude, nr: number, street, zip: zipcode, locationHash: hash } = job;
  return { ...carpool, bus, city, country, latitude, longitude, number, street, zipcode, hash };
}
