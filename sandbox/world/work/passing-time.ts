import { addDays, subHours } from 'date-fns';
import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { stopOf, termsOf } from '../jobs';
import type { World } from '../world';
import { isConfirmed, isHired } from './days';
import { tell } from './notices';
import { remind } from './reminders';
import { giveUp } from './stand-ins';
import { move } from './states';

/** Days from the work to the pay. */
const paymentTime = 7;

/** What happens by itself. It is called before each request, so that everybody sees the world as it is by then. */
export function passTime(world: World): void {
  endOffers(world);
  closeApplications(world);
  payOut(world);
  remind(world);
  approveJobSheets(world);
  for (const contract of world.blanketContracts)
    if (contract.status === 'Offered' && contract.answerBy <= world.clock.now()) contract.status = 'TooLate';
  for (const search of world.jobs.autoBackups)
    if (search.status === 'Active' && world.jobs.hasBegun(termsOf(search.cancelled))) giveUp(world, search);
}

/** The back office needs two hours for a new job sheet. */
function approveJobSheets(world: World): void {
  const due = subHours(world.clock.now(), 2);
  for (const sheet of world.companies.flatMap(({ subfunctions }) => subfunctions))
    if (sheet.state === 'P' && sheet.sentAt && sheet.sentAt <= due) sheet.state = 'A';
}

const open: readonly NegoStatus[] = [NegoStatus.Offered, NegoStatus.Frozen];

function endOffers(world: World): void {
  const now = world.clock.now();
  const late = world.jobs.negotiations.filter(
    ({ status, answerBy }) => status && open.includes(status) && answerBy && answerBy <= now,
  );
  move(world, late, NegoStatus.TooLate);
  for (const nego of late) {
    tell(world, nego.candidate, 'OfferExpiredForCandidate', nego);
    tell(world, nego.job.customer, 'OfferExpiredForCustomer', nego);
  }
}

function closeApplications(world: World): void {
  const { jobs } = world;
  const past = jobs.negotiations.filter(
    (nego) => nego.status === NegoStatus.Interested && jobs.hasBegun(termsOf(nego)),
  );
  move(world, past, NegoStatus.AutoClosed);
}

function payOut(world: World): void {
  const due = addDays(world.clock.now(), -paymentTime);
  for (const invoice of world.invoices) {
    const nego = invoice.negotiation;
    if (!isHired(nego) || !isConfirmed(nego)) continue;
    if (nego.hire.status === HireStatus.Paid || stopOf(termsOf(nego)) > due) continue;
    nego.hire.status = HireStatus.Paid;
    tell(world, nego.candidate, 'EarningsSent', invoice);
  }
}
