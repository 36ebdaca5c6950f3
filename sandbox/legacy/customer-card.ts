import type { Call } from '../call';
import type { Customer } from '../world/people';
import { distance } from '../world/places';

/** A customer as candidates see it. */
export function customerCard({ id, company }: Customer, call: Call) {
  const [office] = company.locations;
  const logo = call.file(`companies/${company.id}.svg`);
  return {
    id,
    commercialName: company.name,
    city: office.city,
    distance: Math.round(distance(office, call.candidate.address)),
    storyPict1Url: logo,
    storyText: company.about,
    subfunctions: company.subfunctions.map(({ subfunction }) => ({ name: call.say(subfunction.name) })),
  };
}
