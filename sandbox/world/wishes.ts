import { isFavorite } from './customer-dossier';
import type { Job } from './jobs';
import type { Candidate } from './people';
import { distance, type Address } from './places';
import type { World } from './world';

/** Whether a job is near enough to a place from which somebody leaves, and at a company that they want to hear of. */
export function isWished(
  candidate: Candidate,
  { customer, address }: Pick<Job, 'customer' | 'address'>,
  world: World,
): boolean {
  const { dossiers } = world;
  const { followedCustomers } = dossiers.candidate(candidate.id);
  const isLiked = isFavorite(dossiers.customer(customer.id), candidate.id);
  const companies = candidate.profile['custexclusivenoti'];
  if (companies === 'F' && !isLiked) return false;
  if (companies === 'L' && !isLiked && !followedCustomers.includes(customer.id)) return false;
  return waysTo(candidate, address, world).some(({ kilometres, radius }) => kilometres <= radius);
}

/** From home and from each other place from which somebody goes to work. */
function waysTo(candidate: Candidate, address: Address, { atlas, dossiers }: World) {
  return dossiers.candidate(candidate.id).locations.flatMap(({ radius, street, zipcode }, index) => {
    const place = index ? atlas.locate({ street, zipcode }) : candidate.address;
    return place ? [{ radius, kilometres: distance({ ...candidate.address, ...place }, address) }] : [];
  });
}

/** The shortest of them. */
export const kilometresTo = (candidate: Candidate, address: Address, world: World): number =>
  Math.min(...waysTo(candidate, address, world).map(({ kilometres }) => kilometres));
