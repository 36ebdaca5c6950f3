import { joinName } from '#core/common/identity/join-name';
import { CandidateType } from '#core/common/work/candidate-type';
import type { Call } from '../call';
import { statuteOf } from '../world/jobs';
import type { Candidate, Customer } from '../world/people';
import { isHired } from '../world/work/days';
import type { World } from '../world/world';

/** A candidate as a customer sees them everywhere. */
export function toPerson(candidate: Candidate, customer: Customer, call: Call) {
  const { id, firstName, lastName } = candidate;
  const picture = call.portrait(candidate);
  const member = call.world.dossiers.customer(customer.id).pool.find(({ candidateId }) => candidateId === id);
  const isBanned = call.world.jobs.isBanned(candidate, customer);
  return {
    id,
    firstname: firstName,
    lastname: lastName,
    callingname: callingNameOf(candidate),
    aboutpicturl: picture,
    aboutpicttinyurl: picture,
    statute: statuteOf(candidate),
    type: CandidateType[member?.type ?? (isBanned ? 'Ban' : 'None')],
    hascontractwithcust: hasWorkedFor(customer, candidate, call.world),
  };
}

/** The first name that customers read. */
export const callingNameOf = ({ firstName, profile }: Candidate): string => String(profile['callingname'] || firstName);

/** Customers read the whole last name only of people who work for them. */
export function nameFor(customer: Customer, candidate: Candidate, world: World): string {
  const member = world.dossiers.customer(customer.id).pool.find(({ candidateId }) => candidateId === candidate.id);
  const isStaff = member?.type === 'Payroll' || member?.type === 'Employee';
  const { lastName } = candidate;
  const isKnown = isStaff || hasWorkedFor(customer, candidate, world);
  return joinName(callingNameOf(candidate), isKnown ? lastName : lastName && `${lastName.charAt(0)}.`);
}

const hasWorkedFor = (customer: Customer, candidate: Candidate, { jobs }: World): boolean =>
  jobs.ofCustomer(customer).some((nego) => nego.candidate === candidate && isHired(nego));
