import type { ApiNewNamed } from '#api/core/models/customers';
import type { ApiCustomerLocationRequest } from '#api/core/models/locations';
import type { ApiNamed } from '#api/core/models/shared';
import { PaidBreak, PaidBreakType } from '#core/common/money/paid-break';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { officeOf, sheetsOf as ofCompany, type Company, type CompanySubfunction } from '../world/companies';
import { find } from '../world/find';
import { certificatesFor } from '../world/functions';
import { internationalNumber, type Customer } from '../world/people';
import type { Address, Country } from '../world/places';
import { ratingOf } from '../world/reputation';
import type { RestHandlers } from './handlers';

const paidBreaks = {
  [PaidBreakType.unpaid]: PaidBreak.None,
  [PaidBreakType.legalMinimum]: PaidBreak.LegalMinimum,
  [PaidBreakType.full]: PaidBreak.Full,
};

/** The company as its own people and candidates see it: places, opening hours, labels, teams and job sheets. */
export const customerCompany: RestHandlers = {
  customersGet: ({ id }, call) => {
    const customer = call.world.customer(id);
    const { firstName, lastName } = customer;
    const phone = internationalNumber(customer);
    const paidBreak = paidBreaks[customer.profile['paidbreak'] as PaidBreakType] ?? PaidBreak.None;
    const terms = { paymentSpeed: 7, paidBreak, rating: ratingOf(customer, call.world) };
    return { ...summary(customer, call), ...terms, representative: { firstName, lastName }, phone };
  },
  customersListByIds: ({ listBasicCustomerRequest: asked }, call) =>
    chosen(asked, call).map((one) => summary(one, call)),
  customersGetCard: ({ id }, call) => card(call.world.customer(id), call),
  customersListCardsById: ({ listBasicCustomerRequest: asked }, call) =>
    chosen(asked, call).map((one) => card(one, call)),
  customerUsersGetLinkedCustomers: () => [],

  customerLocationsGetOfficialLocation: ({ customerid }, call) =>
    location(officeOf(call.world.customer(customerid).company)),
  customerLocationsGetWorkLocations: ({ customerid }, call) =>
    call.world.customer(customerid).company.locations.map(location),
  customerLocationsInsertWorkLocation: ({ customerid, customerLocationRequest: place }, call) => {
    const id = call.world.newId();
    call.world.customer(customerid).company.locations.push({ ...address(place), id });
    return { id };
  },
  customerLocationsUpdateOfficialLocation: ({ customerid, customerLocationRequest: place }, call) => {
    const { company } = call.world.customer(customerid);
    company.office = { ...officeApart(company, call), ...address(place) };
  },
  customerLocationsUpdateWorkLocation: ({ customerid, worklocationid, customerLocationRequest: place }, call) => {
    const { company } = call.world.customer(customerid);
    const { locations } = company;
    const before = find(locations, worklocationid);
    // The office and the jobs stay where they are.
    company.office = officeApart(company, call);
    locations[locations.indexOf(before)] = { ...before, ...address(place) };
  },
  customerLocationsDeleteWorkLocation: ({ customerid, worklocationid }, call) => {
    const { company } = call.world.customer(customerid);
    const { locations } = company;
    const index = locations.indexOf(find(locations, worklocationid));
    if (locations.length === 1) throw new Refusal(refusals.lastWorkplace);
    company.office = officeApart(company, call);
    locations.splice(index, 1);
  },
  customerOpeningHoursFindByCustomer: ({ id }, { world }) => world.dossiers.customer(id).openingHours,
  customerOpeningHoursUpdateByCustomer: ({ id, weekOpeningHours }, { world }) => {
    if (weekOpeningHours) world.dossiers.customer(id).openingHours = weekOpeningHours;
  },

  customerLabelsGetLabelsByCustomerId: ({ customerid }, { world }) => world.dossiers.customer(customerid).labels,
  customerLabelsInsertLabels: ({ customerid, ...given }, call) =>
    insert('labels', customerid, given.customerLabelsInsertLabelsRequestInner ?? [], call),
  customerLabelsUpdateLabels: ({ customerid, adminUsersGetByIds200ResponseInner: given }, call) =>
    update('labels', customerid, given ?? [], call),
  customerLabelsDeleteLabels: ({ customerid, requestBody }, call) => remove('labels', customerid, requestBody, call),
  customerTeamsGetTeamsByCustomerId: ({ customerid }, { world }) => world.dossiers.customer(customerid).teams,
  customerTeamsInsertTeams: ({ customerid, customerTeamsInsertTeamsRequestInner: given }, call) =>
    insert('teams', customerid, given ?? [], call),
  customerTeamsUpdateTeams: ({ customerid, customerTeamsUpdateTeamsRequestInner: given }, call) =>
    update('teams', customerid, given ?? [], call),
  customerTeamsDeleteTeams: ({ customerid, requestBody }, call) => remove('teams', customerid, requestBody, call),

  customerJobCapabilitiesGetByCustomer: () => ['JobDay', 'LongTermContract', 'AvailabilityJob', 'PlanInterview'],
  customersSubfunctionsGetBasicByCustomerAndId: ({ sf }, call) => basic(find(sheets(call), sf), call),
  customersSubfunctionsGetBasicByIds: ({ requestBody }, call) => sheetsOf(requestBody, call),
  customersSubfunctionsGetBasicByCustomerAndIds: ({ requestBody }, call) => sheetsOf(requestBody, call),
  customersSubfunctionsGetByIds: ({ requestBody }, call) =>
    chosenSheets(requestBody, call).map((sheet) => ({
      ...basic(sheet, call),
      certificates: certificatesFor(sheet.subfunction, sheet.demands),
    })),
  validationConfigGetConfigForCustomerAndSubfunction: () => ({
    adults: { allowSunday: true, allowHoliday: true },
    minors: { allowSunday: false, allowHoliday: false },
  }),
};

/** Once it isn't the first workplace any more, it has a number of its own. */
const officeApart = ({ office, locations }: Company, { world }: Call): Address =>
  office ?? { ...locations[0], id: world.newId() };

type Ids = readonly number[] | null | undefined;

const chosen = (asked: { ids: readonly number[] } | null | undefined, { world }: Call): Customer[] =>
  world.customers.filter(({ id }) => asked?.ids.includes(id));

function summary(customer: Customer, call: Call) {
  const { legalName, name, about } = customer.company;
  const { logoUrl } = card(customer, call);
  return {
    id: customer.id,
    cieName: legalName,
    commercialName: name,
    companyDescription: about,
    logoUrl,
    showHourlyWage: true,
  };
}

function card(customer: Customer, call: Call) {
  return { id: customer.id, name: customer.company.name, logoUrl: call.logo(customer) };
}

const location = ({ name = null, additionalInformation = null, ...place }: Address) => ({
  ...place,
  additionalInformation,
  name: name ?? place.city,
});

function address(place: ApiCustomerLocationRequest | null | undefined): Omit<Address, 'id'> {
  if (!place) throw new Refusal(refusals.addressMissing);
  const { hash: _, bus, country, ...kept } = place;
  return { ...kept, bus: bus ?? undefined, country: country as Country };
}

const sheets = ({ world }: Call) => world.companies.flatMap((company) => ofCompany(company));

const chosenSheets = (ids: Ids, call: Call) => sheets(call).filter(({ id }) => ids?.includes(id));

const sheetsOf = (ids: Ids, call: Call) => chosenSheets(ids, call).map((sheet) => basic(sheet, call));

function basic({ id, subfunction, demands, details }: CompanySubfunction, call: Call) {
  return {
    id,
    subfunction: { id: subfunction.id, name: call.say(subfunction.name) },
    requiresShoes: { ...subfunction.demands, ...demands }.safetyShoes ?? false,
    isDangerousOrUnhealthy: details?.isDangerousOrUnhealthy ?? false,
  };
}

type Named = 'labels' | 'teams';

function insert(kind: Named, customer: number | string, added: readonly ApiNewNamed[], { world }: Call): void {
  world.dossiers.customer(customer)[kind].push(...added.map((one) => ({ ...one, id: world.newId() })));
}

function update(kind: Named, customer: number | string, changed: readonly ApiNamed[], { world }: Call): void {
  const dossier = world.dossiers.customer(customer);
  for (const { id } of changed) find(dossier[kind], id);
  dossier[kind] = dossier[kind].map((one) => ({ ...one, ...changed.find(({ id }) => id === one.id) }));
}

function remove(kind: Named, customer: number | string, ids: Ids, { world }: Call): void {
  const dossier = world.dossiers.customer(customer);
  dossier[kind] = dossier[kind].filter(({ id }) => !ids?.includes(id));
}
