import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import type { Call } from '../call';
import type { Area } from './area';

interface Answer {
  readonly customerId: number;
  readonly requests: readonly { readonly id: number; readonly accepted: boolean }[];
}

export const availabilityRequests: Area = {
  getbycustomer: ({ customerId }: { customerId: number }, call) => {
    const customer = call.world.customer(customerId);
    return {
      availabilityRequests: {
        customerName: customer.company.name,
        customerPicture: call.logo(customer),
        requests: openRequest(customerId, call).slots,
      },
    };
  },

  setcandidateresponse: ({ customerId, requests }: Answer, call) => {
    const request = openRequest(customerId, call);
    for (const slot of request.slots) slot.accepted = requests.some(({ id, accepted }) => id === slot.id && accepted);
    request.isAnswered = true;
  },
};

function openRequest(customerId: number, { candidate, world }: Call) {
  const request = world.availabilityRequests.find(
    (one) => one.customer === customerId && one.candidate === candidate.id && !one.isAnswered,
  );
  if (!request) throw new Refusal(refusals.settled);
  return request;
}
