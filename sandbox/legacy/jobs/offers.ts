import { PaymentMethod } from '#core/common/work/customer-kinds';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { OfferShift } from '#domain/jobs/managed-job';
import type { PaymentRequest } from '#domain/payment/payment-request';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { targetOf, termsOf, type Negotiation, type Prospect } from '#sandbox/world/jobs';
import { lastNameFor, nameFor } from '#sandbox/world/names';
import { feesOf, paidHoursOf, price, pricePerHour } from '#sandbox/world/pay';
import { contractPhaseOf, type Customer } from '#sandbox/world/people';
import { ban } from '#sandbox/world/work/farewell';
import { offer, offeredTerms, offerJob, offerNewJob, reject, revoke } from '#sandbox/world/work/offers';
import { demandNone } from '#sandbox/world/work/states';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { chosenFrom, readJob, readShift, type Creation, type SentShift } from './new-job';
import { ownTempJob, ownNegotiation, ownNegotiations, type Ids } from './own';

/** What customers offer to candidates, and take back. */
export const jobOffers: Area = {
  createjobandoffer: ({ job, candidates }: Creation, call) =>
    toOffers(offerNewJob(call.world, readJob(job, call), chosenFrom(candidates, call))),

  shift: ({ negotiation }: { negotiation: Ids }, call) => ({
    shift: ownNegotiations(negotiation, call).map((nego) => toOfferShift(nego, call)),
  }),
  codes: ({ negotiations }: { negotiations: Ids }, call) => ({
    codes: ownNegotiations(negotiations, call).map((nego) => ({ codes: toOfferShift(nego, call).codes })),
  }),

  resendoffer: ({ negoIds }: { negoIds: Ids }, call) => offer(call.world, ownNegotiations(negoIds, call)),
  revokeoffer: ({ negoId }: { negoId: Ids }, call) => revoke(call.world, ownNegotiations(negoId, call)),
  rejectcandidate: ({ negoId, banlink }: { negoId: Ids; banlink?: string }, call) => {
    const applications = ownNegotiations(negoId, call);
    reject(call.world, applications);
    if (banlink === 'Y') for (const application of applications) ban(call.world, application);
  },
};

/** Offers go out with the payment that secures them. */
export const offerPayments: Area = {
  customeraliases: (_, { customer, world }) => ({
    paymentMethod: isPrepaid(customer) ? PaymentMethod.Credit : PaymentMethod.PostPaid,
    aliases: world.dossiers.customer(customer.id).cards.map((alias) => ({ alias })),
  }),
  blockpayment: (request: PaymentRequest, call) => offerChosen(request, call),
  blockpaymentavailability: (request: PaymentRequest, call) => offerChosen(request, call),
};

export const availabilityOffers: Area = {
  createoffer: ({ job, candidate, shifts }: AvailabilityOffer, call) =>
    toOffers(offerJob(call.world, ownTempJob(job, call), [call.world.candidate(candidate)], shifts.map(readShift))),
};

/** What the app counts when an offer has gone out. */
export const analytics: Area = {
  getcontractinfo: ({ hireId }: { hireId: number }, call) => {
    const nego = ownNegotiation(hireId, call);
    const { id: functionId, name } = nego.job.subfunction.function;
    const { id: jobId, type: jobType } = nego.job;
    return { jobId, jobType, functionId, functionName: call.say(name), at: termsOf(nego).at };
  },
};

const travel = {
  en: 'Travel allowance',
  nl: 'Vervoersvergoeding',
  fr: 'Indemnité de transport',
  de: 'Fahrtkosten',
};

interface AvailabilityOffer {
  readonly job: number;
  readonly candidate: number;
  readonly shifts: readonly SentShift[];
}

const isPrepaid = ({ profile }: Customer) => profile['paymentmethod'] === PaymentMethod.Credit;

function offerChosen(request: PaymentRequest, call: Call): void {
  const ids = request.negotiations.map(({ id }) => id);
  const hours = (request.availabilityshifts as readonly SentShift[]).map(readShift);
  const chosen = ownNegotiations(ids, call);
  const { cards } = call.world.dossiers.customer(call.customer.id);
  const { alias, cardno } = request;
  const isFree = chosen.every(({ job }) => job.type === JobType.Jobday || targetOf(job) === JobTarget.Volunteer);
  if (isPrepaid(call.customer) && !isFree && !cardno && !cards.some((card) => card === alias))
    throw new Refusal(refusals.cardMissing, 418, { errorDetail: [{ code: 'card', message: 'No card' }] });
  // A day may have been taken back since the customer has read of it.
  const withdrawn = chosen.filter(({ status }) => status === NegoStatus.NotInterested);
  demandNone(withdrawn, chosen, refusals.settled);
  offer(call.world, chosen, hours);
  if (cardno && alias) cards.push(alias);
}

export function toOffers(negotiations: readonly Negotiation[]) {
  const invited = new Set(negotiations.map(({ candidate }) => candidate)).size;
  return {
    job: { id: negotiations[0].job.id },
    invited,
    result: { negotiations: negotiations.map(({ id }) => ({ id })) },
  };
}

function toOfferShift(nego: Negotiation, call: Call): JobOnWire<OfferShift> {
  return { ...offerOf(nego, call), id: nego.shift.id, job: nego.job.id, type: nego.job.type, negotiation: nego.id };
}

/** A shift and its price, whether or not it has been offered. */
export function offerOf(prospect: Prospect & Pick<Negotiation, 'job'>, call: Call): JobOnWire<OfferShift> {
  const { job, shift, candidate } = prospect;
  const terms = offeredTerms(call.world, prospect);
  const { firstname, callingname, aboutpicturl, aboutpicttinyurl, type } = toPerson(candidate, job.customer, call);
  return {
    at: terms.at,
    parts: terms.parts,
    hasbreak: toServerValue(terms.parts.length > 1),
    codes: [
      {
        code: 101,
        type: 'V',
        amount: paidHoursOf(terms),
        value: pricePerHour(terms),
        coefficient: 1,
        description: call.say({ en: 'Hours', nl: 'Uren', fr: 'Heures', de: 'Stunden' }),
      },
      ...(feesOf(terms)
        ? [
            {
              code: 102,
              type: 'V' as const,
              amount: 1,
              value: feesOf(terms),
              coefficient: 1,
              description: call.say(travel),
            },
          ]
        : []),
    ],
    candid: candidate.id,
    candname: nameFor(job.customer, candidate, call.world),
    candfirstname: firstname,
    candlastname: lastNameFor(job.customer, candidate, call.world),
    candcallingname: callingname,
    candpicturl: aboutpicturl,
    candpicttinyurl: aboutpicttinyurl,
    favoritetype: type,
    contractphase: contractPhaseOf(candidate) ?? '',
    subfunction: job.subfunction.id,
    functionname: call.say(job.subfunction.name),
    gross: price(terms),
    negotiation: -1,
    nr: shift.nr,
    selected: true,
    chosen: true,
    target: targetOf(job),
  };
}
