import type { Call } from '../call';
import type { Customer } from '../world/people';
import { kilometresTo } from '../world/wishes';

/** A customer as candidates see it. */
export function customerCard(customer: Customer, call: Call) {
  const { id, company } = customer;
  const [office] = company.locations;
  return {
    id,
    commercialName: company.name,
    city: office.city,
    distance: Math.round(kilometresTo(call.candidate, office, call.world)),
    storyPict1Url: call.logo(customer),
    storyText: company.about,
    subfunctions: company.subfunctions.map(({ subfunction }) => ({ name: call.say(subfunction.name) })),
  };
}
