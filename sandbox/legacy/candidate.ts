import type { ApiPublicTransportRequest } from '#api/fr/models/candidates';
import { parseApiDate, type DateValue } from '#core/common/dates/dates';
import { toServerValue } from '#core/common/wire/wire-flags';
import { takeOverCard } from '../world/identity';
import type { Profile } from '../world/people';
import type { Language } from '../world/places';
import { reviewsOf } from '../world/reviews';
import { taxBreakAt } from '../world/tax-breaks';
import { isUpload } from '../world/uploads';
import { hasWork, leave } from '../world/work/farewell';
import type { Area } from './area';
import { candidateRecord, saveCandidate } from './candidate-record';
import { customerCard } from './customer-card';
import { masterData } from './master-data';

interface SentLicences {
  readonly licencefront?: unknown;
  readonly licenceback?: unknown;
  readonly licences: string;
}
type SentTransport = Omit<ApiPublicTransportRequest, 'subscription' | 'expirationdate'> & {
  readonly subscription: 'Y' | 'N';
  readonly expirationdate: string | null;
};

export const candidate: Area = {
  get: (_, call) => ({ candidate: candidateRecord(call.candidate, call) }),

  getprofile: (_, call) => ({ candidate: candidateRecord(call.candidate, call) }),

  /** Comes as a record, or as its text in a form. */
  updatefields: ({ candidate }: { candidate: Profile | string }, call) => {
    const given = typeof candidate === 'string' ? (JSON.parse(candidate) as Profile) : candidate;
    const { publictransport, ...fields } = given as Profile & { publictransport?: SentTransport };
    if (publictransport) {
      const dossier = call.world.dossiers.candidate(call.candidate.id);
      dossier.transport = {
        ...dossier.transport,
        ...publictransport,
        subscription: publictransport.subscription === 'Y',
      };
    }
    saveCandidate(call, fields);
    return { candidate: candidateRecord(call.candidate, call) };
  },

  /** Comes as a form: the pictures, and what is written on the card. */
  saveidcard: ({ idfront, idback, request: _, ...fields }: Profile, call) => {
    const dossier = call.world.dossiers.candidate(call.candidate.id);
    const keep = (picture: unknown, stored?: string | null) => (isUpload(picture) ? call.keep(picture) : stored);
    const { front, back, dateOfBirth, nationality } = dossier.idCard;
    takeOverCard(call.world, call.candidate, {
      front: keep(idfront, front),
      back: keep(idback, back),
      dateOfBirth: (fields['dateofbirth'] as string | undefined) ?? dateOfBirth,
      nationality: (fields['nationality'] as string | undefined) ?? nationality,
    });
    saveCandidate(call, { ...fields, hasocr: toServerValue(Boolean(fields['ocr'])) });
    return { candidate: candidateRecord(call.candidate, call) };
  },

  /** Comes as a form: new pictures, and the licences as text. */
  updatelicences: ({ licencefront, licenceback, licences }: SentLicences, call) => {
    const dossier = call.world.dossiers.candidate(call.candidate.id);
    const given = JSON.parse(licences) as {
      readonly hasowncar: boolean;
      readonly driverslicencedateofterms?: string;
      readonly licences: readonly Readonly<Record<string, string>>[];
    };
    const keep = (picture: unknown, stored?: string | null) => (isUpload(picture) ? call.keep(picture) : stored);
    dossier.licences = {
      front: keep(licencefront, dossier.licences.front),
      back: keep(licenceback, dossier.licences.back),
      dateOfTermsSignedDate: given.driverslicencedateofterms && new Date(given.driverslicencedateofterms).toISOString(),
      driverLicences: given.licences.map((one) => ({
        driverLicenceId: Number(one['licence']),
        dateOfIssue: one['dateofissue'],
        dateOfExpiry: one['dateofexpiry'],
        professionalProficiency: one['professionalproficiency'],
        medicalSelectionExpiry: one['medicalselectionexpiry'],
      })),
    };
    call.candidate.profile['hasowncar'] = toServerValue(given.hasowncar);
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

  hascurrentmonthorfuturejobs: (_, { candidate, world }) => ({ data: { hasfuturejobs: hasWork(world, candidate) } }),
  schooldayworkreasons: masterData['schooldayworkreasons'],
  getmyreviews: (_, call) => reviewsOf(call.candidate, call.world),
  /** On which of the days the tax break holds. */
  gettaxbreakbydates: ({ dates }: { dates: readonly DateValue[] }, { candidate, world }) => {
    const { taxBreaks } = world.dossiers.candidate(candidate.id);
    return {
      results: dates.map((date) => ({
        date,
        taxbreak: toServerValue(taxBreakAt(taxBreaks, parseApiDate(date))?.isTaxBreakEnabled ?? false),
      })),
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
    leave(call.world, call.candidate);
  },
};
