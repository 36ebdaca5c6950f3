import { isFavorite } from './customer-dossier';
import type { Job } from './jobs';
import type { Candidate } from './people';
import { distance } from './places';
import type { World } from './world';

/** Whether a job is near enough to a place from which somebody leaves, and at a company that they want to hear of. */
export function isWished(
  candidate: Candidate,
  { customer, address }: Pick<Job, 'customer' | 'address'>,
  { atlas, dossiers }: World,
): boolean {
  const { followedCustomers, locations } = dossiers.candidate(candidate.id);
  const isLiked = isFavorite(dossiers.customer(customer.id), candidate.id);
  const companies = candidate.profile['custexclusivenoti'];
  if (companies === 'F' && !isLiked) return false;
  if (companies === 'L' && !isLiked && !followedCustomers.includes(customer.id)) return false;
  return locations.some(({ radius, street, zipcode }, index) => {
    const place = index ? atlas.locate({ street, zipcode }) : candidate.address;
    return !!place && distance({ ...candidate.address, ...place }, address) <= radius;
  });
}
