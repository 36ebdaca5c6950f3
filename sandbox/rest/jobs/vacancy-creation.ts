import type { ApiBlanketWork } from '#api/fr/models/blanket-work';
import type { ApiFixedVacancyRequest } from '#api/fr/models/freelance-vacancies';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { EquipmentType, JobType, VehicleType } from '#core/common/work/job-kinds';
import { letterOf, mapRequirementLevel } from '#domain/jobs/requirement-codes';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { type BlanketVacancy, outlineOf } from '#sandbox/world/blanket-vacancies';
import { placeWith } from '#sandbox/world/companies';
import { find } from '#sandbox/world/find';
import { type NewJob, noWishes, type Wishes } from '#sandbox/world/jobs';
import type { Customer } from '#sandbox/world/people';
import type { Address } from '#sandbox/world/places';
import { invite } from '#sandbox/world/work/offers';
import { demandPeriod, inviteToRegularWork } from '#sandbox/world/work/regular';
import { demandPlan } from '#sandbox/world/work/states';
import type { RestHandlers } from '../handlers';
import { toParts } from './records';

export type GivenVacancy = Partial<ApiFixedVacancyRequest> | null | undefined;

const slotLimits = { minBreakDuration: 15, minSlotDuration: 60, maxSlotDuration: 660 };

/** New vacancies: freelance work on certain days, and regular work of all kinds. */
export const vacancyCreation: RestHandlers = {
  customerFixedFreelanceVacancyCreatorFRGetValidationConfig: () => slotLimits,
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy: ({ fixedFreelanceVacancyCreationData }, call) => {
    const job = call.world.jobs.create(readVacancy(fixedFreelanceVacancyCreationData, call));
    invite(call.world, job);
    return { id: job.id };
  },
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancyForCandidates: (
    { fixedFreelanceVacancyForCandidatesCreationData: given },
    call,
  ) => {
    const job = call.world.jobs.create(readVacancy(given?.vacancy, call), false);
    const chosen = (given?.candidateIds ?? []).map((id) => call.world.candidate(id));
    invite(call.world, job, chosen);
    return { vacancyId: job.id };
  },

  customersBlanketVacancyGetCreationConfiguration: (_, call) => regularLimits(call),
  customerBlanketContractsGetCreationConfiguration: (_, call) => regularLimits(call),
  customersBlanketVacancyFRCreateVacancy: ({ customersBlanketVacancyFRGetPricingRequest: given }, call) =>
    create('interim', given, given?.candidateIds, call),

  customerBlanketStableFreelanceVacancyCreationFRGetValidationConfig: () => ({ ...slotLimits, minDays: 7 }),
  customerBlanketStableFreelanceVacancyCreationFRCreate: ({ blanketStableFreelanceVacancyCreationRequest }, call) =>
    create('stable', blanketStableFreelanceVacancyCreationRequest, undefined, call),
  customerBlanketStableFreelanceVacancyCreationFRCreateForCandidates: (
    { blanketStableFreelanceVacancyCreationForCandidatesRequest: given },
    call,
  ) => create('stable', given?.vacancy, given?.candidateIds, call),

  customerBlanketUnstableFreelanceVacancyCreationFRGetValidationConfig: () => ({ minDays: 7, minMinutesPerWeek: 240 }),
  customerBlanketUnstableFreelanceVacancyCreationFRCreate: ({ blanketUnstableFreelanceVacancyCreationRequest }, call) =>
    create('unstable', blanketUnstableFreelanceVacancyCreationRequest, undefined, call),
  customerBlanketUnstableFreelanceVacancyCreationFRCreateForCandidates: (
    { blanketUnstableFreelanceVacancyCreationForCandidatesRequest: given },
    call,
  ) => create('unstable', given?.vacancy, given?.candidateIds, call),
};

const regularLimits = ({ sandbox }: Call) => ({
  minDate: sandbox.clock.day(1),
  maxDate: null,
  minFlexibleRosterHours: 4,
  maxRosterHours: 40,
  defaultFlexibleRosterHours: 20,
});

/** Without a choice everybody whom it suits is invited. */
function create(
  kind: BlanketVacancy['kind'],
  fields: object | null | undefined,
  candidates: readonly number[] | undefined,
  call: Call,
) {
  if (!fields) throw new Refusal(refusals.noWork);
  const { customer, world } = call;
  if (kind === 'interim') find(customer.company.subfunctions, (fields as ApiBlanketWork).customerSubfunctionId ?? 0);
  const id = world.newId();
  const state = { isOpen: true, isForAll: false, applications: [] };
  const vacancy: BlanketVacancy = { id, customer, kind, fields: { ...fields }, ...state };
  demandPeriod(outlineOf(vacancy), world);
  world.blanketVacancies.push(vacancy);
  const chosen = candidates?.length ? candidates.map((id) => world.candidate(id)) : undefined;
  inviteToRegularWork(world, vacancy, chosen);
  return { id };
}

/** What a request leaves out stays as it was. Vehicles and equipment come as letters or as words. */
export function readWishes(given: Partial<Omit<ApiFixedVacancyRequest, 'title'>>, before = noWishes): Wishes {
  const skills = (list: ApiFixedVacancyRequest['software'] | undefined, old: Wishes['software']) =>
    list?.map(({ id, level }) => ({ id, level: mapRequirementLevel(level) })) ?? old;
  const letter = <Letter extends string>(table: Readonly<Record<string, Letter>>, type: string | number) =>
    letterOf(table, String(type)) ?? (String(type) as Letter);
  return {
    languages: skills(given.languages, before.languages),
    software: skills(given.software, before.software),
    programmingLanguages: skills(given.programmingLanguages, before.programmingLanguages),
    vehicles:
      given.vehicles?.map(({ type, required }) => ({ vehicle: letter(VehicleType, type), required })) ??
      before.vehicles,
    equipment:
      given.equipments?.map(({ type, required }) => ({ equipment: letter(EquipmentType, type), required })) ??
      before.equipment,
    education: given.educationId === undefined ? before.education : given.educationId,
    educationFields: given.educationFields ?? before.educationFields,
  };
}

/** One that the company keeps has a number. */
export function readPlace(given: object | undefined, { company }: Customer): Address {
  const [office] = company.locations;
  const { id, ...place } = (given ?? {}) as Partial<Address>;
  return placeWith(company, id) ?? { ...office, ...(place.street && place), id: 0 };
}

export function readVacancy(given: GivenVacancy, { customer, world }: Call): NewJob {
  if (!given?.days?.length) throw new Refusal(refusals.noDays);
  const shifts = given.days.map(({ at, slots, numberOfPeople }) => ({
    at: dateTimeToDateString(at),
    parts: toParts(slots),
    nr: numberOfPeople,
  }));
  demandPlan(shifts, world);
  return {
    customer,
    contract: 'Freelance',
    type: JobType.Normal,
    subfunction: find(world.subfunctions, given.subfunctionId ?? 0),
    title: given.title ?? '',
    description: given.description ?? '',
    dress: given.dressCode ?? '',
    address: readPlace(given.address, customer),
    wage: given.feePerHour ?? 0,
    statutes: [],
    isInstantContract: given.isInstantContract ?? false,
    mustAcceptAllDays: given.applyToAllDays ?? false,
    wishes: readWishes(given),
    shifts,
  };
}
