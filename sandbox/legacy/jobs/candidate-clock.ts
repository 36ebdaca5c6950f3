import { getMinutes } from '../../../src/app/core/common/clock-times';
import { HireStatus } from '../../../src/app/core/common/hire-status';
import { toServerValue } from '../../../src/app/core/common/wire-flags';
import type { CheckIn, CheckInPossibilities, ClockOutShift } from '../../../src/app/domain/jobs/clock-records';
import type { ShiftScore } from '../../../src/app/domain/jobs/hours-to-confirm';
import type { ShiftPart } from '../../../src/app/domain/jobs/shift';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { isAccepted, startOf, type Hire, type Negotiation } from '../../world/jobs';
import { netPay } from '../../world/pay';
import type { Area } from '../area';
import { referralOf } from '../customer-record';
import { minutesToGo, toCandidateJob } from './candidate-job';
import { ownNegotiation } from './own';

type Worked = Negotiation & { hire: Hire };

/** Clocking in and out, and what the candidate thinks of the job afterwards. */
export const candidateClock: Area = {
  getshiftdtlfornego: ({ negotiation }: { negotiation: number }, call) => ({
    shift: toClockOutShift(worked(ownNegotiation(negotiation, call)), call),
  }),
  shifttoclockout: (_, call) => {
    const nego = running(call);
    return nego ? { shift: toClockOutShift(nego, call) } : {};
  },
  clockinout: ({ hire }: { hire: ClockOutShift }, call) => {
    const nego = worked(ownNegotiation(hire.negotiation ?? hire.id, call));
    if (isOver(nego.hire)) throw new Refusal('alreadydone');
    return end(nego, hire.newparts, HireStatus.ClockedOut);
  },
  confirmhire: ({ negotiationId, qrcode, hireendinfo }: Confirmation, call) => {
    const nego = worked(ownNegotiation(negotiationId, call));
    if (qrcode !== referralOf(nego.job.customer)) throw new Refusal('invalidqrcode');
    return end(nego, hireendinfo.parts, HireStatus.ConfirmedByCustomer);
  },

  getclockinpossibilities: (_, call) => possibilities(today(call), call),
  firstclockin: (_, call) => register('I', call),
  clockinlocationchange: (_, call) => register('F', call),
  clockinbreak: ({ start }: { start: boolean }, call) => register(start ? 'B' : 'I', call),
  lastclockout: (_, call) => {
    register('O', call);
    today(call).hire.status = HireStatus.ClockedOut;
  },

  getjobdetailsforfeedback: ({ negoId }: { negoId: number }, call) => {
    const nego = worked(ownNegotiation(negoId, call));
    const { byCandidate, worked: parts = nego.shift.parts } = nego.hire;
    const score = { score1: 0, ...byCandidate };
    return {
      jobDetails: {
        ...toCandidateJob(nego, call),
        ...score,
        negotiation: nego.id,
        needsreview: !byCandidate,
        showreview: 'Y',
        tip: 0,
        parts,
      },
    };
  },
  submitfeedback: ({ feedback, negotiationid }: { feedback: Feedback; negotiationid: number }, call) => {
    const { hire } = worked(ownNegotiation(negotiationid, call));
    if (hire.byCandidate) throw new Refusal('feedbackalreadygiventocustomer');
    hire.byCandidate = { ...feedback, score: feedback.rating };
  },
};

type Feedback = Omit<ShiftScore, 'score'> & { readonly rating: number };
interface Confirmation {
  readonly negotiationId: number;
  readonly qrcode: string;
  readonly hireendinfo: { readonly parts?: readonly ShiftPart[] };
}

const isOver = ({ status }: Hire) => status !== HireStatus.GrossBlocked && status !== HireStatus.ClockedIn;

function worked(nego: Negotiation): Worked {
  if (!nego.hire) throw new Refusal('There is no contract for this job.');
  return nego as Worked;
}

function end(nego: Worked, parts: readonly ShiftPart[] = nego.shift.parts, status: HireStatus) {
  nego.hire.worked = parts;
  nego.hire.status = status;
  return {
    newFee: netPay(nego.job, { ...nego.shift, parts }),
    shiftConfirmed: status === HireStatus.ConfirmedByCustomer,
  };
}

/** The shift that has begun and waits for the end of the work. */
export function running({ candidate, now, world }: Call): Worked | undefined {
  return world.jobs
    .ofCandidate(candidate)
    .find((nego): nego is Worked =>
      Boolean(isAccepted(nego) && nego.hire && !isOver(nego.hire) && startOf(nego.shift) <= now),
    );
}

/** Registering begins an hour before the work. */
export function nextToClock(call: Call): Worked | undefined {
  const soon = call.world.jobs
    .ofCandidate(call.candidate)
    .find((nego): nego is Worked =>
      Boolean(isAccepted(nego) && nego.hire && !isOver(nego.hire) && minutesToGo(nego, call) <= 60),
    );
  return running(call) ?? soon;
}

function today(call: Call): Worked {
  const nego = nextToClock(call);
  if (!nego) throw new Refusal('Clockin.noCurrentContracts');
  return nego;
}

function register(type: CheckIn['type'], call: Call): void {
  const { hire } = today(call);
  hire.checkIns.push({ type, time: getMinutes(call.now) });
  hire.status = HireStatus.ClockedIn;
}

export function possibilities(nego: Worked, call: Call): CheckInPossibilities {
  const { job, shift, hire } = nego;
  const { checkIns } = hire;
  const last = checkIns.at(-1)?.type ?? null;
  const isWorking = last === 'I' || last === 'F';
  const { worked: workedTime, pause: breakTime } = timesOf(checkIns, getMinutes(call.now));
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
      cicowithtag: 'N',
      currentTimestamp: getMinutes(call.now),
      start: shift.parts[0].start,
      timeBeforeContractStart: minutesToGo(nego, call),
      at: shift.at,
      parts: shift.parts,
      minBreak: 0,
      workedTime,
      breakTime,
      lastCheckinType: last,
      checkins: checkIns,
      nett: netPay(job, shift),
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

function toClockOutShift(nego: Worked, call: Call): ClockOutShift {
  const { id, job, shift, hire, candidate } = nego;
  const { company } = job.customer;
  const { isfollowed } = toCandidateJob(nego, call);
  const colleagues = call.world.jobs.ofCandidate(candidate).filter((one) => one.job.customer === job.customer);
  return {
    id,
    negotiation: id,
    at: shift.at,
    parts: [...shift.parts],
    newparts: [...(hire.worked ?? shift.parts)],
    minbreak: 0,
    maxshift: 11,
    hasbreak: toServerValue(shift.parts.length > 1),
    status: hire.status,
    nett: netPay(job, shift),
    customer: job.customer.id,
    subfunctionname: call.say(job.subfunction.name),
    commercialname: company.name,
    customername: company.legalName,
    city: job.address.city,
    storypict1url: call.file(`companies/${company.id}.svg`),
    identityvalidated: hire.isIdentityValidated ? 'Y' : 'N',
    needsReview: !hire.byCandidate,
    isworkingfirsttime: colleagues.every((one) => !one.hire || one === nego),
    showqronhometoconfirmhours: 'Y',
    automateadvances: 'N',
    isfollowed,
    flags: { mobility: 'N', temp1: 'N', temp2: 'N', temp3: 'N', temperature: 'N' },
    fee: { info: { paidbreak: 'N' } },
    extratype: 'N',
    extraone: 0,
    extratwo: 0,
    extrathree: 0,
    ...hire.byCandidate,
  };
}
