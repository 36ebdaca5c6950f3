import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { isAccepted } from '../../world/jobs';
import type { Area } from '../area';
import { toPerson } from './managed-job';
import { readShift, type SentShift } from './new-job';
import { ownNegotiations, ownShift } from './own';

/** The shifts of jobs that exist. */
export const customerShifts: Area = {
  editshift: ({ shift }: { shift: SentShift }, call) => edit([shift], call),
  editshifts: ({ shifts }: { shifts: readonly SentShift[] }, call) => edit(shifts, call),
  candidate: ({ id }: { id: number }, call) => ({
    candidate: toPerson(call.world.candidate(id), call.customer, call),
  }),
  checkofferforoverlappingshifts: ({ shifts }: { shifts: readonly { negotiation: number }[] }, call) => {
    const ids = shifts.map(({ negotiation }) => negotiation);
    const overlap = ownNegotiations(ids, call).some(({ candidate, shift }) =>
      call.world.jobs.ofCandidate(candidate).some((other) => isAccepted(other) && other.shift.at === shift.at),
    );
    return { overlap };
  },
  validateshiftbeforeedit: ({ shift }: { shift: SentShift }, call) => {
    ownShift(shift.id!, call);
  },
};

/** Whoever has accepted the hours keeps them: those change by agreement. */
function edit(shifts: readonly SentShift[], call: Call): void {
  for (const sent of shifts) {
    const { shift } = ownShift(sent.id!, call);
    if (call.world.jobs.accepted(shift).length) throw new Refusal('Somebody has accepted these hours already.');
    Object.assign(shift, readShift({ nr: shift.nr, ...sent }));
  }
}
