import { CandidateType } from '#core/common/work/candidate-type';
import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { JobTarget } from '#core/common/work/job-kinds';
import { getPartsDurationH } from '#core/common/dates/shift-timing';
import { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import type { JobValidation } from '#domain/jobs/cust-job-service';
import type { Job } from '#domain/jobs/job';
import type { OfferShift } from '#domain/jobs/managed-job';
import { CanNameFormatPipe } from '#shared/formats/can-name-format';

type PricedCandidate = NonNullable<JobValidation['candidates']>[number];

const names = new CanNameFormatPipe();

/** What both kinds of shifts know of the person before there is an offer. */
const personOf = (candidate: Candidate) => ({
  candid: candidate.id,
  candname: names.transform(candidate, 'fullNameIfAvailable'),
  candfirstname: candidate.firstname ?? '',
  candlastname: candidate.lastname ?? '',
  candcallingname: candidate.callingname ?? '',
  candpicttinyurl: Candidate.getPicture(candidate.aboutpicttinyurl),
  candpicturl: Candidate.getPicture(candidate.aboutpicturl),
  favoritetype: candidate.type ?? CandidateType.Favorite,
  // Only the Netherlands have phases.
  contractphase: candidate.contractphase ?? '',
  negotiation: -1,
  selected: true,
  chosen: true,
});

/** A shift of a new job, at the price that the backend has worked out for this person. */
export function createShiftFromCandidateAndJobValidationResponse(
  { shift, gross = 0, ...named }: PricedCandidate,
  candidate: Candidate,
  job: Readonly<Job>,
): OfferShift {
  return {
    ...shift,
    ...personOf(candidate),
    candname: names.transform(named, 'callnameAndLastname'),
    // The pool doesn't tell it.
    contractphase: candidate.contractphase || (shift.contractphase ?? ''),
    gross,
    identityvalidated: (candidate as { identityvalidated?: OfferShift['identityvalidated'] }).identityvalidated,
    subfunction: job.subfunction,
    functionname: job.subfunctionName() ?? '',
    nr: -1,
    hasbreak: !!job.shifts[0]?.hasbreak,
    target: job.target ?? JobTarget.Normal,
    type: job.type,
  };
}

/** Freelancers are paid by the hour: their price needs nobody else. A contract that goes on keeps its fee. */
export function createShiftFromJob(
  shift: JobShift,
  candidate: Candidate,
  { wagePerHour = 0, subfunction, subfunctionname = '', type }: Readonly<Job>,
): OfferShift {
  const hours = getPartsDurationH(parseApiDate(shift.at), shift.parts);
  return {
    ...personOf(candidate),
    at: dateTimeToDateString(shift.at),
    parts: shift.parts,
    codes: [],
    gross: shift.gross ?? hours * (wagePerHour || (candidate.contract?.feePerHour ?? 0)),
    hasbreak: shift.parts.some((part) => !!part.break),
    identityvalidated: 'Y',
    subfunction,
    functionname: subfunctionname,
    nr: shift.nr ?? 1,
    target: JobTarget.Normal,
    type,
  };
}
