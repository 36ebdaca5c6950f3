import type { Call } from '../call';
import type { Area } from './area';
import { customerCard } from './customer-card';
import { findByReferral } from './customer-record';

/** Candidates and the companies that they follow, or work for first. */
export const candidateLinks: Area = {
  followedcustomers: (_, call) => ({
    results: followed(call).map((id) => customerCard(call.world.customer(id), call)),
  }),
  followcustomer: ({ customerId }: { customerId: number }, call) => follow(customerId, call),
  unfollowcustomer: ({ customerId }: { customerId: number }, call) => {
    const dossier = call.world.dossiers.candidate(call.candidate.id);
    dossier.followedCustomers = dossier.followedCustomers.filter((id) => id !== customerId);
  },
  makefollowlink: ({ followCode }: { followCode: string }, call) =>
    follow(findByReferral(followCode, call.world.customers).id, call),
};

export const checkFollowLink: Area = {
  checkFollowLink: ({ referral }: { referral: string }, call) => {
    const { id, company } = findByReferral(referral, call.world.customers);
    if (followed(call).includes(id)) return { message: 'link.existed' };
    return { domain: 'customer', customer: { profilecomplete: 'Y', commercialname: company.name } };
  },
};

export const joinPool: Area = {
  makelink: ({ referral }: { referral: string }, call) => {
    const dossier = call.world.dossiers.customer(findByReferral(referral, call.world.customers).id);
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
