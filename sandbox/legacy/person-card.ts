import { CandidateType } from '#core/common/work/candidate-type';
import type { Call } from '../call';
import { statuteOf } from '../world/jobs';
import type { Candidate, Customer } from '../world/people';
import { isHired } from '../world/work/days';

/** A candidate as a customer sees them everywhere. */
export function toPerson(candidate: Candidate, customer: Customer, call: Call) {
  const { id, firstName, lastName } = candidate;
  const picture = call.portrait(candidate);
  const member = call.world.dossiers.customer(customer.id).pool.find(({ candidateId }) => candidateId === id);
  const known = call.world.jobs.ofCustomer(customer).some((nego) => nego.candidate === candidate && isHired(nego));
  return {
    id,
    firstname: firstName,
    lastname: lastName,
    callingname: firstName,
    aboutpicturl: picture,
    aboutpicttinyurl: picture,
    statute: statuteOf(candidate),
    type: CandidateType[member?.type ?? 'None'],
    hascontractwithcust: known,
  };
}
