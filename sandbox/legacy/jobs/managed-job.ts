import { sum } from '#core/common/values/values';
import { CandHighlightType, CandidateStatute } from '#core/common/work/candidate-kinds';
import { getAge } from '#core/common/dates/dates';
import { InstantContractType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { ShiftStatus } from '#core/common/work/shift-status';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { JobCandidate, ManagedJob, ManagedShift } from '#domain/jobs/managed-job';
import type { Call } from '#sandbox/call';
import {
  isAccepted,
  placeLetterOf,
  planOf,
  startOf,
  targetOf,
  termsOf,
  wageOf,
  type Job,
  type JobShift,
  type Negotiation,
} from '#sandbox/world/jobs';
import { price } from '#sandbox/world/pay';
import { contractPhaseOf } from '#sandbox/world/people';
import { studentHoursOf } from '#sandbox/world/student-hours';
import { scoreOf } from '#sandbox/world/reputation';
import { needsNoAnswer, offeredTerms } from '#sandbox/world/work/offers';
import type { World } from '#sandbox/world/world';
import { toPerson } from '../person-card';
import { minutesToGo } from './candidate-job';

const { Flex, Normal, Student } = CandidateStatute;

export function toManagedJob(job: Job, call: Call): JobOnWire<ManagedJob> {
  const { id, customer, subfunction, address, shifts, wishes } = job;
  const negotiations = call.world.jobs.negotiations.filter((nego) => nego.job === job);
  const managed = shifts.map((shift) => toPlannedShift(job, shift, call));
  const isPast = shifts.every((shift) => call.world.jobs.isOver(shift));
  const { street, number: nr, bus = '', zipcode: zip, city, country, latitude, longitude } = address;
  return {
    practical: '',
    shouldbedriver: 'N',
    nomedicalreq: 'N',
    carpooltime: 0,
    possibletill: shifts.at(-1)?.at,
    ...job.details,
    ...wagesOf(job),
    target: targetOf(job),
    ...countsOf(negotiations),
    wanted: sum(shifts, (shift) => shift.nr),
    id,
    customer: customer.id,
    type: job.type,
    title: job.title,
    description: job.description,
    candidatecriteria: job.criteria,
    function: subfunction.function.id,
    functionname: call.say(subfunction.name),
    subfunction: subfunction.id,
    hasdress: toServerValue(Boolean(job.dress)),
    dress: job.dress,
    allownormal: toServerValue(job.statutes.includes('N')),
    allowstudent: toServerValue(job.statutes.includes('S')),
    allowflex: toServerValue(job.statutes.includes('F')),
    street,
    nr,
    bus,
    zip,
    city,
    country,
    latitude,
    longitude,
    sameloc: placeLetterOf(job),
    languages: wishes.languages.map((language) => ({ ...language, selected: true })),
    vehicles: wishes.vehicles,
    equipment: wishes.equipment,
    software: wishes.software,
    programminglanguages: wishes.programmingLanguages,
    education: wishes.education,
    instantcontracttype: job.isInstantContract ? InstantContractType.Speed : InstantContractType.None,
    isInstantContract: job.isInstantContract,
    interacted: peopleIn(negotiations.filter(({ status }) => status)),
    toolate: peopleIn(negotiations.filter(({ status }) => status === NegoStatus.TooLate)),
    activeshifts: shifts.filter((shift) => !call.world.jobs.isOver(shift)).length,
    firstexpiry: managed[0]?.expiry ?? 0,
    canclosejob: job.isOpen && !isPast,
    isSearch: job.isOpen,
    pastday: isPast,
    shifts: managed,
  };
}

/** That of each work status, and the one for all who may apply, if they earn the same. */
function wagesOf(job: Job) {
  const [rgphnormal, rgphstudent, rgphflex] = [Normal, Student, Flex].map((statute) => wageOf(job, statute));
  const [rgph, ...others] = new Set(job.statutes.map((statute) => wageOf(job, statute)));
  return { rgphnormal, rgphstudent, rgphflex, rgph: others.length ? 0 : rgph };
}

/** A shift as one candidate has it. */
export function toManagedShift(nego: Negotiation, call: Call): JobOnWire<ManagedShift> {
  return {
    ...toPlannedShift(nego.job, nego.shift, call, offeredTerms(call.world, nego)),
    negotiation: nego.id,
    candidate: nego.candidate.id,
    negotiationstatus: nego.status,
  };
}

function toPlannedShift(job: Job, shift: JobShift, call: Call, terms = planOf(job, shift)): JobOnWire<ManagedShift> {
  const expiry = Math.floor(minutesToGo(terms, call) / 60);
  const counts = countsOf(call.world.jobs.ofShift(shift));
  const isSought = call.world.jobs.isSought(job, shift);
  return {
    ...counts,
    selected: counts.accepted + counts.offered,
    wanted: shift.nr,
    id: shift.id,
    job: job.id,
    at: terms.at,
    parts: terms.parts,
    hasbreak: toServerValue(terms.parts.length > 1),
    nr: shift.nr,
    status: shiftStatus(job, shift, call.world),
    type: job.type,
    negotiation: 0,
    candidate: 0,
    canedit: toServerValue(expiry > 0),
    expiry,
    expiryh: terms.parts[0]?.start ?? 0,
    gross: price(terms),
    minbreak: 0,
    minshift: 180,
    mincombinedshift: 180,
    caninvitenonfavs: isSought && !job.isForAll && expiry > 0,
    hastimetoshare: expiry > 0,
  };
}

export function shiftStatus(job: Job, shift: JobShift, { jobs }: World): ShiftStatus {
  if (jobs.isFull(shift)) return ShiftStatus.Filled;
  return jobs.isSought(job, shift) ? ShiftStatus.Searching : ShiftStatus.NotSearching;
}

function countsOf(negotiations: readonly Negotiation[]) {
  const peopleWith = (wanted: NegoStatus) => peopleIn(negotiations.filter(({ status }) => status === wanted));
  const accepted = negotiations.filter(isAccepted).length;
  return {
    accepted,
    selected: accepted,
    offered: peopleWith(NegoStatus.Offered),
    interested: peopleWith(NegoStatus.Interested),
  };
}

/** Places are counted day by day, but whoever wants several days only once. */
const peopleIn = (negotiations: readonly Negotiation[]): number =>
  new Set(negotiations.map(({ candidate }) => candidate)).size;

/** A candidate with all the shifts of a job for which they are as far, or with this one alone. */
export function toJobCandidate(nego: Negotiation, call: Call, isAlone = false): JobOnWire<JobCandidate> {
  const { candidate, job, status = NegoStatus.Offered, since, why, isCertificateUnchecked } = nego;
  const person = toPerson(candidate, job.customer, call);
  const days = call.world.jobs
    .of(job, candidate)
    .filter((one) => (isAlone ? one === nego : one.status === nego.status));
  return {
    ...person,
    ...{ sendinstantcontract: toServerValue(days.every((one) => needsNoAnswer(one, call.world))) },
    age: getAge(candidate.birthday, call.now),
    abouttext: String(candidate.profile['abouttext'] ?? ''),
    highlight: (nego.highlight as CandHighlightType) ?? CandHighlightType.Normal,
    why,
    totalscore: scoreOf(candidate, call.world),
    studenthours: studentHoursOf(candidate, call.world),
    contractphase: contractPhaseOf(candidate),
    status,
    isCertificateUnchecked,
    negotiationInfo: {
      appliedAt: status === NegoStatus.Interested ? since.toISOString() : null,
      expiresAt: (nego.answerBy ?? startOf(termsOf(nego))).toISOString(),
    },
    shifts: days.map((one) => toManagedShift(one, call)),
  };
}
