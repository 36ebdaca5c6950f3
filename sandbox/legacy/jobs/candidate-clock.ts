import { toServerValue } from '../../../src/app/core/common/wire-flags';
import type { CheckIn, CheckInPossibilities, ClockOutShift } from '../../../src/app/domain/jobs/clock-records';
import type { ShiftScore } from '../../../src/app/domain/jobs/hours-to-confirm';
import type { JobOnWire } from '../../../src/app/domain/jobs/job-flags';
import type { ShiftPart } from '../../../src/app/domain/jobs/shift';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { termsOf, workedHours } from '../../world/jobs';
import { netPay } from '../../world/pay';
import {
  clock,
  clockOut,
  demandHire,
  endDay,
  isHired,
  minutesInto,
  nextToClock,
  rateCustomer,
  type Hired,
} from '../../world/work/days';
import type { Area } from '../area';
import { referralOf } from '../customer-record';
import { minutesToGo, toCandidateJob } from './candidate-job';
import { extraFlags, extrasOf, readExtras } from './extras';
import { ownNegotiation } from './own';

/** Clocking in and out, and what the candidate thinks of the job afterwards. */
export const candidateClock: Area = {
  getshiftdtlfornego: ({ negotiation }: { negotiation: number }, call) => ({
    shift: toClockOutShift(demandHire(ownNegotiation(negotiation, call)), call),
  }),
  shifttoclockout: (_, call) => {
    const nego = running(call);
    return nego ? { shift: toClockOutShift(nego, call) } : {};
  },
  clockinout: ({ hire }: { hire: ClockOutShift }, call) => {
    const nego = demandHire(ownNegotiation(hire.negotiation ?? hire.id, call));
    clockOut(call.world, nego, hire.newparts);
    nego.hire.extras = readExtras(hire);
    if (hire.score1) rateCustomer(nego, scoreOf(hire));
    return { newFee: netPay(workedHours(nego)), shiftConfirmed: false };
  },
  /** With the code that the customer shows, the hours are confirmed on the spot. */
  confirmhire: ({ negotiationId, qrcode, hireendinfo }: Confirmation, call) => {
    const nego = demandHire(ownNegotiation(negotiationId, call));
    if (qrcode !== referralOf(nego.job.customer)) throw new Refusal('invalidqrcode');
    endDay(call.world, nego, { parts: hireendinfo.parts });
    return { newFee: netPay(workedHours(nego)) };
  },

  getclockinpossibilities: (_, call) => possibilities(today(call), call),
  firstclockin: ({ tagId }: Tagged, call) => register('I', tagId, call),
  clockinlocationchange: ({ tagId }: Tagged, call) => register('F', tagId, call),
  clockinbreak: ({ tagId, start }: Tagged & { start: boolean }, call) => register(start ? 'B' : 'I', tagId, call),
  lastclockout: ({ tagId }: Tagged, call) => {
    const nego = today(call);
    register('O', tagId, call);
    clockOut(call.world, nego);
  },

  getjobdetailsforfeedback: ({ negoId }: { negoId: number }, call) => {
    const nego = demandHire(ownNegotiation(negoId, call));
    const { byCandidate, tip = 0 } = nego.hire;
    return {
      jobDetails: {
        ...toCandidateJob(nego, call),
        ...{ score1: 0, ...byCandidate },
        negotiation: nego.id,
        needsreview: !byCandidate,
        showreview: 'Y',
        tip,
        parts: workedHours(nego).parts,
      },
    };
  },
  submitfeedback: ({ feedback, negotiationid }: { feedback: Feedback; negotiationid: number }, call) =>
    rateCustomer(demandHire(ownNegotiation(negotiationid, call)), { ...feedback, score: feedback.rating }),
};

interface Tagged {
  /** Of the tag that was scanned. */
  readonly tagId?: string;
}

/** Some companies hang a tag at each entrance. Where they insist on it, nobody registers without. */
function register(type: CheckIn['type'], tagId: string | undefined, call: Call): void {
  const nego = today(call);
  const { company, profile } = nego.job.customer;
  if (!tagId && profile['cicowithtag'] === 'Y') throw new Refusal('Scan the tag at the entrance.');
  const entrance = company.locations.find(({ id }) => tagId === `T${id}`);
  if (tagId && !entrance) throw new Refusal('This tag belongs to another company.');
  const { id: companyunit, street: companyunitname } = entrance ?? {};
  clock(call.world, nego, type, entrance && { companyunit, companyunitname });
}

function scoreOf({ score1 = 0, score2 = 0, score3 = 0, score4 = 0, score5 = 0, ...told }: ClockOutShift): ShiftScore {
  const { rating = 0, feedback = '' } = told;
  return { score1, score2, score3, score4, score5, score: rating, feedback };
}

type Feedback = Omit<ShiftScore, 'score'> & { readonly rating: number };
interface Confirmation {
  readonly negotiationId: number;
  readonly qrcode: string;
  readonly hireendinfo: { readonly parts?: readonly ShiftPart[] };
}

/** The shift that has begun and waits for the end of the work. */
export function running({ candidate, world }: Call): Hired | undefined {
  const nego = nextToClock(candidate, world);
  return nego && world.jobs.hasBegun(termsOf(nego)) ? nego : undefined;
}

function today({ candidate, world }: Call): Hired {
  const nego = nextToClock(candidate, world);
  if (!nego) throw new Refusal('Clockin.noCurrentContracts');
  return nego;
}

export function possibilities(nego: Hired, call: Call): JobOnWire<CheckInPossibilities> {
  const { job, hire } = nego;
  const { checkIns } = hire;
  const terms = termsOf(nego);
  const now = minutesInto(nego, call.now);
  const last = checkIns.at(-1)?.type ?? null;
  const isWorking = last === 'I' || last === 'F';
  const { worked: workedTime, pause: breakTime } = timesOf(checkIns, now);
  return {
    allowedOptions: {
      canStartJob: !last,
      canLeaveLocation: isWorking,
      canArriveAtLocation: false,
      canStartBreak: isWorking,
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
      minBreak: 0,
      workedTime,
      breakTime,
      lastCheckinType: last,
      checkins: checkIns,
      nett: netPay(terms),
      subfunctionname: call.say(job.subfunction.name),
      commercialname: job.customer.company.name,
      storypict1url: call.file(`companies/${job.customer.company.id}.svg`),
    },
  };
}

function timesOf(checkIns: readonly CheckIn[], now: number) {
  const minutes = { worked: 0, pause: 0 };
  checkIns.forEach(({ type, time }, index) => {
    if (type === 'O') return;
    minutes[type === 'B' ? 'pause' : 'worked'] += (checkIns[index + 1]?.time ?? now) - time;
  });
  return minutes;
}

function toClockOutShift(nego: Hired, call: Call): JobOnWire<ClockOutShift> {
  const { id, job, hire, candidate } = nego;
  const { company } = job.customer;
  const terms = termsOf(nego);
  const { isfollowed } = toCandidateJob(nego, call);
  const colleagues = call.world.jobs.ofCandidate(candidate).filter((one) => one.job.customer === job.customer);
  return {
    id,
    negotiation: id,
    at: terms.at,
    parts: [...terms.parts],
    newparts: [...workedHours(nego).parts],
    minbreak: 0,
    maxshift: 11,
    hasbreak: toServerValue(terms.parts.length > 1),
    status: hire.status,
    nett: netPay(terms),
    customer: job.customer.id,
    subfunctionname: call.say(job.subfunction.name),
    commercialname: company.name,
    customername: company.legalName,
    city: job.address.city,
    storypict1url: call.file(`companies/${company.id}.svg`),
    identityvalidated: hire.isIdentityValidated ? 'Y' : 'N',
    needsReview: !hire.byCandidate,
    isworkingfirsttime: colleagues.every((one) => one === nego || !isHired(one)),
    showqronhometoconfirmhours: 'Y',
    automateadvances: 'N',
    isfollowed,
    flags: extraFlags(nego),
    fee: { info: { paidbreak: 'N' } },
    ...extrasOf(nego),
    ...hire.byCandidate,
  };
}
