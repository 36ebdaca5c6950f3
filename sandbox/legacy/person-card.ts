import { CandidateType } from '#core/common/work/candidate-type';
import type { Call } from '../call';
import { statuteOf } from '../world/jobs';
import { callingNameOf, hasWorkedFor } from '../world/names';
import type { Candidate, Customer } from '../world/people';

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
