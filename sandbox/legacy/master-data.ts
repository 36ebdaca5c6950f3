import { countries, supportedLanguages } from '#core/common/places/languages';
import type { Call } from '../call';
import { holidays } from '../world/holidays';
import {
  companyTypes,
  disallowedWords,
  externalServices,
  idCardTypes,
  motives,
  schoolDayWorkReasons,
  workplaces,
} from '../world/master-data';
import type { Country } from '../world/places';
import { degrees, driverLicences, type Reference } from '../world/references';
import type { Area } from './area';
import { masterCommittees } from './joint-committees';

/** The lists that people choose from. Registration needs some of them, so all are open to strangers. */
export const masterData: Area = {
  brellixcountries: () => ({ countries }),
  translationlanguages: () => ({
    languages: countries.flatMap((country) => supportedLanguages[country].map((language) => `${language}_${country}`)),
  }),
  cietypes: (_, { country }) => ({
    cietypes: companyTypes[country].map((name, index) => ({ id: index + 1, name })),
  }),
  jointcommittees: ({ country }: { country: Country }, call) => ({ jointcommittees: masterCommittees(country, call) }),
  holidays: ({ year }: { year: readonly number[] }, { country }) => ({
    holidays: [year].flat().flatMap((one) => holidays(country, one)),
  }),

  educations: (_, call) => ({
    educations: degrees.map((degree, index) => ({
      ...named(degree, call),
      level: index + 1,
      requiresestablishment: index > 1 ? 'Y' : 'N',
    })),
  }),
  licences: (_, call) => ({
    licences: driverLicences.map((licence, index) => ({
      ...named(licence, call),
      section: licence.professional ? 'code95' : 'noncode95',
      sortorder: index + 1,
      country: call.country,
      dateofissuerequired: 'Y',
      dateofexpiryrequired: 'Y',
    })),
  }),
  idcardtypes: ({ country }: { country?: Country }, call) => ({
    results: (country ? [country] : countries).flatMap((one) =>
      idCardTypes.map((card) => ({ ...named(card, call), type: card.type, sides: card.sides, country: one })),
    ),
  }),
  schooldayworkreasons: (_, call) => ({ schooldayworkreasons: schoolDayWorkReasons.map((one) => named(one, call)) }),

  workplaces: (_, call) => ({ workplaces: workplaces.map((one) => named(one, call)) }),
  external_lmra_services: (_, call) => ({ results: externalServices.map((one) => named(one, call)) }),
  disallowedpatterns: () => ({ disallowedpatterns: disallowedWords.map((word) => ({ word })) }),
  motives: (_, call) => ({
    results: motives.map(({ needsReason = false, replacesSomebody = false, reasons, ...motive }) => ({
      ...named(motive, call),
      needsReason,
      needsReasonDetail: needsReason,
      needsReasonReplacementInfo: replacesSomebody,
      reasons: reasons.map((reason) => named(reason, call)),
    })),
  }),
};

const named = ({ id, name }: Reference, call: Call) => ({ id, name: call.say(name) });
