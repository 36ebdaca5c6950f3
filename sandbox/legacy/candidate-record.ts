import type { ApiIdCardAnswer } from '#api/core/models/papers';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { Call } from '../call';
import { isFavorite } from '../world/customer-dossier';
import { fullLanguage, referralOf, type Candidate, type Customer, type Profile } from '../world/people';
import { driverLicences } from '../world/references';
import { isFromEconomicArea } from '../world/identity';
import { scoreOf } from '../world/reputation';
import { profileStatus } from '../world/profile-status';
import { countStudentHours, studentHoursOf } from '../world/student-hours';
import { toLocation } from './location';

/** The candidate as candidate/get shows it to the candidate. */
export function candidateRecord(candidate: Candidate, call: Call) {
  const picture = call.file(`people/${candidate.id}.svg`);
  const { interim, freelance } = profileStatus(candidate, call.world);
  const ready = toServerValue(interim.contractReady || Boolean(freelance?.contractReady));
  const profilecomplete = toServerValue(interim.profileComplete || Boolean(freelance?.profileComplete));
  const { retirementrights, retirementrightsweeks } = candidate.profile;
  const dossier = call.world.dossiers.candidate(candidate.id);
  const { bank, bankCard, experience, idCard, licences, ratings, transport, agreements } = dossier;
  const [home, ...others] = dossier.locations;
  const totalscore = scoreOf(candidate, call.world);
  const functions = new Set(call.world.subfunctions.map((one) => one.function));
  return {
    terms: 'Y',
    emailok: 'Y',
    phoneok: 'Y',
    countryphone: candidate.country,
    nationality: candidate.country,
    aboutpicturl: picture,
    aboutpicttinyurl: picture,
    interestedalert: 'Y',
    paymentalert: 'Y',
    allActivitiesDisallowed: false,
    custexclusivenoti: 'A',
    languages: [],
    functions: [...functions].map(({ id, name, sector }) => {
      const rating = ratings.find(({ functionId }) => functionId === id);
      return { id, name: call.say(name), sector: sector.name.en, own: rating?.score, selected: Boolean(rating) };
    }),
    relevantsalesexperience: experience.relevantSalesExperience,
    relevanthairbeautyexperience: experience.relevantHairBeautyExperience,
    relevantentertainmentexperience: experience.relevantEntertainmentExperience,
    fulllicences: licences.driverLicences.map((one) => ({
      id: one.driverLicenceId,
      licence: one.driverLicenceId,
      section: driverLicences.find(({ id }) => id === one.driverLicenceId)?.professional ? 'code95' : 'noncode95',
      dateofissue: one.dateOfIssue,
      dateofexpiry: one.dateOfExpiry,
      professionalproficiency: one.professionalProficiency,
      medicalselectionexpiry: one.medicalSelectionExpiry,
    })),
    ...pictures(idCard),
    ibanfronturl: bankCard ?? (bank && 'XXX'),
    nationalnr: idCard.nationalNr ?? undefined,
    idvalidated: toServerValue(idCard.isValidated),
    licencefront: nameOf(licences.front),
    licenceback: nameOf(licences.back),
    licencefronturl: licences.front,
    licencebackurl: licences.back,
    driverslicencedateofterms: licences.dateOfTermsSignedDate,
    publictransportsubscription: toServerValue(transport.subscription),
    publictransportduration: transport.duration,
    publictransportexpirationdate: transport.expirationdate,
    publictransportprice: transport.price,
    publictransportfront: nameOf(transport.front),
    publictransportfronturl: transport.front,
    lastyearincome: null,
    score: totalscore || undefined,
    totalscore,
    referral: referralOf(candidate),
    hascustomerlink: hasLink(candidate, call),
    ...candidate.profile,
    ...('studenthours' in candidate.profile && { studenthours: studentHoursOf(candidate, call.world) }),
    ...(idCard.nationality && { nationality: idCard.nationality }),
    hasEEANationality: isFromEconomicArea(dossier),
    ready,
    profilecomplete,
    id: candidate.id,
    firstname: candidate.firstName,
    lastname: candidate.lastName,
    email: candidate.email,
    phone: candidate.phone,
    language: fullLanguage(candidate),
    country: candidate.country,
    dateofbirth: candidate.birthday,
    officiallocation: toLocation({ ...candidate.address, ...home }, 'O'),
    worklocations: others.map((place) => toLocation(place, 'W')),
    profiles: [
      {
        country: candidate.country,
        ready,
        profilecomplete,
        attr: { brxvalidated: 'Y', retirementrights, retirementrightsweeks, ...agreements },
      },
    ],
  };
}

/** Whether a company counts on the candidate, or the candidate follows one. */
function hasLink({ id }: Candidate, { world }: Call): boolean {
  const isLiked = (customer: Customer) => isFavorite(world.dossiers.customer(customer.id), id);
  return world.dossiers.candidate(id).followedCustomers.length > 0 || world.customers.some(isLiked);
}

/** Those of people who were here before the sandbox are there, but never shown. */
function pictures({ front, back }: ApiIdCardAnswer) {
  const shown = (url?: string | null) => (url === undefined ? 'XXX' : (url ?? ''));
  return {
    idfront: nameOf(shown(front)),
    idback: nameOf(shown(back)),
    idfronturl: shown(front),
    idbackurl: shown(back),
  };
}

/** The name under which a picture is stored. */
const nameOf = (url?: string | null) => url?.split('/').at(-1) ?? '';

/** Takes over what a screen saved. Fields with a place of their own in the world go there. */
export function saveCandidate({ candidate, world }: Call, fields: Profile): void {
  const { firstname, lastname, id: _, ...rest } = fields;
  if (typeof firstname === 'string') candidate.firstName = firstname;
  if (typeof lastname === 'string') candidate.lastName = lastname;
  Object.assign(candidate.profile, rest);
  if ('studenthours' in rest) countStudentHours(candidate, world);
}
