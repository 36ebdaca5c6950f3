import { NegoStatus } from '#core/common/work/nego-status';
import type { Negotiation } from '../jobs';
import type { Candidate, Customer, Person } from '../people';
import type { World } from '../world';
import { closeJob } from './changes';
import { answerInterview, cancelInterview, isToCome } from './interviews';
import { decline, revoke, turnDown } from './offers';
import {
  answerRegularInvite,
  answerRegularOffer,
  closeRegularVacancy,
  endRegularWork,
  revokeRegularOffer,
  runningContracts,
} from './regular';
import { closeSearch, refuseToStandIn } from './stand-ins';

/**
 * Somebody deletes the account: nobody waits for them any more, and no list offers them. What they have worked stays,
 * and keeps their name.
 */
export function leave(world: World, person: Person): void {
  if (person.role === 'candidate') leaveCompanies(world, person);
  else leaveCandidates(world, person);
  for (const contract of runningContracts(person, world)) endRegularWork(contract, world);
  world.remove(person);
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
