import type { ApiPoolMember } from '#api/core/models/customers';
import type { Call } from '../call';
import { pdf } from '../files/pdf';
import { takeIn } from '../world/customer-dossier';
import { reach } from '../world/places';
import { kilometresTo } from '../world/wishes';
import type { RestHandlers } from './handlers';

/** The people that a customer likes to work with. */
export const customerPool: RestHandlers = {
  customerPoolGetPool: ({ id }, { world }) => world.dossiers.customer(id).pool,
  customerPoolGetPoolSuggestions: ({ id }, { world }) => {
    const customer = world.customer(id);
    const [office] = customer.company.locations;
    const members = world.dossiers.customer(id).pool.map(({ candidateId }) => candidateId);
    return world.candidates
      .filter((candidate) => !members.includes(candidate.id) && !world.jobs.isBanned(candidate, customer))
      .map((candidate) => ({ candidateId: candidate.id, distance: Math.round(kilometresTo(candidate, office, world)) }))
      .filter(({ distance }) => distance <= reach);
  },
  customerPoolAddFavoriteCandidateToPool: ({ id, candidateid }, call) =>
    add(id, [Number(candidateid)], 'Favorite', call),
  customerPoolAddPotentialCandidateToPool: ({ id, candidateid }, call) =>
    add(id, [Number(candidateid)], 'Potential', call),
  customerPoolAddPotentialCandidatesToPool: ({ id, addMultiplePotentialPoolCandidatesRequest: given }, call) =>
    add(id, given?.candidateIds ?? [], 'Potential', call),
  customerPoolConvertToFavorite: ({ id, candidateid }, call) => add(id, [Number(candidateid)], 'Favorite', call),
  customerPoolImport: ({ id, sourcecustomerid }, call) => {
    const { pool } = call.world.dossiers.customer(sourcecustomerid);
    for (const { candidateId, type } of pool) add(id, [candidateId], type, call);
  },
  customerPoolDeletePoolCandidate: ({ id, candidateid }, { world }) => {
    const dossier = world.dossiers.customer(id);
    dossier.pool = dossier.pool.filter(({ candidateId }) => candidateId !== Number(candidateid));
  },

  /** Somebody will call about it. */
  customerPoolDoPoolAdvice: ({ id }, { now, world }) => {
    world.dossiers.customer(id).poolAdviceAskedAt = now;
  },

  customerPoolSettingsGetPoolSettings: ({ customerid }, { world }) => world.dossiers.customer(customerid).poolSettings,
  customerPoolSettingsUpdatePoolSettings: ({ customerid, ...given }, call) =>
    set(customerid, given.customerPoolSettingsUpdatePoolSettingsRequest ?? {}, call),
  customerPoolSettingsEnableProactivePoolbuilding: ({ customerid }, call) =>
    set(customerid, { proactivePoolBuilding: true }, call),
  customerPoolSettingsDisableProactivePoolbuilding: ({ customerid }, call) =>
    set(customerid, { proactivePoolBuilding: false }, call),

  customerPoolInvitesGetInviteLinks: ({ customer, source }, { sandbox }) => {
    const referralCode = `POOL${customer}`;
    const link = `${sandbox.address}/appurl/invitepool-${referralCode}?utm_medium=${encodeURIComponent(source)}`;
    return { referralCode, link, qr: link };
  },
  customerPoolInvitesGetInvitePrintPage: ({ customer }, call) =>
    pdf(
      call.world.customer(customer).company.name,
      `${call.say({ en: 'Your code:', nl: 'Je code:', fr: 'Votre code :', de: 'Ihr Code:' })} POOL${customer}`,
    ),
};

function add(id: number | string, candidates: readonly number[], type: ApiPoolMember['type'], { world }: Call): void {
  for (const candidate of candidates) takeIn(world.dossiers.customer(id), candidate, type);
}

function set(id: number | string, change: object, { world }: Call): void {
  Object.assign(world.dossiers.customer(id).poolSettings, change);
}
