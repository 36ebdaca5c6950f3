import { joinName } from '#core/common/identity/join-name';
import { isAccepted } from './jobs';
import type { Candidate, Customer } from './people';
import type { World } from './world';

/** The first name that customers read. */
export const callingNameOf = ({ firstName, profile }: Candidate): string => String(profile['callingname'] || firstName);

export const nameFor = (customer: Customer, candidate: Candidate, world: World): string =>
  joinName(callingNameOf(candidate), lastNameFor(customer, candidate, world));

/** Customers read the whole one only of people who work for them. */
export function lastNameFor(customer: Customer, candidate: Candidate, world: World): string {
  const member = world.dossiers.customer(customer.id).pool.find(({ candidateId }) => candidateId === candidate.id);
  const isStaff = member?.type === 'Payroll' || member?.type === 'Employee';
  const { lastName } = candidate;
  const isKnown = isStaff || hasWorkedFor(customer, candidate, world);
  return isKnown ? lastName : lastName && `${lastName.charAt(0)}.`;
}

export const hasWorkedFor = (customer: Customer, candidate: Candidate, { jobs }: World): boolean =>
  jobs.ofCustomer(customer).some((nego) => nego.candidate === candidate && isAccepted(nego) && nego.hire);
