import type { Call } from '../call';
import { worldCountries } from '../world/countries';
import { find } from '../world/find';
import { certificatesFor, type Subfunction } from '../world/functions';
import type { Language } from '../world/places';
import {
  certificates,
  degrees,
  driverLicences,
  educationCategories,
  establishments,
  languages,
  programmingLanguages,
  software,
  traits,
  type Reference,
} from '../world/references';
import type { RestHandlers } from './handlers';

export const references: RestHandlers = {
  countriesGet: ({ language }, call) =>
    worldCountries((language?.slice(0, 2) as Language | undefined) ?? call.language),
  languagesGet: (_, call) => named(languages, call),
  traitsFindAll: (_, call) => named(traits, call),
  softwareGet: (_, call) => named(software, call),
  programmingLanguagesGetAll: (_, call) => named(programmingLanguages, call),

  certificatesGet: (_, call) =>
    certificates.map(({ id, name, acquisitionDate, expiryDate }) => ({
      id,
      shortname: call.say(name),
      acquisitiondaterequired: acquisitionDate,
      expirydaterequired: expiryDate,
    })),
  driverLicencesGet: (_, call) =>
    driverLicences.map(({ id, name, professional }) => ({
      id,
      name: call.say(name),
      section: professional ? 'code95' : 'noncode95',
      dateOfExpiryRequired: true,
      dateOfIssueRequired: true,
    })),

  educationCategoriesGet: (_, call) =>
    educationCategories.map(({ id, name, subcategories }) => ({
      id,
      name: call.say(name),
      subcategories: named(subcategories, call),
    })),
  educationDegreesGetDegree: ({ degreeid }, call) => {
    const { id, name } = find(degrees, degreeid);
    return { id, translation: call.say(name) };
  },
  educationEstablishmentsGetEducationEstablishments: (_, call) => named(establishments, call),

  functionsGetByIds: ({ requestBody: ids }, call) => {
    const functions = [...new Set(call.world.subfunctions.map((subfunction) => subfunction.function))];
    return functions
      .filter(({ id }) => !ids?.length || ids.includes(id))
      .map(({ id, name, sector }) => ({
        id,
        name: call.say(name),
        sector: { id: sector.id, name: call.say(sector.name) },
      }));
  },
  subfunctionsInterimGet: ({ ids }, call) => chosen(ids, call).map((one) => interimSubfunction(one, call)),
  subfunctionsCertificatesGet: ({ subfunctionid }, { world }) =>
    numbered(certificatesFor(find(world.subfunctions, subfunctionid))),
  subfunctionsFreelanceGet: ({ ids }, call) =>
    chosen(ids, call).map((one) => ({
      ...interimSubfunction(one, call),
      isEnabled: true,
      certificates: numbered(certificatesFor(one)),
      driverLicences: numbered(one.demands?.licences),
      minimumFeePerHour: 15,
      recommendedFeePerHour: 24,
      maximumFeePerHour: 60,
      calculatedRecommendedFeePerHourRange: { minimum: 21, maximum: 27 },
    })),
};

const named = (list: readonly Reference[], call: Call) => list.map(({ id, name }) => ({ id, name: call.say(name) }));

const numbered = (ids: readonly number[] = []) => ids.map((id) => ({ id }));

const chosen = (ids: readonly number[] | null | undefined, { world }: Call) =>
  world.subfunctions.filter(({ id }) => !ids?.length || ids.includes(id));

function interimSubfunction(
  { id, name, function: { id: functionId, name: functionName, sector } }: Subfunction,
  call: Call,
) {
  return {
    id,
    functionId,
    name: call.say(name),
    function: { id: functionId, name: call.say(functionName) },
    jointCommittee: sector.jointCommittee[call.country],
  };
}
