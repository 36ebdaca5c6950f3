import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Customer } from '../world/people';
import type { Area } from './area';
import { referralOf } from './customer-record';

/** Candidates and the companies that they follow, or work for first. */
export const candidateLinks: Area = {
  followedcustomers: (_, call) => ({ results: followed(call).map((id) => ({ id })) }),
  followcustomer: ({ customerId }: { customerId: number }, call) => follow(customerId, call),
  unfollowcustomer: ({ customerId }: { customerId: number }, call) => {
    const dossier = call.world.dossiers.candidate(call.candidate.id);
    dossier.followedCustomers = dossier.followedCustomers.filter((id) => id !== customerId);
  },
  makefollowlink: ({ followCode }: { followCode: string }, call) => follow(customerOf(followCode, call).id, call),
};

export const checkFollowLink: Area = {
  checkFollowLink: ({ referral }: { referral: string }, call) => {
    const { id, company } = customerOf(referral, call);
    if (followed(call).includes(id)) return { message: 'link.existed' };
    return { domain: 'customer', customer: { profilecomplete: true, commercialname: company.name } };
  },
};

export const joinPool: Area = {
  makelink: ({ referral }: { referral: string }, call) => {
    const dossier = call.world.dossiers.customer(customerOf(referral, call).id);
    const candidateId = call.candidate.id;
    if (dossier.pool.some((member) => member.candidateId === candidateId)) return;
    dossier.pool.push({ candidateId, type: 'Payroll', origin: null, labelIds: [] });
  },
};

function followed({ world, candidate }: Call): readonly number[] {
  return world.dossiers.candidate(candidate.id).followedCustomers;
}

function follow(customerId: number, call: Call): void {
  if (!followed(call).includes(customerId))
    call.world.dossiers.candidate(call.candidate.id).followedCustomers.push(customerId);
}

function customerOf(code: string, { world }: Call): Customer {
  const customer = world.customers.find((one) => [referralOf(one), `POOL${one.id}`].includes(code));
  if (!customer) throw new Refusal('There is no such code.');
  return customer;
}
