import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { flagToBoolean } from '#core/common/wire/wire-flags';
import type { ICreateJobV2 } from '#domain/jobs/create-job';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { jobDetails, type JobDetails } from '#sandbox/world/job-details';
import { placeWith, workplaceOf, type Company } from '#sandbox/world/companies';
import { paidBreakAt, type Hours, type Job, type JobShift, type NewJob } from '#sandbox/world/jobs';
import { usualWage } from '#sandbox/world/pay';
import type { Candidate } from '#sandbox/world/people';
import type { Address } from '#sandbox/world/places';
import { demandPlan } from '#sandbox/world/work/states';

/** A job as a customer sends it, new or changed. */
export type SentJob = Partial<Omit<ICreateJobV2, 'shifts'>> & {
  readonly practical?: string;
  readonly shifts?: readonly SentShift[];
  readonly equipment?: ICreateJobV2['equipments'];
};
export type SentShift = Hours & { readonly id?: number; readonly nr?: number };
export interface Creation {
  readonly job: SentJob;
  readonly candidates: readonly (number | { readonly id: number })[];
}

export function readJob(sent: SentJob, call: Call): NewJob {
  if (!sent.shifts?.length) throw new Refusal(refusals.noDays);
  const shifts = sent.shifts.map(readShift);
  demandPlan(shifts, call.world);
  return { ...readWork(sent, call), shifts };
}

/** What is to be done, without the days. */
export function readWork(sent: SentJob, { customer, world }: Call): Omit<NewJob, 'shifts'> {
  const type = sent.type ?? JobType.Normal;
  // A job that is out keeps its work, also when the job sheet is gone.
  const stored = world.jobs.list.filter((job) => job.customer === customer && job.id === sent.id);
  const offered = [...customer.company.subfunctions, ...stored].map(({ subfunction }) => subfunction);
  const subfunction = offered.find(({ id }) => id === Number(sent.subfunction));
  if (!subfunction) throw new Refusal(refusals.noWork);
  return {
    customer,
    contract: 'Interim',
    type,
    subfunction,
    title: sent.title ?? '',
    description: sent.description ?? '',
    dress: sent.dress ?? '',
    address: placeOf(sent, customer.company),
    // Nobody is paid to get to know the company, or to volunteer.
    wage: type === JobType.Jobday || sent.target === JobTarget.Volunteer ? 0 : sent.rgph || usualWage,
    statutes: [
      ...(flagToBoolean(sent.allownormal) ? [CandidateStatute.Normal] : []),
      ...(flagToBoolean(sent.allowstudent) ? [CandidateStatute.Student] : []),
      ...(flagToBoolean(sent.allowflex) ? [CandidateStatute.Flex] : []),
    ],
    // Without hours there is nothing to sign.
    isInstantContract: Boolean(sent.isInstantContract) && type !== JobType.Availability,
    mustAcceptAllDays: false,
    wishes: {
      languages: sent.languages ?? [],
      software: sent.software?.map(skill) ?? [],
      programmingLanguages: sent.programminglanguages?.map(skill) ?? [],
      vehicles: sent.vehicles ?? [],
      equipment: sent.equipments ?? sent.equipment ?? [],
      education: sent.education ?? null,
      educationFields: sent.educationfields ?? [],
    },
    criteria: sent.candidatecriteria,
    details: readDetails(sent),
  };
}

/** New jobs name two of them otherwise. */
function readDetails(sent: SentJob): JobDetails {
  const { educationfields: educationFields, nostringmedicalreq: nomedicalreq } = sent;
  const told = Object.entries({ educationFields, nomedicalreq, ...sent });
  const isDetail = (name: string) => jobDetails.some((one) => one === name);
  return Object.fromEntries(told.filter(([name, value]) => isDetail(name) && value !== undefined && value !== null));
}

export function readShift({ at, parts, nr = 1 }: SentShift): Omit<JobShift, 'id'> {
  return { at: dateTimeToDateString(at), parts, nr };
}

/** The job as it would be, to see who fits and what it costs. */
export function draftJob(sent: SentJob, call: Call): Job {
  const { shifts, ...job } = readJob(sent, call);
  const places = shifts.map((shift, index) => ({ ...shift, id: -1 - index }));
  return { ...job, id: -1, isOpen: false, isForAll: false, paidBreak: paidBreakAt(call.customer), shifts: places };
}

export const chosenFrom = (candidates: Creation['candidates'] = [], { world }: Call): Candidate[] =>
  candidates.map((one) => world.candidate(typeof one === 'object' ? one.id : one));

const skill = ({ id, level = null }: { readonly id: number; readonly level?: string | null }) => ({ id, level });

function placeOf(sent: SentJob, company: Company): Address {
  const { street, nr: number = '', bus, zip: zipcode = '', city = '', latitude, longitude } = sent;
  const isIt = (place: Address) => place.street === street && place.number === number && place.zipcode === zipcode;
  const known = placeWith(company, sent.locationId) ?? company.locations.find(isIt);
  if (known || sent.sameloc === 'Y' || !street) return known ?? workplaceOf(company);
  const { country, latitude: north, longitude: east } = workplaceOf(company);
  const place = { latitude: latitude || north, longitude: longitude || east };
  return { id: 0, street, number, bus, zipcode, city, country, ...place };
}
