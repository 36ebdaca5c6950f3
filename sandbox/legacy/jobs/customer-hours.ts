import { CustomerLinkTypes, PaymentMethod } from '../../../src/app/core/common/customer-kinds';
import { dateTimeToDateString, parseApiDate } from '../../../src/app/core/common/dates';
import { HireStatus } from '../../../src/app/core/common/hire-status';
import { InstantContractType, JobTarget, JobType } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { ShiftStatus } from '../../../src/app/core/common/shift-status';
import { toServerValue } from '../../../src/app/core/common/wire-flags';
import type { RatedHire, ShiftManageShift, ShiftScore } from '../../../src/app/domain/jobs/hours-to-confirm';
import type {
  MeetingCalendarEntry,
  ShiftCalendarCandidate,
  ShiftCalendarEntry,
} from '../../../src/app/domain/jobs/shift-calendar';
import type { ShiftPart } from '../../../src/app/domain/jobs/shift';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { isAccepted, startOf, type Hire, type Job, type JobShift, type Negotiation } from '../../world/jobs';
import type { Meeting } from '../../world/meetings';
import { price } from '../../world/pay';
import { fullName } from '../../world/candidate-dossier';
import type { Area } from '../area';
import { minutesToGo } from './candidate-job';
import { shiftStatus, toPerson } from './managed-job';
import { ownNegotiation } from './own';

const pageSize = 10;

/** The customer's calendar, and the hours that were worked. */
export const customerHours: Area = {
  shiftsfordate: ({ date, offset, offsetmeeting }: { date: string; offset: number; offsetmeeting: number }, call) => {
    const at = dateTimeToDateString(date);
    const shifts = ownShifts(call).filter(({ shift }) => shift.at === at);
    const meetings = call.world.jobs.meetings.filter((one) => one.job.customer === call.customer && one.at === at);
    return {
      shifts: shifts.slice(offset, offset + pageSize).map(({ job, shift }) => toEntry(job, shift, call)),
      meetings: meetings.slice(offsetmeeting, offsetmeeting + pageSize).map((one) => toMeetingEntry(one, call)),
    };
  },
  shiftsoverview: ({ year, month }: { year: number; month: number }, call) => {
    const inMonth = ownShifts(call).filter(({ shift }) => {
      const date = parseApiDate(shift.at);
      return date.getFullYear() === year && date.getMonth() === month;
    });
    return { shifts: inMonth.map(({ job, shift }) => ({ date: shift.at, status: overviewLetter(job, shift, call) })) };
  },

  shiftforfeedback: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    return { shift: toShiftToConfirm(nego, call), checkins: hireOf(nego).checkIns };
  },
  hire: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    const { byCandidate = null, byCustomer = null, worked = nego.shift.parts } = hireOf(nego);
    const hire: RatedHire = {
      id: nego.id,
      candrating: byCandidate,
      custrating: byCustomer,
      favoritetype: linkOf(nego, call),
      candtype: toPerson(nego.candidate, call.customer, call).type,
      functionname: call.say(nego.job.subfunction.name),
      at: nego.shift.at,
      parts: worked,
    };
    return { hire };
  },
  submitrating: ({ hire, score }: { hire: number; score: ShiftScore }, call) => {
    hireOf(ownNegotiation(hire, call)).byCustomer = rated(score);
  },
};

/** Sent when a shift is paid. */
export const hoursToPay: Area = {
  endshift: ({ hire: sent, score, discounts = [] }: EndedShift, call) => {
    const nego = ownNegotiation(sent.negotiation, call);
    const hire = hireOf(nego);
    hire.status = sent.status;
    hire.worked = sent.parts;
    if (score?.score1) hire.byCustomer = rated(score);
    const wasAbsent = sent.status === HireStatus.Absent;
    const newGross = wasAbsent ? 0 : price(nego.job, { ...nego.shift, parts: sent.parts });
    const dossier = call.world.dossiers.customer(call.customer.id);
    dossier.credit = Math.max(0, dossier.credit - newGross);
    dossier.usedDiscounts.push(...discounts);
    return { hire: { newGross } };
  },
  blockpayment: () => {},
  blockpaymentavailability: () => {},
};

export const jobDays: Area = {
  markpresent: ({ negoid, candid, addtofavorite }: Presence, call) => {
    hireOf(ownNegotiation(negoid, call)).status = HireStatus.ConfirmedByCustomer;
    const dossier = call.world.dossiers.customer(call.customer.id);
    if (!addtofavorite || dossier.pool.some(({ candidateId }) => candidateId === candid)) return;
    dossier.pool = [...dossier.pool, { candidateId: candid, type: 'Favorite', origin: null, labelIds: [] }];
  },
  markabsent: ({ negoid }: { negoid: number }, call) => {
    hireOf(ownNegotiation(negoid, call)).status = HireStatus.Absent;
  },
};

interface EndedShift {
  readonly hire: SentHire;
  readonly score?: ShiftScore;
  /** Ids of the discounts that pay a part of it. */
  readonly discounts?: readonly number[];
}
interface SentHire {
  readonly negotiation: number;
  readonly status: HireStatus;
  readonly parts: readonly ShiftPart[];
}
interface Presence {
  readonly candid: number;
  readonly negoid: number;
  readonly addtofavorite: boolean;
}

const ownShifts = ({ customer, world }: Call) =>
  world.jobs.list
    .filter((job) => job.customer === customer)
    .flatMap((job) => job.shifts.map((shift) => ({ job, shift })));

export function hireOf({ hire }: Negotiation): Hire {
  if (!hire) throw new Refusal('There is no contract for this job.');
  return hire;
}

/** The customer's screens send no overall score. */
export function rated(score: ShiftScore): ShiftScore {
  const stars = [score.score1, score.score2, score.score3, score.score4, score.score5].filter(Boolean);
  return { ...score, score: stars.reduce((sum, star) => sum + star, 0) / (stars.length || 1) };
}

/** Accepted, pending or searching. */
function overviewLetter(job: Job, shift: JobShift, { world }: Call): 'A' | 'P' | 'S' {
  if (shiftStatus(job, shift, world.jobs.accepted(shift).length) === ShiftStatus.Filled) return 'A';
  return world.jobs.ofShift(shift).some(({ status }) => status === NegoStatus.Offered) ? 'P' : 'S';
}

function toEntry(job: Job, shift: JobShift, call: Call): ShiftCalendarEntry {
  const { jobs } = call.world;
  const all = jobs.ofShift(shift);
  const accepted = all.filter(isAccepted);
  return {
    job: job.id,
    shiftid: shift.id,
    jobtype: job.type,
    status: shiftStatus(job, shift, accepted.length),
    at: shift.at,
    sfId: job.subfunction.id,
    functionname: call.say(job.subfunction.name),
    parts: shift.parts,
    paidbreak: 'N',
    variablehours: false,
    gross: price(job, shift),
    nr: shift.nr,
    selected: accepted.length,
    interested: all.filter(({ status }) => status === NegoStatus.Interested).length,
    totalreqchange: all.filter(({ status }) => status === NegoStatus.ChangeRequest).length,
    shiftstarted: startOf(shift) <= call.now,
    shiftpassed: jobs.isOver(shift),
    instantcontracttype: job.isInstantContract ? InstantContractType.Speed : InstantContractType.None,
    candidates: accepted.map((nego) => toCalendarCandidate(nego, call)),
  };
}

function toCalendarCandidate(nego: Negotiation, call: Call): ShiftCalendarCandidate {
  const { firstname, lastname, callingname, aboutpicttinyurl, type, hascontractwithcust } = toPerson(
    nego.candidate,
    call.customer,
    call,
  );
  return {
    id: nego.candidate.id,
    negotiation: nego.id,
    shift: nego.shift.id,
    ...{ firstname, lastname, callingname, type, hascontractwithcust },
    candname: fullName(nego.candidate),
    candphone: nego.candidate.phone,
    candpicttinyurl: aboutpicttinyurl,
    hirestatus: hireOf(nego).status,
    negostatus: nego.status!,
    responded: true,
    notificationId: null,
    canExtend: hireOf(nego).status === HireStatus.ConfirmedByCustomer,
    ready: 'Y',
    addressok: 'Y',
    nameok: 'Y',
    identityok: 'Y',
    bankok: 'Y',
    statuteok: 'Y',
    emailok: 'Y',
    phoneok: 'Y',
  };
}

function toMeetingEntry({ id, job, candidate, at, start, end, status }: Meeting, call: Call): MeetingCalendarEntry {
  const {
    aboutpicturl: candpicturl,
    type,
    firstname,
    lastname,
    callingname,
    hascontractwithcust,
  } = toPerson(candidate, call.customer, call);
  const [nego] = call.world.jobs.of(job, candidate);
  const person = { candpicturl, type, firstname, lastname, callingname, hascontractwithcust };
  return {
    job: job.id,
    functionname: call.say(job.subfunction.name),
    at,
    start,
    end,
    meetingstarted: startOf({ at, parts: [{ start, stop: end }] }) <= call.now,
    candidates: [{ id, negotiation: nego.id, status, ...person }],
  };
}

function linkOf({ candidate }: Negotiation, call: Call): CustomerLinkTypes | undefined {
  const { type } = toPerson(candidate, call.customer, call);
  return Object.values(CustomerLinkTypes).find((link) => link === type);
}

function toShiftToConfirm(nego: Negotiation, call: Call): ShiftManageShift {
  const { id, job, shift, candidate } = nego;
  const hire = hireOf(nego);
  const { firstname, lastname, callingname, aboutpicturl } = toPerson(candidate, call.customer, call);
  const others = call.world.jobs.ofCustomer(call.customer).filter((one) => one.candidate === candidate && one !== nego);
  const hasBreak = toServerValue(shift.parts.length > 1);
  return {
    id: shift.id,
    negotiation: id,
    job: job.id,
    type: job.type ?? JobType.Normal,
    target: JobTarget.Normal,
    at: shift.at,
    parts: shift.parts,
    actualparts: hire.worked ?? shift.parts,
    functionname: call.say(job.subfunction.name),
    candid: candidate.id,
    candbirthday: candidate.birthday,
    candpicturl: aboutpicturl,
    ...{ firstname, lastname, callingname },
    candname: fullName(candidate),
    favoritetype: linkOf(nego, call),
    isworkingfirsttime: others.every((one) => !one.hire),
    hirestatus: hire.status,
    score: hire.byCustomer?.score ?? 0,
    needreview: !hire.byCustomer,
    idvalidated: true,
    identityvalidated: toServerValue(hire.isIdentityValidated ?? false),
    identityvalidatedby: hire.isIdentityValidated ? call.customer.id : 0,
    gross: price(job, shift),
    paidbreak: 'N',
    paymentmethod: PaymentMethod.ApprovedDirectDebit,
    mealvouchermeals: 'N',
    mealvoucheramount: 0,
    shouldbedriver: 'N',
    extraone: 0,
    extratwo: 0,
    extrathree: 0,
    flags: { temperature: 'N', extra: false, mobility: false, mealvoucheramount: false },
    minshift: 180,
    minbreak: 0,
    mincombinedshift: 180,
    maxhoursallowed: 660,
    hasbreak: hasBreak,
    allowcico: 'Y',
    timeToMarkCanAbsentAfterStart: -1,
    startsin: minutesToGo(nego, call),
    canmarkmutualconsent: 'Y',
    istopper: 'N',
  };
}
