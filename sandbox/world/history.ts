import type { ShiftPart } from '#core/common/dates/shift-timing';
import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Job, JobShift, Negotiation } from './jobs';
import type { Candidate } from './people';
import { isConfirmed } from './work/days';
import { bill } from './work/invoices';
import { drawUp } from './work/offers';
import type { World } from './world';

const { CancelledByCandidate, CancelledByCustomer, CancelRequest, ChangeRequest } = NegoStatus;
const withoutOffer: readonly unknown[] = [undefined, NegoStatus.Interested, NegoStatus.NotInterested];
const calledOff: readonly unknown[] = [CancelledByCandidate, CancelledByCustomer, CancelRequest];

/** Writes how far somebody has come with a job, as if it had happened. Nobody is told. For the first day of a world. */
export function bring(
  world: World,
  job: Job,
  candidate: Candidate,
  status?: NegoStatus,
  hire?: HireStatus,
  shifts: readonly JobShift[] = job.shifts,
): Negotiation[] {
  return shifts.map((shift) => {
    const nego = world.jobs.connect(job, shift, candidate, InviteWhy.search);
    nego.status = status;
    if (!withoutOffer.includes(status)) drawUp(world, nego);
    if (status === ChangeRequest) nego.change = { at: shift.at, parts: shift.parts.map(anHourLater) };
    if (calledOff.includes(status)) nego.cancellation = { reason: '', isSettled: true };
    if (hire) nego.hire = { status: hire, checkIns: [] };
    if (isConfirmed(nego)) {
      const invoice = bill(world, nego, {}, shift.at);
      if (hire === HireStatus.Paid) invoice.sentAt = world.beganAt;
    }
    return nego;
  });
}

const anHourLater = ({ start, stop }: ShiftPart): ShiftPart => ({ start: start + 60, stop: stop + 60 });
