import { startOfMonth, subMonths } from 'date-fns';
import { NegoStatus } from '#core/common/work/nego-status';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { isAccepted, startOf, stopOf, termsOf, type Negotiation } from '../jobs';
import type { Candidate, Customer, Person } from '../people';
import type { World } from '../world';
import { closeJob } from './changes';
import { isHired } from './days';
import { answerInterview, cancelInterview, isToCome } from './interviews';
import { decline, revoke, turnDown } from './offers';
import {
  answerRegularInvite,
  answerRegularOffer,
  closeRegularVacancy,
  revokeRegularOffer,
  runningContracts,
} from './regular';
import { closeSearch, refuseToStandIn } from './stand-ins';

/**
 * Somebody deletes the account: nobody waits for them any more, and no list offers them. What they have worked stays,
 * and keeps their name.
 */
export function leave(world: World, person: Person): void {
  if (hasWork(world, person)) throw new Refusal(refusals.workPlanned);
  if (person.role === 'candidate') leaveCompanies(world, person);
  else leaveCandidates(world, person);
  world.remove(person);
}

/** Whether there is work that keeps an account: still to come, or done not long ago. */
export function hasWork(world: World, person: Person): boolean {
  const now = world.clock.now();
  if (person.role === 'customer') return hasWorkSince(world, person, subMonths(now, 1));
  const days = world.jobs.ofCandidate(person).filter(isAccepted);
  return runningContracts(person, world).length > 0 || days.some((nego) => stopOf(termsOf(nego)) >= startOfMonth(now));
}

/** Contracts since then, regular work that goes on, and jobs to come that somebody may still take. */
export function hasWorkSince(world: World, customer: Customer, moment: Date): boolean {
  const { clock, jobs } = world;
  return (
    runningContracts(customer, world).length > 0 ||
    jobs.ofCustomer(customer).some((nego) => isHired(nego) && stopOf(termsOf(nego)) > moment) ||
    jobs.madeBy(customer).some(({ isOpen, shifts }) => isOpen && shifts.some((shift) => startOf(shift) > clock.now()))
  );
}

/** The customer never wants to see somebody again. Who was in the pool leaves it: its members are always welcome. */
export function ban(world: World, { job, candidate }: Negotiation): void {
  const dossier = world.dossiers.customer(job.customer.id);
  dossier.banned.add(candidate.id);
  dossier.pool = dossier.pool.filter(({ candidateId }) => candidateId !== candidate.id);
  for (const search of world.jobs.autoBackups)
    if (search.cancelled.job.customer === job.customer && search.invited.includes(candidate))
      refuseToStandIn(world, search, candidate);
}

function leaveCompanies(world: World, candidate: Candidate): void {
  const { blanketContracts, blanketVacancies, jobs } = world;
  const own = jobs.ofCandidate(candidate);
  settle(own, offered, (offers) => decline(world, offers));
  settle(own, [NegoStatus.Interested], (applications) => turnDown(world, applications));
  for (const search of jobs.autoBackups)
    if (search.invited.includes(candidate)) refuseToStandIn(world, search, candidate);
  for (const meeting of jobs.meetings)
    if (meeting.candidate === candidate && isToCome(meeting, world)) answerInterview(world, meeting, 'D');
  for (const application of blanketVacancies.flatMap(({ applications }) => applications))
    if (application.candidate === candidate && application.status === 'Interested')
      answerRegularInvite(world, application, false);
  for (const contract of blanketContracts)
    if (contract.candidate === candidate && contract.status === 'Offered')
      answerRegularOffer(world, contract, 'Declined');
  for (const { id } of world.customers) {
    const dossier = world.dossiers.customer(id);
    dossier.pool = dossier.pool.filter(({ candidateId }) => candidateId !== candidate.id);
  }
}

function leaveCandidates(world: World, customer: Customer): void {
  const { blanketContracts, blanketVacancies, jobs } = world;
  for (const job of jobs.madeBy(customer)) closeJob(world, job);
  const own = jobs.ofCustomer(customer);
  settle(own, offered, (offers) => revoke(world, offers));
  for (const search of jobs.autoBackups) if (search.cancelled.job.customer === customer) closeSearch(search);
  for (const meeting of jobs.meetings)
    if (meeting.job.customer === customer && isToCome(meeting, world)) cancelInterview(world, meeting, 'K');
  for (const vacancy of blanketVacancies) if (vacancy.customer === customer) closeRegularVacancy(world, vacancy);
  for (const contract of blanketContracts)
    if (contract.customer === customer && contract.status === 'Offered') revokeRegularOffer(world, contract);
  for (const request of world.availabilityRequests) if (request.customer === customer.id) request.isAnswered = true;
  for (const { id } of world.candidates) {
    const dossier = world.dossiers.candidate(id);
    dossier.followedCustomers = dossier.followedCustomers.filter((one) => one !== customer.id);
  }
}

/** With those that only wait for a certificate. */
const offered = [NegoStatus.Offered, NegoStatus.Frozen];

/** A step refuses when there is nothing to do. */
function settle(
  own: readonly Negotiation[],
  statuses: readonly NegoStatus[],
  step: (open: readonly Negotiation[]) => void,
): void {
  const open = own.filter(({ status }) => status && statuses.includes(status));
  if (open.length) step(open);
}
