import { isDeepStrictEqual } from 'node:util';
import { HireStatus } from '#core/common/work/hire-status';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { CanLeadToContract, NegoStatus } from '#core/common/work/nego-status';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { isFavorite } from '../customer-dossier';
import {
  byStart,
  firstOfEachJob,
  isPromised,
  isShortNotice,
  termsOf,
  type AutoBackup,
  type Hours,
  type Job,
  type JobShift,
  type Negotiation,
} from '../jobs';
import type { Candidate } from '../people';
import type { World } from '../world';
import { isHired, isUnfinished } from './days';
import { bill } from './invoices';
import { hoursText } from './facts';
import { cancelInterview, isToCome } from './interviews';
import { isBusy } from './needs';
import { tell } from './notices';
import { canBeOffered, closeSearches, drawUp, endLateOffers, invite, offeredTerms, suitedFor } from './offers';
import { closeSearch, giveUp, searchStandIn } from './stand-ins';
import { demand, demandBeforeStart, demandPlan, move } from './states';

const { Accepted, AutoClosed, CancelledByCandidate, CancelledByCustomer, CancelRequest } = NegoStatus;
const { ChangeRequest, Interested, Offered } = NegoStatus;

/** Other hours than agreed need the candidate's consent. Before there is a contract, they simply hold. */
export function askForHours(world: World, nego: Negotiation, { at, parts }: Hours): void {
  demand([nego], Interested, Offered, Accepted);
  const { job, shift } = nego;
  if (at !== shift.at) return editPlan(world, job, shift, { at, parts, nr: shift.nr });
  demandBeforeStart([nego], world);
  demandPlan([{ at, parts }], world);
  if (nego.status !== Accepted) {
    nego.terms = { ...offeredTerms(world, nego), at, parts };
    tellOfHours(world, nego);
    return;
  }
  nego.change = { at, parts };
  move(world, [nego], ChangeRequest);
  tell(world, nego.candidate, 'CustomerEditedShiftCandidate', nego);
}

export function answerHours(world: World, nego: Negotiation, isAgreed: boolean): void {
  demand([nego], ChangeRequest);
  if (isAgreed && isBusy(nego.candidate, nego.change!, world, nego)) throw new Refusal(refusals.worksThen);
  if (isAgreed) moveHours(nego, nego.change!);
  nego.change = undefined;
  move(world, [nego], Accepted);
  tell(world, nego.job.customer, isAgreed ? 'EditShiftAccepted' : 'EditShiftDeclined', nego);
}

/** A shift for one person moves with them in the customer's calendar. */
function moveHours(nego: Negotiation, hours: Hours): void {
  nego.terms = { ...termsOf(nego), ...hours };
  if (nego.shift.nr === 1) Object.assign(nego.shift, hours);
}

/** Belgian customers can declare later hours while the work goes on. */
export function canProlong(nego: Negotiation, { jobs }: World): boolean {
  const terms = termsOf(nego);
  return (
    nego.job.customer.country === 'BE' &&
    isHired(nego) &&
    isUnfinished(nego) &&
    jobs.hasBegun(terms) &&
    !jobs.isOver(terms)
  );
}

/** Until minutes of the shift's day; above 1440 it is the next. */
export function prolong(world: World, nego: Negotiation, until: number): void {
  if (!canProlong(nego, world)) throw new Refusal(refusals.cantProlong);
  const terms = termsOf(nego);
  const parts = terms.parts.toSorted((one, other) => one.start - other.start);
  const last = parts.pop()!;
  if (until <= last.stop) throw new Refusal(refusals.laterEnd);
  const longer = [...parts, { ...last, stop: until }];
  if (isBusy(nego.candidate, { at: terms.at, parts: longer }, world, nego)) throw new Refusal(refusals.worksAlready);
  moveHours(nego, { at: terms.at, parts: longer });
  tell(world, nego.candidate, 'JobChanged', { nego, text: hoursText(longer) });
}

const agreed = [Accepted, ChangeRequest] as const;

/** Whether the customer can still ask for it. */
export const canBeCalledOff = (nego: Negotiation, { jobs }: World): boolean =>
  agreed.some((one) => one === nego.status) && !jobs.hasBegun(termsOf(nego));

/** The customer asks to call off what was agreed. */
export function askToCancel(world: World, negotiations: readonly Negotiation[], reason: string): void {
  demand(negotiations, ...agreed);
  demandBeforeStart(negotiations, world);
  move(world, negotiations, CancelRequest);
  const cancellation = { reason, isSettled: true };
  for (const nego of negotiations) {
    nego.change = undefined;
    nego.cancellation = cancellation;
    tell(world, nego.candidate, 'CancelShiftTask', nego);
  }
}

export function answerCancellation(world: World, nego: Negotiation, isAgreed: boolean): void {
  demand([nego], CancelRequest);
  if (isAgreed) {
    demandBeforeStart([nego], world);
    const { contract, customer } = nego.job;
    // French temps are paid for a day that is called off late. It counts when the company asked: then it read the cost.
    if (contract === 'Interim' && customer.country === 'FR' && isShortNotice(termsOf(nego), nego.since))
      bill(world, nego);
    callOff(world, nego);
  } else {
    nego.cancellation = undefined;
    move(world, [nego], Accepted);
  }
  tell(world, nego.job.customer, isAgreed ? 'CancelShiftAccept' : 'CancelShiftDeclined', nego);
}

/** Nobody signs for a place that was taken until now. The customer can still offer it. */
function callOff(world: World, nego: Negotiation): void {
  if (world.jobs.isFull(nego.shift)) nego.shift.isGivenUp = true;
  end(world, [nego], CancelledByCustomer);
}

/** The customer no longer asks for other hours or to cancel. */
export function takeBack(world: World, nego: Negotiation): void {
  demand([nego], ChangeRequest, CancelRequest);
  nego.change = undefined;
  nego.cancellation = undefined;
  move(world, [nego], Accepted);
}

/** A job day goes as the company wants: candidates are told so, and needn't agree. */
export function letHappen(world: World, nego: Negotiation): void {
  demand([nego], ChangeRequest, CancelRequest);
  if (nego.status === CancelRequest) {
    callOff(world, nego);
    tell(world, nego.candidate, 'CustomerCanceledShiftForceCandidate', nego);
    return;
  }
  moveHours(nego, nego.change!);
  nego.change = undefined;
  move(world, [nego], Accepted);
  tell(world, nego.candidate, 'JobChanged', { nego, text: hoursText(termsOf(nego).parts) });
}

/** The candidate can't come. */
export function cancel(world: World, negotiations: readonly Negotiation[], reason: string): void {
  demand(negotiations, Accepted, ChangeRequest, CancelRequest);
  demandBeforeStart(negotiations, world);
  end(world, negotiations, CancelledByCandidate);
  for (const nego of negotiations) {
    nego.cancellation = { reason, isSettled: false };
    tell(world, nego.job.customer, 'CustomerJobCanceled', nego);
    nego.cancellation.isSettled = searchStandIn(world, nego);
  }
}

/** Whom the customer wants to ask instead: "Y" is everybody, "F" the favourites, "N" nobody. */
export function searchAgain(world: World, cancelled: readonly Negotiation[], whom: 'Y' | 'F' | 'N'): void {
  for (const nego of cancelled) {
    const { cancellation, job } = nego;
    if (cancellation) cancellation.isSettled = true;
    if (whom === 'N') {
      giveUpPlace(world, nego);
      continue;
    }
    wantPlace(world, nego);
    job.isOpen = true;
    const closed = world.jobs.negotiations.filter((nego) => nego.job === job && nego.status === AutoClosed);
    for (const nego of closed) nego.status = undefined;
    const dossier = world.dossiers.customer(job.customer.id);
    const suited = suitedFor(world, job);
    job.isForAll ||= whom === 'Y';
    // Who works on one of the days can come on the others.
    const isFree = (one: Candidate, hours: Hours) => !isBusy(one, hours, world);
    invite(world, job, whom === 'F' ? suited.filter(({ id }) => isFavorite(dossier, id)) : suited, isFree);
  }
}

/** The customer wants no stand-in any more, and nobody else either. */
export function stopSearch(world: World, search: AutoBackup): void {
  if (search.status !== 'Active') return;
  closeSearch(search);
  giveUpPlace(world, search.cancelled);
}

/** One person fewer is needed, unless the customer has offered the place to somebody already. */
function giveUpPlace(world: World, { cancellation, shift }: Negotiation): void {
  const next = world.jobs.ofShift(shift).filter((nego) => isPromised(nego) || nego.status === Offered);
  if (!cancellation || cancellation.isPlaceGivenUp || next.length >= shift.nr) return;
  cancellation.isPlaceGivenUp = true;
  if (shift.nr > 1) shift.nr--;
  else shift.isGivenUp = true;
  endLateOffers(world, shift);
}

function wantPlace({ jobs }: World, { cancellation, shift }: Negotiation): void {
  if (shift.isGivenUp) {
    // Wanted again are this place and those for which the customer has still to answer, or waits for a stand-in.
    const unanswered = jobs
      .ofShift(shift)
      .filter((one) => one.status === CancelledByCandidate && one.cancellation?.isSettled === false);
    const searches = jobs.autoBackups.filter((one) => one.cancelled.shift === shift && one.status === 'Active');
    const wanted = jobs.accepted(shift).length + unanswered.length + searches.length + 1;
    Object.assign(shift, { isGivenUp: false, nr: Math.min(shift.nr, wanted) });
  } else if (cancellation?.isPlaceGivenUp) shift.nr++;
  if (cancellation) cancellation.isPlaceGivenUp = false;
}

/** The shift goes, and all who were asked hear that they needn't come. Who has accepted has a say in that. */
export function dropShift(world: World, { shifts }: Job, shift: JobShift): void {
  if (world.jobs.ofShift(shift).some(isPromised)) throw new Refusal(refusals.dayPromised);
  const open = world.jobs.ofShift(shift).filter(couldBeOffered);
  const told = open.filter(({ status }) => status === Offered || status === Interested);
  end(world, open, CancelledByCustomer);
  closeSearches(world, shift);
  for (const nego of told) tell(world, nego.candidate, 'CustomerCanceledShiftForceCandidate', nego);
  shifts.splice(shifts.indexOf(shift), 1);
}

/** Also to somebody who has said no before, or was turned away. */
const couldBeOffered = ({ status }: Negotiation): boolean => canBeOffered.some((one) => one === status);

function end(world: World, negotiations: readonly Negotiation[], status: NegoStatus): void {
  const letter = status === CancelledByCandidate ? HireStatus.CancelledByCandidate : HireStatus.CancelledByCustomer;
  for (const { hire, job, shift } of negotiations) {
    if (hire) hire.status = letter;
    // Regular work is planned for one person. Others come in only where the company wants somebody instead.
    if (job.regular) shift.isGivenUp = true;
  }
  move(world, negotiations, status);
}

/** Whether a plan has other hours, and not just room for more or fewer people. */
export const isMoved = (shift: Hours, { at, parts }: Hours): boolean =>
  shift.at !== at || !isDeepStrictEqual(shift.parts, parts);

/** What the customer plans for those still to come. Agreed hours stay, and with them the day; an offer follows the plan. */
export function editPlan(world: World, { shifts }: Job, shift: JobShift, plan: Omit<JobShift, 'id'>): void {
  const { at, parts } = plan;
  if (plan.nr < world.jobs.accepted(shift).length) throw new Refusal(refusals.moreAccepted);
  if (at !== shift.at && world.jobs.ofShift(shift).some(isPromised)) throw new Refusal(refusals.dayPromised);
  const hasNewHours = isMoved(shift, plan);
  if (hasNewHours) demandPlan([plan], world);
  if (plan.nr !== shift.nr) shift.isGivenUp = false;
  Object.assign(shift, plan);
  shifts.sort(byStart);
  endLateOffers(world, shift);
  if (!hasNewHours) return;
  for (const nego of world.jobs.ofShift(shift)) {
    const { status, terms } = nego;
    if (terms && couldBeOffered(nego)) nego.terms = { ...terms, at, parts };
    if (status === Offered || status === Interested) tellOfHours(world, nego);
  }
  // Whoever is asked to stand in has read the old hours.
  for (const search of world.jobs.autoBackups)
    if (search.status === 'Active' && search.cancelled.shift === shift) giveUp(world, search);
}

/** Whoever has an offer gets new time to answer, but none beyond the new start. */
function tellOfHours(world: World, nego: Negotiation): void {
  if (nego.status === Offered) drawUp(world, nego);
  tell(world, nego.candidate, 'JobChanged', { nego, text: hoursText(termsOf(nego).parts) });
}

/**
 * The work, as far as it doesn't concern the days. People needn't hear of more than another place, and where somebody
 * has agreed to come, it stays.
 */
export function editJob(world: World, job: Job, work: Partial<Job>): void {
  const text = placeText({ ...job, ...work });
  const isElsewhere = text !== placeText(job);
  const people = world.jobs.negotiations.filter((nego) => nego.job === job);
  if (isElsewhere && people.some(isPromised)) throw new Refusal(refusals.placePromised);
  Object.assign(job, work);
  if (!isElsewhere) return;
  const concerned = people.filter(({ status }) => status && CanLeadToContract.includes(status));
  for (const nego of firstOfEachJob(concerned)) tell(world, nego.candidate, 'JobChanged', { nego, text });
}

const placeText = ({ customer, address: { street, number, bus, city } }: Job) =>
  formatAddressOneLine({ street, number, bus, city }, customer.country === 'FR');

/** Nobody new is found for it, and applicants needn't wait. Offers and contracts stay. */
export function closeJob(world: World, job: Job): void {
  job.isOpen = false;
  const applications = world.jobs.negotiations.filter((nego) => nego.job === job && nego.status === Interested);
  move(world, applications, AutoClosed);
  for (const nego of firstOfEachJob(applications)) tell(world, nego.candidate, 'CandidateJobRemoved', nego);
}

/** Only what nobody has agreed to or still thinks about can go. */
export function deleteJob(world: World, job: Job): void {
  const { list, meetings, negotiations } = world.jobs;
  if (negotiations.some((nego) => nego.job === job && (isPromised(nego) || nego.status === Offered)))
    throw new Refusal(refusals.jobInUse);
  closeJob(world, job);
  for (const shift of job.shifts) closeSearches(world, shift);
  const open = negotiations.filter((nego) => nego.job === job && couldBeOffered(nego));
  move(world, open, AutoClosed);
  for (const meeting of meetings)
    if (meeting.job === job && isToCome(meeting, world)) cancelInterview(world, meeting, 'K');
  list.splice(list.indexOf(job), 1);
}
