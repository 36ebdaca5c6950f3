import { InviteWhy } from '#core/common/work/invite-why';
import { NegoStatus } from '#core/common/work/nego-status';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { termsOf, type AutoBackup, type Job, type Negotiation, type Terms } from '../jobs';
import type { Candidate, Customer } from '../people';
import { isFitToStandIn } from '../reputation';
import { isWished } from '../wishes';
import type { World } from '../world';
import { isBusy } from './needs';
import { tell } from './notices';
import { demandFitness, demandPlace, offeredTerms, show, sign } from './offers';

/** Whether the customer wants that for this job, or else in general. */
function wantsStandIn({ customer, details }: Job, world: World): boolean {
  const isOn = details?.autoBackupEnabled ?? world.dossiers.customer(customer.id).hasAutoBackup;
  return isOn && ['BE', 'FR'].includes(customer.country);
}

/** Counts for all jobs, whatever was said when they were made. */
export function switchStandIns(world: World, customer: Customer, isOn: boolean): void {
  world.dossiers.customer(customer.id).hasAutoBackup = isOn;
  for (const job of world.jobs.madeBy(customer))
    Object.assign(job, { details: { ...job.details, autoBackupEnabled: isOn } });
}

/** Looks for somebody else among those who take last-minute jobs, if the customer wants that. Says whether it does. */
export function searchStandIn(world: World, cancelled: Negotiation): boolean {
  const { job, shift } = cancelled;
  if (!wantsStandIn(job, world)) return false;
  // Whoever has stood in before can fall out, too.
  const away = world.jobs.ofShift(shift).filter(({ status }) => status === NegoStatus.CancelledByCandidate);
  const invited = world.jobs
    .matching(job)
    .filter((one) => !away.some(({ candidate }) => candidate === one))
    .filter((one) => world.dossiers.candidate(one.id).hasAutoBackup)
    .filter((one) => isFitToStandIn(one, job, world) && isWished(one, job, world))
    .filter((one) => !isBusy(one, termsOf(cancelled), world));
  const search: AutoBackup = { id: world.newId(), cancelled, status: 'Active', invited };
  world.jobs.autoBackups.push(search);
  for (const one of invited) tell(world, one, 'AutoBackupNewContractCandidate', search);
  if (!invited.length) giveUp(world, search);
  return search.status === 'Active';
}

/** The hours of whoever can't come, for the wage of whoever takes over. */
export function standInTerms(world: World, { cancelled }: AutoBackup, candidate: Candidate): Terms {
  const { job, shift } = cancelled;
  const { at, parts } = termsOf(cancelled);
  return { ...offeredTerms(world, { job, shift, candidate }), at, parts };
}

export function takeOver(world: World, search: AutoBackup, candidate: Candidate): void {
  if (search.status !== 'Active') throw new Refusal(refusals.taken);
  const { job, shift } = search.cancelled;
  const terms = standInTerms(world, search, candidate);
  demandPlace(world, [{ job, shift, candidate, terms }]);
  demandFitness(world, [{ job, shift, candidate, terms }]);
  show(world, job, candidate, InviteWhy.AutoBackup, [shift]);
  const replacement = world.jobs.of(job, candidate).find((nego) => nego.shift === shift)!;
  replacement.terms = terms;
  sign(world, [replacement]);
  replacement.why = InviteWhy.AutoBackup;
  Object.assign(search, { status: 'Filled', replacement });
  tell(world, job.customer, 'AutoBackupAcceptedCustomer', search);
}

export function refuseToStandIn(world: World, search: AutoBackup, candidate: Candidate): void {
  search.invited = search.invited.filter((one) => one !== candidate);
  if (search.status === 'Active' && !search.invited.length) giveUp(world, search);
}

/** The customer looks no further. */
export function closeSearch(search: AutoBackup): void {
  if (search.status === 'Active') search.status = 'Closed';
}

/** The customer has to say how to go on. */
export function giveUp(world: World, search: AutoBackup): void {
  const { cancelled } = search;
  search.status = 'Expired';
  if (cancelled.cancellation) cancelled.cancellation.isSettled = false;
  tell(world, cancelled.job.customer, 'AutoBackupNotFoundCustomer', search);
}
