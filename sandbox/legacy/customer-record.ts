import { toServerValue } from '#core/common/wire/wire-flags';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { officeOf, workplaceOf, type CompanySubfunction } from '../world/companies';
import { legalBreaks } from '../world/legal-breaks';
import {
  agreesToDebits,
  fullLanguage,
  isCodeOf,
  paymentMethodOf,
  referralOf,
  type Customer,
  type Person,
  type Profile,
} from '../world/people';
import type { Country } from '../world/places';
import { languageCodes, languages } from '../world/references';
import { ratingOf } from '../world/reputation';
import { awaitsRating } from '../world/work/days';
import { committeesOf } from './joint-committees';
import { toLocation } from './location';

/** Examples of the banks: no account has them. */
const ibans: Readonly<Record<Country, string>> = {
  BE: 'BE68 5390 0754 7034',
  FR: 'FR76 3000 6000 0112 3456 7890 189',
  NL: 'NL91 ABNA 0417 1643 00',
  DE: 'DE89 3704 0044 0532 0130 00',
};

/** The customer as customer/getv2 shows it to the customer. */
export function customerRecord(customer: Customer, call: Call) {
  const { company } = customer;
  const dossier = call.world.dossiers.customer(customer.id);
  const office = officeOf(company);
  const workplace = workplaceOf(company);
  const committees = committeesOf(customer, call);
  const logo = call.logo(customer);
  return {
    ready: 'Y',
    profilecomplete: 'Y',
    isapproved: 'Y',
    allowed: 'Y',
    terms: 'Y',
    emailok: 'Y',
    phoneok: 'Y',
    signedcommercialagreement: 'Y',
    sameasciename: 'N',
    sameasofficialaddr: workplace === office ? 'Y' : 'N',
    instantcontract: toServerValue(dossier.poolSettings.candidatesAutoAcceptOffer),
    mandatoryavailability: toServerValue(dossier.poolSettings.mandatoryAvailability),
    higherwagealert: 'Y',
    allowcico: 'Y',
    timeregistration: 'Y',
    showqronhometoconfirmhours: 'Y',
    automateadvances: 'N',
    paymentspeed: 7,
    paidbreak: 'N',
    ...(customer.country === 'BE' && { lmra: { totalWorkingPeople: 8, externalServiceId: 1, status: 'Y' } }),
    countryphone: customer.country,
    showinvoices: 'Y',
    cietype: 1,
    iban: ibans[customer.country],
    cityofimmatriculation: office.city,
    zipofimmatriculation: office.zipcode,
    storypict1url: logo,
    storypict2url: logo,
    languages: languages.map(({ id, name }, index) => ({
      id,
      code: languageCodes[index],
      name: call.say(name),
      selected: languageCodes[index] === customer.language,
    })),
    labels: dossier.labels,
    teams: dossier.teams,
    hasfavs: dossier.pool.length ? 'Y' : 'N',
    allowedstatutes: ['N', 'S', 'F'],
    referral: referralOf(customer),
    rating: ratingOf(customer, call.world),
    pendingreviewCount: call.world.jobs.ofCustomer(customer).filter(awaitsRating).length,
    companyunits: [{ companyunit: office.id, name: office.city, companyunitname: office.city }],
    ...customer.profile,
    paymentmethod: paymentMethodOf(customer),
    agreeautomaticincasso: toServerValue(agreesToDebits(customer)),
    id: customer.id,
    firstname: customer.firstName,
    lastname: customer.lastName,
    email: customer.email,
    phone: customer.phone,
    language: fullLanguage(customer),
    country: customer.country,
    commercialname: company.name,
    ciename: company.legalName,
    vatnumber: company.vatNumber,
    enterprisenumber: company.enterpriseNumber,
    storytext: company.about,
    officiallocation: toLocation(office, 'O'),
    residencelocation: toLocation(workplace, 'W'),
    jcs: committees,
    pcs: committees,
  };
}

export function findByReferral<Owner extends Person>(code: string, people: readonly Owner[]): Owner {
  const owner = people.find((person) => isCodeOf(code, person));
  if (!owner) throw new Refusal(refusals.noSuchCode);
  return owner;
}

/** Fields with a place of their own in the world. */
const ofPerson = { firstname: 'firstName', lastname: 'lastName' } as const;
const ofCompany = {
  commercialname: 'name',
  ciename: 'legalName',
  vatnumber: 'vatNumber',
  enterprisenumber: 'enterpriseNumber',
  storytext: 'about',
} as const;

/** Takes over what a screen saved. */
export function saveCustomer(customer: Customer, fields: Profile): void {
  const { phone, phoneok: _phoneok, id: _, ...rest } = fields;
  const move = <Name extends string>(places: Readonly<Record<string, Name>>, record: Record<Name, string>) => {
    for (const [field, name] of Object.entries(places)) {
      const value = rest[field];
      if (typeof value === 'string') record[name] = value;
      delete rest[field];
    }
  };
  move(ofPerson, customer);
  move(ofCompany, customer.company);
  Object.assign(customer.profile, rest);
  // Only its code proves a number.
  if (typeof phone === 'string' && phone !== customer.phone) {
    customer.phone = phone;
    customer.profile['phoneok'] = 'N';
  }
}

/** A kind of work that the company offers, with the rules that its shifts follow. Breaks are minutes, the others hours. */
export function subfunctionRecord({ id, subfunction, state, signedOn, riskLevelId }: CompanySubfunction, call: Call) {
  const { sector, ...group } = subfunction.function;
  const pc = sector.jointCommittee[call.country];
  return {
    id,
    subfunction: { id: subfunction.id, name: call.say(subfunction.name) },
    function: {
      id: group.id,
      name: call.say(group.name),
      pc,
      sectorId: sector.id,
      sectorName: call.say(sector.name),
    },
    pc,
    wt: pc,
    defaultPc: pc,
    type: 'B',
    state,
    signedOn,
    riskLevelId,
    enabled: true,
    default: false,
    allowStudent: true,
    allowSundayWork: true,
    canFlex: pc === '302',
    minShift: 3,
    minCombinedShift: 6,
    maxShift: legalBreaks[call.country].after,
    minBreak: legalBreaks[call.country].minutes,
    maxNormalHours: 8,
    maxHoursAllowed: 11,
  };
}
