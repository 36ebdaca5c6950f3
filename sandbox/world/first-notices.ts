import { subMinutes } from 'date-fns';
import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Negotiation } from './jobs';
import { tell } from './work/notices';
import type { World } from './world';

/** What people were told in the last days. They have read it. */
export function firstNotices(world: World): void {
  for (const nego of world.jobs.negotiations) tellOf(nego, world);
  for (const own of Map.groupBy(world.notifications, ({ person }) => person).values())
    own.toReversed().forEach((one, index) => {
      Object.assign(one, { sent: subMinutes(world.beganAt, 25 + 60 * index ** 2), seen: true });
    });
}

function tellOf(nego: Negotiation, world: World): void {
  const { candidate, job, status, hire } = nego;
  if (nego !== world.jobs.of(job, candidate)[0]) return;
  if (!status) tell(world, candidate, 'NewVacancy', nego);
  if (status === NegoStatus.Offered) tell(world, candidate, 'NewOffer', nego);
  if (status === NegoStatus.Interested) tell(world, job.customer, 'IsInterested', nego);
  if (hire?.status === HireStatus.GrossBlocked) tell(world, job.customer, 'OfferAccepted', nego);
  if (hire?.status === HireStatus.ClockedOut) tell(world, job.customer, 'GiveFeedbackToCandidate', nego);
  if (hire?.status === HireStatus.ConfirmedByCustomer) tell(world, candidate, 'GiveFeedbackToCustomer', nego);
}
