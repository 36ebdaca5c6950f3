import { formatAddressOneLine } from '#core/common/places/address-lines';
import { Country } from '#core/common/places/country';
import { defaultAvatar } from '#core/common/app/default-pictures';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { isNonEmptyString } from '#core/common/values/values';
import type { CandidateJobDetails } from './candidate-job-details';
import { Job } from './job';
import { daysOf } from './job-days';

/** The shift of a job that was opened, in short. */
export interface ShiftInfo {
  readonly id: number;
  readonly customer: { readonly name: string; readonly jobName: string; readonly url: string };
  readonly salary: { readonly nett: number } | { readonly grossPerHour: number };
  readonly startDate: string | Date;
  readonly parts: readonly ShiftPart[];
  readonly location: { readonly address: string; readonly distance?: number };
  readonly jobDescription: string;
  readonly clothing: string;
  readonly isJobDay: boolean;
  readonly isVolunteer: boolean;
}

export function getShiftInfo(job: CandidateJobDetails, country: Country): ShiftInfo | null {
  const shift = job.shifts.find(({ id }) => id === job.id) ?? daysOf(job).at(0);
  if (!shift) return null;
  const { street, nr: number, bus, zip: zipcode, city, distance } = job;
  const address = formatAddressOneLine({ street, number, bus, zipcode, city }, country === Country.France);
  const isGross = country === Country.Germany && shift.gph;
  return {
    id: shift.id,
    customer: { name: job.commercialname, jobName: job.name, url: getCustomerPictureUrl(job) },
    salary: isGross ? { grossPerHour: shift.gph } : { nett: shift.nett },
    startDate: shift.at,
    parts: shift.parts,
    location: { address, distance },
    jobDescription: job.description,
    clothing: job.dress,
    isJobDay: Job.isJobday(job),
    isVolunteer: Job.isVolunteerJob(job),
  };
}

function getCustomerPictureUrl(
  job: Pick<CandidateJobDetails, 'customerstorypict1url' | 'customerstorypict2url'>,
): string {
  return [job.customerstorypict1url, job.customerstorypict2url].find(isNonEmptyString) ?? defaultAvatar;
}
