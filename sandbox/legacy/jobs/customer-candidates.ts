import { NegoStatus } from '../../../src/app/core/common/nego-status';
import type { CandHighlightType } from '../../../src/app/core/common/candidate-kinds';
import type { Call } from '../../call';
import { isAccepted, startOf, type Negotiation } from '../../world/jobs';
import type { Area } from '../area';
import { toJobCandidate, toManagedJob, toManagedShift, toOfferShift, toPerson } from './managed-job';
import { readShift, type SentShift } from './new-job';
import { ownJob, ownNegotiation, ownNegotiations } from './own';

type Ids = readonly number[];

/** The candidates of a customer's jobs, and what the customer decides about them. */
export const customerCandidates: Area = {
  /** Invites that nobody has answered are none of the customer's business. */
  jobcandsv2: ({ id }: { id: number }, call) => {
    const job = ownJob(id, call);
    const answered = call.world.jobs.negotiations.filter((nego) => nego.job === job && nego.status);
    const first = answered.filter(
      (nego, index) => answered.findIndex((one) => one.candidate === nego.candidate) === index,
    );
    return { results: first.map((nego) => toJobCandidate(nego, call)) };
  },
  negocanddetail: ({ negotiation }: { negotiation: number }, call) => ({
    candidate: toJobCandidate(ownNegotiation(negotiation, call), call),
  }),
  getcandidatefornego: ({ negoId }: { negoId: number }, call) => ({
    candidate: [toJobCandidate(ownNegotiation(negoId, call), call)],
  }),
  candidatesbynegoid: ({ negotationId }: { negotationId: number }, call) => ({
    data: [toJobCandidate(ownNegotiation(negotationId, call), call)],
  }),
  candbasic: ({ id }: { id: number }, call) => {
    const { statute, aboutpicturl } = toPerson(call.world.candidate(id), call.customer, call);
    return { result: { statute, profilePicture: aboutpicturl } };
  },

  shift: ({ negotiation }: { negotiation: Ids }, call) => ({
    shift: ownNegotiations(negotiation, call).map((nego) => toOfferShift(nego, call)),
  }),
  codes: ({ negotiations }: { negotiations: Ids }, call) => ({
    codes: ownNegotiations(negotiations, call).flatMap((nego) => toOfferShift(nego, call).codes),
  }),
  getnewshiftinfo: ({ negoid }: { negoid: number }, call) => {
    const nego = ownNegotiation(negoid, call);
    return { shift: toManagedShift(nego.job, { ...nego.shift, ...nego.change }, call, nego) };
  },

  resendoffer: ({ negoIds }: { negoIds: Ids }, call) => decide(negoIds, NegoStatus.Offered, call),
  revokeoffer: ({ negoId }: { negoId: number }, call) => decide([negoId], NegoStatus.Rejected, call),
  rejectcandidate: ({ negoId }: { negoId: number }, call) => decide([negoId], NegoStatus.Rejected, call),
  setcandidatehighlightstatus: ({ negoIds, candHighlightStatus }: Highlight, call) => {
    for (const nego of ownNegotiations(negoIds, call)) nego.highlight = candHighlightStatus;
  },

  /** Whoever has a contract must agree to a change; an offer simply changes. */
  editnego: ({ shift, negotiation }: { shift: SentShift; negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    const { at, parts } = readShift(shift);
    if (!isAccepted(nego)) Object.assign(nego.shift, { at, parts });
    else {
      nego.change = { at, parts, reason: '' };
      call.world.jobs.move(nego, NegoStatus.ChangeRequest);
    }
  },
  cancelnego: ({ reason, negotiation }: { reason: string; negotiation: number }, call) =>
    askToCancel([negotiation], reason, call),
  cancelnegos: ({ reason, negotiationIds }: { reason: string; negotiationIds: Ids }, call) =>
    askToCancel(negotiationIds, reason, call),
  getemploymentshiftstocancel: ({ negotiationId }: { negotiationId: number }, call) => {
    const { job, candidate } = ownNegotiation(negotiationId, call);
    const planned = call.world.jobs
      .of(job, candidate)
      .filter(({ hire, shift }) => hire && !call.world.jobs.isOver(shift));
    return {
      results: planned.map((nego) => ({
        ...toManagedShift(job, nego.shift, call, nego),
        nett: 0,
        subfunctionname: call.say(job.subfunction.name),
      })),
    };
  },
  /** Less than three days ahead, a cancelled day is paid. */
  cancellationdetails: ({ negotiationIds }: { negotiationIds: Ids }, call) => {
    const days = ownNegotiations(negotiationIds, call).map(({ shift }) => shift);
    const isSoon = (shift: Negotiation['shift']) => startOf(shift).getTime() - call.now.getTime() < 3 * 864e5;
    return {
      result: {
        cancelWithPay: days.filter(isSoon).map(({ at }) => ({ at })),
        cancelWithoutPay: days.filter((day) => !isSoon(day)).map(({ at }) => ({ at })),
        souplesseDays: [],
      },
    };
  },

  identityvalidationdetail: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    return {
      idvalidationdetails: {
        ...toPerson(nego.candidate, call.customer, call),
        at: nego.shift.at,
        start: nego.shift.parts[0].start,
        identityvalidatedby: nego.hire?.isIdentityValidated ? call.customer.id : 0,
      },
    };
  },
  validateidentity: ({ negotiation, validated }: Identification, call) => {
    call.demandElevation();
    const { hire } = ownNegotiation(negotiation, call);
    if (hire) hire.isIdentityValidated = validated === 'Y';
  },

  getcanddetailforinterview: ({ meetingdtlid }: { meetingdtlid: number }, call) => {
    const meeting = call.world.jobs.meetings.find(({ id }) => id === Number(meetingdtlid));
    const job = ownJob(meeting?.job.id ?? -1, call);
    return {
      job: toManagedJob(job, call),
      candidate: toJobCandidate(call.world.jobs.of(job, meeting!.candidate)[0], call),
    };
  },
};

interface Highlight {
  readonly negoIds: Ids;
  readonly candHighlightStatus: CandHighlightType;
}
interface Identification {
  readonly negotiation: number;
  readonly validated: 'Y' | 'N';
}

function decide(ids: Ids, status: NegoStatus, call: Call): void {
  for (const nego of ownNegotiations(ids, call)) call.world.jobs.move(nego, status);
}

function askToCancel(ids: Ids, reason: string, call: Call): void {
  for (const nego of ownNegotiations(ids, call)) {
    if (!isAccepted(nego)) call.world.jobs.cancel(nego, NegoStatus.CancelledByCustomer, reason);
    else {
      nego.cancellation = { reason, isSettled: true };
      call.world.jobs.move(nego, NegoStatus.CancelRequest);
    }
  }
}
