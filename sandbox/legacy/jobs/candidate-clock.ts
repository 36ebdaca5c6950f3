import { isDeepStrictEqual } from 'node:util';
import { minuteInterval } from '#core/common/dates/clock-times';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { PaidBreakType } from '#core/common/money/paid-break';
import { round } from '#core/common/values/values';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { CheckIn, CheckInPossibilities, ClockOutShift } from '#domain/jobs/clock-records';
import type { ShiftScore } from '#domain/jobs/hours-to-confirm';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { termsOf, workedHours } from '#sandbox/world/jobs';
import { legalBreaks } from '#sandbox/world/legal-breaks';
import { referralOf, type Customer } from '#sandbox/world/people';
import { hoursOf, netPay } from '#sandbox/world/pay';
import {
  clock,
  clockOut,
  demandHire,
  endDay,
  hireStatusOf,
  isHired,
  nextToClock,
  rateCustomer,
  running,
  settledHours,
  timeToRegister,
  whyNoClock,
  type Hired,
} from '#sandbox/world/work/days';
import type { Area } from '../area';
import { minutesToGo, toCandidateJob } from './candidate-job';
import { extraFlags, extrasOf, readExtras } from './extras';
import { ownNegotiation } from './own';

/** Clocking in and out, and what the candidate thinks of the job afterwards. */
export const candidateClock: Area = {
  getshiftdtlfornego: ({ negotiation }: { negotiation: number }, call) => ({
    shift: toClockOutShift(demandHire(ownNegotiation(negotiation, call)), call),
  }),
  shifttoclockout: (_, call) => {
    const nego = running(call.candidate, call.world);
    return nego ? { shift: toClockOutShift(nego, call) } : {};
  },
  clockinout: ({ hire }: { hire: ClockOutShift }, call) => {
    const nego = demandHire(ownNegotiation(hire.negotiation ?? hire.id, call));
    clockOut(call.world, nego, hire.newparts);
    nego.hire.extras = readExtras(hire);
    const [said, before] = [scoreOf(hire), opinionOf(nego, call)];
    if (said.score1 && !isDeepStrictEqual(said, before)) rateCustomer(nego, said);
    nego.hire.isReviewHidden = (hire as JobOnWire<ClockOutShift>).showreview === 'N';
    return { newFee: netPay(workedHours(nego)), shiftConfirmed: false };
  },
  /** With the code that the customer shows, the hours are confirmed on the spot. */
  confirmhire: ({ negotiationId, qrcode, hireendinfo }: Confirmation, call) => {
    const nego = demandHire(ownNegotiation(negotiationId, call));
    if (qrcode !== referralOf(nego.job.customer)) throw new Refusal('invalidqrcode');
    // The company may have counted other hours meanwhile.
    const settled = settledHours(nego);
    if (settled) throw settled;
    endDay(call.world, nego, { parts: hireendinfo.parts, clocked: hireendinfo.parts });
    return { newFee: netPay(workedHours(nego)) };
  },

  getclockinpossibilities: ({ tagId }: Tagged, call) => {
    const nego = today(call);
    if (tagId && !entranceOf(nego, tagId)) throw new Refusal('Clockin.noCurrentContracts');
    return possibilities(nego, call, tagId);
  },
  firstclockin: ({ tagId }: Tagged, call) => register('I', tagId, call),
  clockinlocationchange: ({ tagId }: Tagged, call) => register('F', tagId, call),
  clockinbreak: ({ tagId, start }: Tagged & { start: boolean }, call) => register(start ? 'B' : 'I', tagId, call),
  lastclockout: ({ tagId }: Tagged, call) => {
    const nego = today(call);
    register('O', tagId, call);
    try {
      clockOut(call.world, nego);
    } catch (refusal) {
      nego.hire.checkIns.pop();
      throw refusal;
    }
  },

  getjobdetailsforfeedback: ({ negoId }: { negoId: number }, call) => {
    const nego = demandHire(ownNegotiation(negoId, call));
    const { byCandidate, tip = 0 } = nego.hire;
    return {
      jobDetails: {
        ...toCandidateJob(nego, call),
        score1: 0,
        ...byCandidate,
        ...extrasOf(nego),
        flags: extraFlags(nego),
        negotiation: nego.id,
        needsreview: !byCandidate,
        showreview: toServerValue(!nego.hire.isReviewHidden),
        tip,
        parts: workedHours(nego).parts,
        nett: round(netPay(workedHours(nego)) + tip, 2),
      },
    };
  },
  submitfeedback: ({ feedback, negotiationid }: { feedback: Feedback; negotiationid: number }, call) => {
    const nego = demandHire(ownNegotiation(negotiationid, call));
    const { rating, showreview, ...score } = feedback;
    rateCustomer(nego, { ...score, score: rating });
    nego.hire.isReviewHidden = showreview === 'N';
  },
};

interface Tagged {
  /** Of the tag that was scanned. */
  readonly tagId?: string;
}

/** Some companies hang a tag at each entrance. Where they insist on it, nobody registers without. */
function register(type: CheckIn['type'], tagId: string | undefined, call: Call): void {
  const nego = today(call);
  // What was going on may be settled, and the next shift still to come.
  if (type !== 'I' && !nego.hire.checkIns.length) throw whyNoClock(call.candidate, call.world);
  if (!tagId && nego.job.customer.profile['cicowithtag'] === 'Y') throw new Refusal(refusals.scanTag);
  const entrance = entranceOf(nego, tagId);
  if (tagId && !entrance) throw new Refusal(refusals.strangeTag);
  const { id: companyunit, street: companyunitname } = entrance ?? {};
  clock(call.world, nego, type, entrance && { companyunit, companyunitname });
}

function entranceOf({ job }: Hired, tagId?: string) {
  return job.customer.company.locations.find(({ id }) => tagId === `T${id}`);
}

/** A change of place that is registered twice at the same one means: left it, and came back. */
function isAway(checkIns: readonly CheckIn[]): boolean {
  const last = checkIns.at(-1);
  const before = checkIns.slice(0, -1);
  return last?.type === 'F' && last.companyunit === before.at(-1)?.companyunit && !isAway(before);
}

/** What the candidate last thought of this customer. */
function opinionOf({ job, candidate }: Hired, { world }: Call): ShiftScore | undefined {
  return world.jobs
    .ofCandidate(candidate)
    .filter((one) => one.job.customer === job.customer)
    .flatMap(({ hire }) => hire?.byCandidate ?? [])
    .at(-1);
}

function scoreOf({ score1 = 0, score2 = 0, score3 = 0, score4 = 0, score5 = 0, ...told }: ClockOutShift): ShiftScore {
  const { rating = 0, feedback = '' } = told;
  return { score1, score2, score3, score4, score5, score: rating, feedback };
}

type Feedback = Omit<ShiftScore, 'score'> & { readonly rating: number; readonly showreview?: 'Y' | 'N' };
interface Confirmation {
  readonly negotiationId: number;
  readonly qrcode: string;
  readonly hireendinfo: { readonly parts?: readonly ShiftPart[] };
}

function today({ candidate, world }: Call): Hired {
  const nego = nextToClock(candidate, world);
  if (!nego) throw whyNoClock(candidate, world);
  return nego;
}

export function possibilities(nego: Hired, call: Call, tagId?: string): JobOnWire<CheckInPossibilities> {
  const { job, hire } = nego;
  const { checkIns } = hire;
  const terms = termsOf(nego);
  const legalBreak = legalBreaks[terms.country];
  const now = timeToRegister(nego, call.now);
  const last = checkIns.at(-1)?.type ?? null;
  const isWorking = last === 'I' || last === 'F';
  const { worked: workedTime, pause: breakTime } = timesOf(nego, now);
  const entrance = entranceOf(nego, tagId);
  const isElsewhere = isAway(checkIns) || (!!entrance && entrance.id !== checkIns.at(-1)?.companyunit);
  return {
    allowedOptions: {
      canStartJob: !last,
      canLeaveLocation: isWorking && !isElsewhere,
      canArriveAtLocation: isWorking && isElsewhere,
      canStartBreak: isWorking && now >= terms.parts[0].start && now <= terms.parts.at(-1)!.stop,
      canEndBreak: last === 'B',
      canEndJob: isWorking,
    },
    hire: {
      cicowithtag: toServerValue(job.customer.profile['cicowithtag'] === 'Y'),
      currentTimestamp: now,
      start: terms.parts[0].start,
      timeBeforeContractStart: minutesToGo(terms, call),
      at: terms.at,
      parts: terms.parts,
      minBreak: hoursOf(terms) > legalBreak.after ? legalBreak.minutes : 0,
      workedTime,
      breakTime,
      lastCheckinType: last,
      checkins: checkIns,
      nett: netPay(terms),
      subfunctionname: call.say(job.subfunction.name),
      commercialname: job.customer.company.name,
      storypict1url: call.logo(job.customer),
    },
  };
}

/** As they really pass, also when the clocks change. */
function timesOf(nego: Hired, now: number) {
  const { at } = termsOf(nego);
  const { checkIns } = nego.hire;
  const minutes = { worked: 0, pause: 0 };
  checkIns.forEach(({ type, time }, index) => {
    if (type === 'O') return;
    minutes[type === 'B' ? 'pause' : 'worked'] += minuteInterval(at, time, checkIns[index + 1]?.time ?? now);
  });
  return minutes;
}

/** On the company's home, where candidates only say when they leave. */
const showsCode = ({ profile }: Customer, { sandbox }: Call) =>
  !sandbox.features['clockinout'] && profile['showqronhometoconfirmhours'] !== 'N';

/** What somebody ends who goes now: the day from when they came, with their own breaks in place of the planned ones. */
function partsToEnd(planned: readonly ShiftPart[], checkIns: readonly CheckIn[]): readonly ShiftPart[] {
  const turns = checkIns.filter(({ type }) => type !== 'F');
  const begun = Math.max(turns[0]?.time ?? 0, planned[0].start);
  const end = planned.at(-1)!.stop;
  const clocked = turns.flatMap(({ type, time: start }, index) =>
    // A break after which no work has begun may just not have been ended.
    type === 'I' ? { start, stop: index + 2 < turns.length ? turns[index + 1].time : end } : [],
  );
  const left = (clocked.length > 1 ? clocked : planned).filter(({ stop }) => stop > begun);
  return left.length ? left.map(({ start, stop }) => ({ start: Math.max(start, begun), stop })) : planned;
}

function toClockOutShift(nego: Hired, call: Call): JobOnWire<ClockOutShift> {
  const { id, job, hire, candidate } = nego;
  const { company } = job.customer;
  const terms = termsOf(nego);
  const parts = partsToEnd(terms.parts, hire.checkIns);
  const legalBreak = legalBreaks[terms.country];
  const { isfollowed } = toCandidateJob(nego, call);
  const opinion = opinionOf(nego, call);
  const colleagues = call.world.jobs.ofCandidate(candidate).filter((one) => one.job.customer === job.customer);
  return {
    id,
    negotiation: id,
    at: terms.at,
    parts: [...parts],
    newparts: [...(hire.clocked ?? workedHours(nego).parts)],
    minbreak: legalBreak.minutes,
    maxshift: legalBreak.after,
    hasbreak: toServerValue(parts.length > 1),
    status: hireStatusOf(nego),
    nett: netPay({ ...terms, parts }),
    customer: job.customer.id,
    subfunctionname: call.say(job.subfunction.name),
    commercialname: company.name,
    customername: company.legalName,
    city: job.address.city,
    storypict1url: call.logo(job.customer),
    identityvalidated: hire.isIdentityValidated ? 'Y' : 'N',
    needsReview: !opinion,
    isworkingfirsttime: colleagues.every((one) => one === nego || !isHired(one)),
    showqronhometoconfirmhours: toServerValue(showsCode(job.customer, call)),
    showreview: toServerValue(!hire.isReviewHidden),
    automateadvances: 'N',
    isfollowed,
    flags: extraFlags(nego),
    fee: { info: { paidbreak: terms.paidBreak ?? PaidBreakType.unpaid } },
    ...extrasOf(nego),
    ...opinion,
    rating: opinion?.score,
  };
}
