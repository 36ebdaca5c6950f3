import { CandHighlightType } from '../../../src/app/core/common/candidate-kinds';
import { CandidateType } from '../../../src/app/core/common/candidate-type';
import { getAge } from '../../../src/app/core/common/dates';
import { ContractPhasesNL } from '../../../src/app/core/common/dutch-contracts';
import { InstantContractType, JobTarget } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { ShiftStatus } from '../../../src/app/core/common/shift-status';
import { toServerValue } from '../../../src/app/core/common/wire-flags';
import type {
  JobCandidate,
  ManagedJob,
  ManagedShift,
  MatchingFavorite,
  OfferShift,
} from '../../../src/app/domain/jobs/managed-job';
import type { Call } from '../../call';
import { startOf, statuteOf, type Job, type JobShift, type Negotiation } from '../../world/jobs';
import { hoursOf, price, pricePerHour } from '../../world/pay';
import type { Candidate, Customer } from '../../world/people';
import { minutesToGo } from './candidate-job';

export function toManagedJob(job: Job, call: Call): ManagedJob {
  const { id, customer, subfunction, address, shifts, wishes } = job;
  const negotiations = call.world.jobs.negotiations.filter((nego) => nego.job === job);
  const managed = shifts.map((shift) => toManagedShift(job, shift, call));
  const isPast = shifts.every((shift) => call.world.jobs.isOver(shift));
  const { street, number: nr, bus = '', zipcode: zip, city, country, latitude, longitude } = address;
  return {
    ...countsOf(negotiations),
    wanted: shifts.reduce((sum, shift) => sum + shift.nr, 0),
    id,
    customer: customer.id,
    type: job.type,
    target: JobTarget.Normal,
    title: job.title,
    description: job.description,
    practical: '',
    function: subfunction.function.id,
    functionname: call.say(subfunction.name),
    subfunction: subfunction.id,
    hasdress: toServerValue(Boolean(job.dress)),
    dress: job.dress,
    shouldbedriver: 'N',
    nomedicalreq: 'N',
    allownormal: toServerValue(job.statutes.includes('N')),
    allowstudent: toServerValue(job.statutes.includes('S')),
    allowflex: toServerValue(job.statutes.includes('F')),
    rgph: job.wage,
    ...{ street, nr, bus, zip, city, country, latitude, longitude },
    sameloc: customer.company.locations.includes(address) ? 'Y' : 'N',
    carpooltime: 0,
    languages: wishes.languages.map((language) => ({ ...language, selected: true })),
    vehicles: wishes.vehicles,
    equipment: wishes.equipment,
    software: wishes.software,
    programminglanguages: wishes.programmingLanguages,
    education: wishes.education,
    instantcontracttype: job.isInstantContract ? InstantContractType.Speed : InstantContractType.None,
    isInstantContract: job.isInstantContract,
    interacted: negotiations.filter(({ status }) => status).length,
    toolate: negotiations.filter(({ status }) => status === NegoStatus.TooLate).length,
    activeshifts: shifts.filter((shift) => !call.world.jobs.isOver(shift)).length,
    firstexpiry: managed[0]?.expiry ?? 0,
    canclosejob: job.isOpen && !isPast,
    isSearch: job.isOpen,
    pastday: isPast,
    possibletill: shifts.at(-1)?.at,
    shifts: managed,
  };
}

export function toManagedShift(job: Job, shift: JobShift, call: Call, nego?: Negotiation): ManagedShift {
  const expiry = Math.floor(minutesToGo({ shift }, call) / 60);
  const counts = countsOf(call.world.jobs.ofShift(shift));
  return {
    ...counts,
    wanted: shift.nr,
    id: shift.id,
    job: job.id,
    at: shift.at,
    parts: shift.parts,
    hasbreak: toServerValue(shift.parts.length > 1),
    nr: shift.nr,
    status: shiftStatus(job, shift, counts.accepted),
    type: job.type,
    negotiation: nego?.id ?? 0,
    candidate: nego?.candidate.id ?? 0,
    negotiationstatus: nego?.status,
    canedit: toServerValue(expiry > 0),
    expiry,
    expiryh: expiry,
    gross: price(job, shift),
    minbreak: 0,
    minshift: 180,
    mincombinedshift: 180,
    caninvitenonfavs: job.isOpen && expiry > 0,
    hastimetoshare: expiry > 0,
  };
}

export function shiftStatus({ isOpen }: Job, { nr }: JobShift, accepted: number): ShiftStatus {
  if (accepted >= nr) return ShiftStatus.Filled;
  return isOpen ? ShiftStatus.Searching : ShiftStatus.NotSearching;
}

function countsOf(negotiations: readonly Negotiation[]) {
  const count = (...wanted: NegoStatus[]) =>
    negotiations.filter(({ status }) => status && wanted.includes(status)).length;
  const accepted = count(NegoStatus.Accepted, NegoStatus.ChangeRequest, NegoStatus.CancelRequest);
  return { accepted, selected: accepted, offered: count(NegoStatus.Offered), interested: count(NegoStatus.Interested) };
}

/** A candidate with all the shifts of a job that they have to do with. */
export function toJobCandidate(nego: Negotiation, call: Call): JobCandidate {
  const { candidate, job, status = NegoStatus.Offered, since, why } = nego;
  const person = toPerson(candidate, job.customer, call);
  return {
    ...person,
    age: getAge(candidate.birthday, call.now),
    abouttext: String(candidate.profile['abouttext'] ?? ''),
    highlight: (nego.highlight as CandHighlightType) ?? CandHighlightType.Normal,
    why,
    totalscore: 4.5,
    studenthours: 475,
    contractphase: ContractPhasesNL.A,
    status,
    negotiationInfo: {
      appliedAt: status === NegoStatus.Interested ? since.toISOString() : null,
      expiresAt: startOf(nego.shift).toISOString(),
    },
    shifts: call.world.jobs.of(job, candidate).map((one) => toManagedShift(job, one.shift, call, one)),
  };
}

export function toPerson(candidate: Candidate, customer: Customer, call: Call) {
  const { id, firstName, lastName } = candidate;
  const picture = call.file(`people/${id}.svg`);
  const member = call.world.dossiers.customer(customer.id).pool.find(({ candidateId }) => candidateId === id);
  const known = call.world.jobs.ofCustomer(customer).some((nego) => nego.candidate === candidate && nego.hire);
  return {
    id,
    firstname: firstName,
    lastname: lastName,
    callingname: firstName,
    aboutpicturl: picture,
    aboutpicttinyurl: picture,
    statute: statuteOf(candidate),
    type: CandidateType[member?.type ?? 'None'],
    hascontractwithcust: known,
  };
}

export function toOfferShift(nego: Negotiation, call: Call): OfferShift {
  return { ...offerOf(nego, call), id: nego.shift.id, job: nego.job.id, type: nego.job.type, negotiation: nego.id };
}

/** A shift and its price, whether or not it has been offered. */
export function offerOf(
  { job, shift, candidate }: Pick<Negotiation, 'job' | 'shift' | 'candidate'>,
  call: Call,
): OfferShift {
  const { firstname, lastname, callingname, aboutpicturl, aboutpicttinyurl, type } = toPerson(
    candidate,
    job.customer,
    call,
  );
  return {
    at: shift.at,
    parts: shift.parts,
    hasbreak: toServerValue(shift.parts.length > 1),
    codes: [
      {
        code: 101,
        type: 'V',
        amount: hoursOf(shift),
        value: pricePerHour(job),
        coefficient: 1,
        description: call.say({ en: 'Hours', nl: 'Uren', fr: 'Heures', de: 'Stunden' }),
      },
    ],
    candid: candidate.id,
    candname: `${firstname} ${lastname}`,
    candfirstname: firstname,
    candlastname: lastname,
    candcallingname: callingname,
    candpicturl: aboutpicturl,
    candpicttinyurl: aboutpicttinyurl,
    favoritetype: type,
    contractphase: ContractPhasesNL.A,
    subfunction: job.subfunction.id,
    functionname: call.say(job.subfunction.name),
    gross: price(job, shift),
    negotiation: -1,
    nr: shift.nr,
    selected: true,
    chosen: true,
    target: JobTarget.Normal,
  };
}

export function toMatchingFavorite(candidate: Candidate, job: Job, call: Call): MatchingFavorite {
  const { world } = call;
  const person = toPerson(candidate, job.customer, call);
  const member = world.dossiers.customer(job.customer.id).pool.find(({ candidateId }) => candidateId === candidate.id);
  const mayWork = world.jobs.matching(job).includes(candidate);
  const busyDays = world.jobs
    .ofCandidate(candidate)
    .filter(({ hire }) => hire)
    .map(({ shift }) => shift.at);
  const shifts = job.shifts.map(({ at }) => {
    const allowed = mayWork && !busyDays.includes(at);
    return [at, { status: allowed ? 'A' : 'O', allowed }];
  });
  return {
    ...person,
    origin: member?.origin ?? null,
    labels: (member?.labelIds ?? []).map((label) => ({ label })),
    student: toServerValue(person.statute === 'S'),
    studenthours: 475,
    score: 4.5,
    payroll: 'N',
    employee: 'N',
    searchActivitiesDisallowed: false,
    allActivitiesDisallowed: false,
    profilecomplete: 'Y',
    ready: 'Y',
    shifts: Object.fromEntries(shifts),
  };
}
