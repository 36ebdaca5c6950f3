import { addHours, addMinutes } from 'date-fns';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { startOf, stopOf, termsOf, type Negotiation } from '../jobs';
import { canClock } from '../people';
import type { World } from '../world';
import { isConfirmed, isHired, isUnfinished } from './days';
import { noticeOf, tell, type NoticeName } from './notices';

interface Reminder {
  readonly name: NoticeName<Negotiation>;
  readonly for: 'candidate' | 'customer';
  readonly due: (nego: Negotiation) => Date | undefined;
  readonly isNeeded: (nego: Negotiation, world: World) => boolean;
}

const start = (nego: Negotiation) => startOf(termsOf(nego));
const stop = (nego: Negotiation) => stopOf(termsOf(nego));
const isTemp = ({ job }: Negotiation) => job.contract === 'Interim' && job.type !== JobType.Jobday;

/** What people are reminded of, once, as long as it is still to be done. */
const reminders: readonly Reminder[] = [
  {
    name: 'OfferAlmostExpired',
    for: 'candidate',
    due: ({ answerBy }) => answerBy && addHours(answerBy, -6),
    isNeeded: ({ status }) => status === NegoStatus.Offered,
  },
  {
    name: 'JobReminder',
    for: 'candidate',
    due: (nego) => addHours(start(nego), -24),
    isNeeded: (nego, world) =>
      isHired(nego) && !isCalledOff(nego) && termsOf(nego).at === world.clock.day(1) && isFirstThere(nego, world),
  },
  {
    name: 'ClockInReminder',
    for: 'candidate',
    due: (nego) => addMinutes(start(nego), 15),
    isNeeded: (nego, { jobs }) =>
      isTemp(nego) &&
      isHired(nego) &&
      nego.hire.status === HireStatus.GrossBlocked &&
      canClock(nego.job.customer) &&
      !jobs.isOver(termsOf(nego)),
  },
  {
    name: 'ClockOutReminder',
    for: 'candidate',
    due: (nego) => addMinutes(stop(nego), 30),
    isNeeded: (nego) => isHired(nego) && nego.hire.status === HireStatus.ClockedIn,
  },
  {
    name: 'ConfirmContractDayReminder',
    for: 'candidate',
    due: (nego) => addHours(stop(nego), 24),
    isNeeded: (nego) => nego.job.contract === 'Freelance' && isHired(nego) && isUnfinished(nego),
  },
  {
    name: 'GiveFeedbackToCandidateReminder',
    for: 'customer',
    due: (nego) => addHours(stop(nego), 24),
    isNeeded: (nego) =>
      isTemp(nego) && isHired(nego) && (isUnfinished(nego) || nego.hire.status === HireStatus.ClockedOut),
  },
  {
    name: 'GiveRatingToCandidate',
    for: 'customer',
    due: (nego) => addHours(stop(nego), 48),
    isNeeded: (nego) => isTemp(nego) && isHired(nego) && isConfirmed(nego) && !nego.hire.byCustomer,
  },
  {
    name: 'GiveFeedbackToCustomerReminder',
    for: 'candidate',
    due: (nego) => addHours(stop(nego), 48),
    isNeeded: (nego) => isTemp(nego) && isHired(nego) && isConfirmed(nego) && !nego.hire.byCandidate,
  },
];

/** Whatever was due before the world began has been said and read. */
export function remind(world: World): void {
  const now = world.clock.now();
  for (const nego of world.jobs.negotiations) {
    if (!nego.terms) continue;
    for (const { name, for: role, due, isNeeded } of reminders) {
      const moment = due(nego);
      if (!moment || moment > now || moment <= world.beganAt || !isNeeded(nego, world)) continue;
      const person = role === 'customer' ? nego.job.customer : nego.candidate;
      if (!noticeOf(world, name, nego)) tell(world, person, name, nego);
    }
  }
}

/** Nobody has to agree that a job day falls away. */
const isCalledOff = ({ job, status }: Negotiation) =>
  job.type === JobType.Jobday && status === NegoStatus.CancelRequest;

/** Whether somebody has never worked for this company before. */
function isFirstThere(nego: Negotiation, { jobs }: World): boolean {
  const known = jobs.ofCandidate(nego.candidate).filter(isHired);
  return known.every((one) => one.job.customer !== nego.job.customer || start(one) >= start(nego));
}
