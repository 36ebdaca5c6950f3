import { CandidateType } from '#core/common/work/candidate-type';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { noPreferences, takeIn, type FavoritePreferences } from '../world/customer-dossier';
import { workedHours } from '../world/jobs';
import { nameFor } from '../world/names';
import { lowestWage } from '../world/pay';
import type { Candidate } from '../world/people';
import { isHired } from '../world/work/days';
import type { Area } from './area';
import { findByReferral } from './customer-record';
import { toPerson } from './person-card';
import { toSeenCandidate } from './seen-candidate';

/** The people whom a customer knows, with what was agreed with each of them. */
export const customerFavorites: Area = {
  favorites: ({ searchtext, limitsearch }: { searchtext: string; limitsearch: boolean }, call) => {
    const { pool } = call.world.dossiers.customer(call.customer.id);
    const favorites = pool
      .filter(({ type }) => type !== 'Potential')
      .map(({ candidateId }) => call.world.candidate(candidateId))
      .filter((candidate) =>
        nameFor(call.customer, candidate, call.world).toLowerCase().includes(searchtext.trim().toLowerCase()),
      );
    return {
      favorites: favorites.slice(0, limitsearch ? 50 : undefined).map((one) => toFavorite(one, call)),
      totalfavs: favorites.length,
    };
  },
  favoritedetail: ({ link }: { link: number }, call) => ({ candidate: toFavorite(call.world.candidate(link), call) }),
  candidatedetail: ({ candidate }: { candidate: number }, call) => ({
    candidate: toFavorite(call.world.candidate(candidate), call),
  }),

  savefavoritedetail: ({ link, type, labels, ...given }: SentFavorite, call) => {
    const dossier = call.world.dossiers.customer(call.customer.id);
    const member = dossier.pool.find(({ candidateId }) => candidateId === link);
    if (!member) throw new Refusal(refusals.notInPool);
    if (given.rgph && given.rgph < lowestWage)
      return { status: 'NOK', message: 'CreateJob.validateRgph', gph: lowestWage };
    const kind = (['Favorite', 'Payroll', 'Employee'] as const).find((one) => CandidateType[one] === type);
    const labelIds = labels?.map(({ label }) => label) ?? member.labelIds;
    dossier.pool = dossier.pool.map((one) => (one === member ? { ...one, type: kind ?? one.type, labelIds } : one));
    const known = { ...noPreferences, ...dossier.preferences.get(link) };
    const agreed = Object.entries(known).map(([name, value]) => [name, given[name as keyof typeof known] ?? value]);
    dossier.preferences.set(link, Object.fromEntries(agreed));
    return { candidate: toFavorite(call.world.candidate(link), call) };
  },

  /** Takes in the candidate whose code the customer has typed. */
  makelink: ({ referral }: { referral: string }, call) => {
    const dossier = call.world.dossiers.customer(call.customer.id);
    takeIn(dossier, findByReferral(referral, call.world.candidates).id);
  },
  pooladvice: (_, { customer }) => {
    customer.profile['pooladvicerequested'] = 'Y';
  },
};

interface SentFavorite extends Partial<FavoritePreferences> {
  readonly link: number;
  readonly type?: string;
  readonly labels?: readonly { readonly label: number }[];
}

function toFavorite(candidate: Candidate, call: Call) {
  const { customer, world } = call;
  const { pool, preferences, teams } = world.dossiers.customer(customer.id);
  const member = pool.find(({ candidateId }) => candidateId === candidate.id);
  const agreed = preferences.get(candidate.id) ?? noPreferences;
  const jobs = world.jobs.ofCustomer(customer).filter((nego) => nego.candidate === candidate && isHired(nego));
  const subfunction = world.subfunctions.find(({ id }) => id === agreed.subfunction);
  return {
    ...toPerson(candidate, customer, call),
    country: candidate.country,
    ...toSeenCandidate(candidate, call),
    profilecomplete: toServerValue(!candidate.isNewcomer),
    ready: toServerValue(!candidate.isNewcomer),
    hasfuturejobsforcust: toServerValue(jobs.some((nego) => !world.jobs.isOver(workedHours(nego)))),
    origin: member?.origin ?? null,
    labels: (member?.labelIds ?? []).map((label) => ({ label })),
    ...agreed,
    subfunctionname: subfunction ? call.say(subfunction.name) : '',
    teamname: teams.find(({ id }) => id === agreed.team)?.name ?? '',
  };
}
