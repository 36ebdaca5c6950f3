import { startOfMonth } from 'date-fns';
import { parseApiDate, type DateValue } from '../../src/app/core/common/dates';
import { toServerValue } from '../../src/app/core/common/wire-flags';
import { isAccepted, stopOf, termsOf } from '../world/jobs';
import type { Profile } from '../world/people';
import type { Language } from '../world/places';
import { reviewsOf } from '../world/reviews';
import { isUpload } from '../world/uploads';
import type { Area } from './area';
import { candidateRecord, saveCandidate } from './candidate-record';
import { customerCard } from './customer-card';
import { masterData } from './master-data';

export const candidate: Area = {
  get: (_, call) => ({ candidate: candidateRecord(call.candidate, call) }),

  getprofile: (_, call) => ({ candidate: candidateRecord(call.candidate, call) }),

  updatefields: ({ candidate }: { candidate: Profile }, call) => {
    saveCandidate(call.candidate, candidate);
    return { candidate: candidateRecord(call.candidate, call) };
  },

  /** Comes as a form: the pictures, and what is written on the card. */
  saveidcard: ({ idfront, idback, request: _, ...fields }: Profile, call) => {
    const dossier = call.world.dossiers.candidate(call.candidate.id);
    const keep = (picture: unknown, stored?: string | null) => (isUpload(picture) ? call.keep(picture) : stored);
    const { front, back } = dossier.idCard;
    dossier.idCard = { ...dossier.idCard, front: keep(idfront, front), back: keep(idback, back) };
    saveCandidate(call.candidate, fields);
    return { candidate: candidateRecord(call.candidate, call) };
  },

  updateabouttext: ({ text }: { text: string }, { candidate }) => {
    candidate.profile['abouttext'] = text;
  },

  /** The official address stays. */
  deletelocation: ({ locationId }: { locationId: number }, { candidate, world }) => {
    const { locations } = world.dossiers.candidate(candidate.id);
    const index = locations.findIndex(({ id }) => id === locationId);
    if (index > 0) locations.splice(index, 1);
  },

  updateprefsjobs: ({ preferences }: { preferences: { custexclusivenoti: string } }, { candidate }) => {
    candidate.profile['custexclusivenoti'] = preferences.custexclusivenoti;
  },

  updatepreferredlanguage: ({ language }: { language: string }, { candidate }) => {
    candidate.language = language.slice(0, 2) as Language;
  },

  updateisbrellixonlyemployer: ({ isBrellixOnlyEmployer }: { isBrellixOnlyEmployer: boolean }, call) => {
    call.demandElevation();
    call.candidate.profile['isBrellixOnlyEmployer'] = isBrellixOnlyEmployer;
  },

  contracttype: ({ contract }: { contract: string }, { candidate }) => {
    candidate.profile['contracttype'] = contract;
    delete candidate.profile['contractProposedAt'];
  },

  requestflexiblecontract: (_, { candidate, now }) => {
    candidate.profile['contracttyperequestedat'] = now;
  },

  customersdetail: ({ customerIds }: { customerIds: readonly number[] }, call) => ({
    results: call.world.customers.filter(({ id }) => customerIds.includes(id)).map((one) => customerCard(one, call)),
  }),

  hascurrentmonthorfuturejobs: (_, { candidate, now, world }) => ({
    data: {
      hasfuturejobs: world.jobs
        .ofCandidate(candidate)
        .some((nego) => isAccepted(nego) && stopOf(termsOf(nego)) >= startOfMonth(now)),
    },
  }),
  schooldayworkreasons: masterData['schooldayworkreasons'],
  getmyreviews: (_, call) => reviewsOf(call.candidate, call.world),
  /** On which of the days the tax break holds. */
  gettaxbreakbydates: ({ dates }: { dates: readonly DateValue[] }, { candidate, world }) => {
    const { taxBreaks } = world.dossiers.candidate(candidate.id);
    return {
      results: dates.map((date) => {
        const known = taxBreaks.filter((one) => parseApiDate(one.taxBreakStartDate) <= parseApiDate(date));
        return { date, taxbreak: toServerValue(known.at(-1)?.isTaxBreakEnabled ?? false) };
      }),
    };
  },

  /** Long questionnaires are kept as they come, by their type: "M" is the medical one. */
  getextradata: ({ type }: { type: string }, { candidate }) => ({ data: candidate.extraData[type] }),
  saveextradata: ({ type, data }: { type: string; data: unknown }, { candidate }) => {
    candidate.extraData[type] = data;
  },

  deletefunctionratings: ({ functionIds }: { functionIds: readonly number[] }, { candidate, world }) => {
    const dossier = world.dossiers.candidate(candidate.id);
    dossier.ratings = dossier.ratings.filter(({ functionId }) => !functionIds.includes(functionId));
  },

  forgetaboutme: (_, call) => {
    call.demandElevation();
    call.world.remove(call.candidate);
  },
};
