import type { ApiPoolMember } from '#api/core/models/customers';
import { CustomerLinkOrigin } from '#core/common/work/customer-kinds';
import type { Call } from '../call';
import type { Customer } from '../world/people';
import type { World } from '../world/world';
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
  makelink: ({ referral, origin }: { referral: string; origin?: string }, { candidate, world }) => {
    const [name] = Object.entries(CustomerLinkOrigin).find(([, letter]) => letter === origin) ?? [];
    enterPool(candidate.id, findByReferral(referral, world.customers), world, name as PoolOrigin);
  },
};

type PoolOrigin = ApiPoolMember['origin'];

export function enterPool(candidateId: number, { id }: Customer, { dossiers }: World, origin: PoolOrigin = null): void {
  const { pool } = dossiers.customer(id);
  if (pool.some((member) => member.candidateId === candidateId)) return;
  pool.push({ candidateId, type: 'Payroll', origin, labelIds: [] });
}

function followed({ world, candidate }: Call): readonly number[] {
  return world.dossiers.candidate(candidate.id).followedCustomers;
}

function follow(customerId: number, call: Call): void {
  if (!followed(call).includes(customerId))
    call.world.dossiers.candidate(call.candidate.id).followedCustomers.push(customerId);
}
