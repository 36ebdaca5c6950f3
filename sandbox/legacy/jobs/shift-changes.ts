import { isShortNotice, termsOf } from '#sandbox/world/jobs';
import { price } from '#sandbox/world/pay';
import { askForHours, askToCancel, canBeCalledOff } from '#sandbox/world/work/changes';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { toManagedShift } from './managed-job';
import { readShift, type SentShift } from './new-job';
import { ownNegotiation, ownNegotiations, type Ids } from './own';

/** What customers want to change about agreed work, and who came to do it. */
export const shiftChanges: Area = {
  editnego: ({ shift, negotiation }: { shift: SentShift; negotiation: number }, call) =>
    askForHours(call.world, ownNegotiation(negotiation, call), readShift(shift)),
  getnewshiftinfo: ({ negoid }: { negoid: number }, call) => {
    const nego = ownNegotiation(negoid, call);
    return { shift: toManagedShift({ ...nego, terms: { ...termsOf(nego), ...nego.change } }, call) };
  },

  cancelnego: ({ reason, negotiation }: { reason: string; negotiation: number }, call) =>
    askToCancel(call.world, ownNegotiations(negotiation, call), reason),
  cancelnegos: ({ reason, negotiationIds }: { reason: string; negotiationIds: Ids }, call) =>
    askToCancel(call.world, ownNegotiations(negotiationIds, call), reason),
  getemploymentshiftstocancel: ({ negotiationId }: { negotiationId: number }, call) => {
    const { job, candidate } = ownNegotiation(negotiationId, call);
    const planned = call.world.jobs.of(job, candidate);
    return {
      results: planned
        .filter((nego) => canBeCalledOff(nego, call.world))
        .map((nego) => ({
          ...toManagedShift(nego, call),
          nett: price(termsOf(nego)),
          subfunctionname: call.say(job.subfunction.name),
        })),
    };
  },
  cancellationdetails: ({ negotiationIds }: { negotiationIds: Ids }, call) => {
    const days = Map.groupBy(ownNegotiations(negotiationIds, call), (nego) => isShortNotice(termsOf(nego), call.now));
    const datesOf = (isPaid: boolean) => (days.get(isPaid) ?? []).map((nego) => ({ at: termsOf(nego).at }));
    return { result: { cancelWithPay: datesOf(true), cancelWithoutPay: datesOf(false), souplesseDays: [] } };
  },

  identityvalidationdetail: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    const { at, parts } = termsOf(nego);
    return {
      idvalidationdetails: {
        ...toPerson(nego.candidate, call.customer, call),
        at,
        start: parts[0].start,
        identityvalidatedby: nego.hire?.isIdentityValidated ? call.customer.id : 0,
      },
    };
  },
  validateidentity: ({ negotiation, validated }: Identification, call) => {
    call.demandElevation();
    const { hire } = ownNegotiation(negotiation, call);
    if (hire) hire.isIdentityValidated = validated === 'Y';
  },
};

interface Identification {
  readonly negotiation: number;
  readonly validated: 'Y' | 'N';
}
