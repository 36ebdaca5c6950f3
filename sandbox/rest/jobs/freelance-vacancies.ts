import type { ApiContractComponent } from '../../../src/app/api/core/models/contracts';
import type { ApiFixedVacancy, ApiFixedVacancyRequest } from '../../../src/app/api/fr/models/freelance-vacancies';
import { dateTimeToDateString } from '../../../src/app/core/common/dates';
import { JobType } from '../../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../../src/app/core/common/nego-status';
import { mapRequirementLevel } from '../../../src/app/domain/jobs/requirement-codes';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { find } from '../../world/find';
import { startOf, type Job, type NewJob } from '../../world/jobs';
import { netPay } from '../../world/pay';
import type { Address } from '../../world/places';
import type { RestHandlers } from '../handlers';
import { toContractDay } from './candidate-contracts';
import { countsOf, interested, toNeeds, toVacancyDay } from './customer-vacancies';
import { addressOf, groupOf, offerStatusOf, toSlots, type Group } from './records';

type Given = Partial<ApiFixedVacancyRequest> | null | undefined;

/** Freelance work on certain days, for those who offer it and those who do it. */
export const freelanceVacancies: RestHandlers = {
  customerFixedFreelanceVacancyCreatorFRGetValidationConfig: () => ({
    minBreakDuration: 15,
    minSlotDuration: 60,
    maxSlotDuration: 660,
  }),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreation: ({
    fixedFreelanceVacancyCreationData,
  }) => ({
    isValid: Boolean(fixedFreelanceVacancyCreationData?.days.length),
    validationMessages: fixedFreelanceVacancyCreationData?.days.length ? [] : [{ code: 'Choose at least one day.' }],
  }),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForCandidates: ({
    fixedFreelanceVacancyForCandidatesCreationData: given,
  }) => validate(given?.candidateIds ?? []),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForPool: ({ customerid }, { world }) =>
    validate(world.dossiers.customer(customerid).pool.map(({ candidateId }) => candidateId)),
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy: ({ fixedFreelanceVacancyCreationData }, call) => {
    const job = call.world.jobs.create(readVacancy(fixedFreelanceVacancyCreationData, call));
    call.world.jobs.invite(job);
    return { id: job.id };
  },
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancyForCandidates: (
    { fixedFreelanceVacancyForCandidatesCreationData: given },
    call,
  ) => {
    const job = call.world.jobs.create(readVacancy(given?.vacancy, call));
    call.world.jobs.invite(
      job,
      (given?.candidateIds ?? []).map((id) => call.world.candidate(id)),
    );
    return { vacancyId: job.id };
  },
  customerFixedFreelanceContractsCreatorFRValidateFixedFreelanceDirectOffer: () => ({
    isValid: true,
    validationMessages: [],
  }),
  customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer: (
    { createFixedFreelanceDirectOfferRequestBody: given },
    call,
  ) => {
    const days = given!.contract.contractDays.map((day) => ({ ...day, numberOfPeople: 1, practical: '' }));
    const job = call.world.jobs.create(readVacancy({ ...given!.contract, days }, call));
    const [first] = call.world.jobs.offer(job, [call.world.candidate(given!.candidateId)]);
    return { contractComponentId: first.id };
  },

  customerFixedFreelanceVacancyFRGetFixedFreelanceVacancy: ({ vacancyid }, call) =>
    toVacancy(own(vacancyid, call), call),
  customerFixedFreelanceVacancyFRGetRequirements: ({ vacancyid }, call) => toNeeds(own(vacancyid, call)),
  customerFixedFreelanceVacancyFRUpdateVacancy: ({ vacancyid, fixedFreelanceVacancyUpdateData: given }, call) => {
    const job = own(vacancyid, call);
    job.title = given?.title ?? job.title;
    job.description = given?.description ?? job.description;
  },
  customerFixedFreelanceVacancyFRCloseFixedFreelanceVacancy: ({ vacancyid }, call) => {
    own(vacancyid, call).isOpen = false;
  },
  customerFixedFreelanceVacancyFRDisableApplyToAllDays: ({ vacancyid }, call) => {
    own(vacancyid, call).mustAcceptAllDays = false;
  },
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForAll: ({ vacancyid }, call) => {
    call.world.jobs.invite(own(vacancyid, call));
  },
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForCandidate: ({ vacancyid, ...given }, call) => {
    const { candidateId } = given.customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest!;
    call.world.jobs.invite(own(vacancyid, call), [call.world.candidate(candidateId)]);
  },

  customerFixedFreelanceApplicationFRGetInterestedCandidatesForFixedFreelance: ({ vacancyid }, call) =>
    groups(own(vacancyid, call), call)
      .filter(([{ status }]) => status === NegoStatus.Interested)
      .map((group) => ({
        id: group[0].id,
        candidateId: group[0].candidate.id,
        status: 'Interested',
        matchLevel: null,
        days: group.map(({ job, shift }) => ({ vacancyDay: shift.id, fee: netPay(job, shift) })),
      })),
  customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication: (
    { applicationid, fixedVacancyApplyOrAcceptRequest: given },
    call,
  ) => {
    const group = groupOf(applicationid, call);
    for (const nego of chosen(group, given?.vacancyDayIds)) call.world.jobs.move(nego, NegoStatus.Offered);
    return { contractComponentId: group[0].id };
  },
  customerFixedFreelanceApplicationFRCustomerRejectFixedFreelanceApplication: ({ applicationid }, call) =>
    move(groupOf(applicationid, call), NegoStatus.Rejected, call),
  customerFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCustomer: (
    { vacancyid },
    call,
  ) => groups(own(vacancyid, call), call).filter(isContract).map(toComponent),
  customerFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: ({ componentid }, call) =>
    toComponent(groupOf(componentid, call)),
  customerContractsGetContractComponents: ({ customerid, from, to }, call) => {
    const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
    const jobs = call.world.jobs.list.filter(
      ({ customer, contract, shifts }) =>
        customer.id === Number(customerid) &&
        contract === 'Freelance' &&
        shifts.some(({ at }) => first <= at && at <= last),
    );
    return jobs.flatMap((job) => groups(job, call).filter(isContract).map(toComponent));
  },

  candidateFixedFreelanceVacancyFRGetFixedFreelanceVacancy: ({ vacancyid, candidateid }, call) => {
    const job = find(call.world.jobs.list, vacancyid);
    const [first, ...others] = call.world.jobs.of(job, call.world.candidate(candidateid));
    if (!first) throw new Refusal('There is no such vacancy.', 404);
    const hasApplied = first.status === NegoStatus.Interested;
    return {
      ...toVacancy(job, call),
      customerId: job.customer.id,
      inviteId: first.status ? null : first.id,
      applicationId: hasApplied ? first.id : null,
      minimumDaysToSelectForInstantContract: 1,
      days: [first, ...others].map(({ shift, status }) => ({
        id: shift.id,
        at: shift.at,
        status,
        wage: netPay(job, shift),
        slots: toSlots(shift),
      })),
    };
  },
  candidateFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: ({ componentid }, call) => {
    const group = groupOf(componentid, call);
    const { job } = group[0];
    return {
      ...toComponent(group),
      offerExpiry: startOf(group[0].shift).toISOString(),
      contract: {
        id: group[0].id,
        customerId: job.customer.id,
        subfunctionId: job.subfunction.id,
        description: job.description,
        dressCode: job.dress,
        wagePerHour: job.wage,
        address: addressOf(job),
      },
    };
  },
  candidateFixedFreelanceInvitesFRApply: ({ inviteid, fixedVacancyApplyOrAcceptRequest: given }, call) =>
    move(chosen(groupOf(inviteid, call), given?.vacancyDayIds), NegoStatus.Interested, call),
  candidateFixedFreelanceInvitesFRAccept: ({ inviteid, fixedVacancyApplyOrAcceptRequest: given }, call) =>
    accept(chosen(groupOf(inviteid, call), given?.vacancyDayIds), call),
  candidateFixedFreelanceContractComponentsFRAcceptOfferForFixedFreelanceContractComponent: ({ componentid }, call) =>
    accept(
      groupOf(componentid, call).filter(({ status }) => status === NegoStatus.Offered),
      call,
    ),
  candidateFixedFreelanceContractComponentsFRDeclineOfferForFixedFreelanceContractComponent: ({ componentid }, call) =>
    move(groupOf(componentid, call), NegoStatus.Declined, call),
};

function own(id: number | string, { customer, world }: Call): Job {
  const job = find(world.jobs.list, id);
  if (job.customer !== customer || job.contract !== 'Freelance') throw new Refusal('There is no such vacancy.', 404);
  return job;
}

function groups(job: Job, { world }: Call): Group[] {
  const candidates = new Set(world.jobs.negotiations.filter((nego) => nego.job === job).map((nego) => nego.candidate));
  return [...candidates].map((candidate) => world.jobs.of(job, candidate) as unknown as Group);
}

const isContract = ([{ status }]: Group) =>
  Boolean(status) && status !== NegoStatus.Interested && status !== NegoStatus.NotInterested;

const chosen = (group: Group, days: readonly number[] | undefined) =>
  group.filter(({ shift }) => !days || days.includes(shift.id));

function move(negotiations: readonly Group[number][], status: NegoStatus, { world }: Call): void {
  for (const nego of negotiations) world.jobs.move(nego, status);
}

/** All days or none. */
function accept(negotiations: readonly Group[number][], { world }: Call): void {
  for (const { shift } of negotiations) world.jobs.demandPlace(shift);
  for (const nego of negotiations) world.jobs.accept(nego);
}

function validate(ids: readonly number[]) {
  const candidates = ids.map((candidateId) => ({ candidateId, isValid: true, validationMessages: [] }));
  return { isJobValid: true, jobErrors: [], candidates };
}

function toComponent(group: Group): ApiContractComponent {
  const [first] = group;
  const { id, job, candidate } = first;
  return {
    id,
    contractType: 'FixedFreelance',
    status: offerStatusOf(first),
    vacancyId: job.id,
    contract: { id, candidateId: candidate.id, subfunctionId: job.subfunction.id, feePerHour: job.wage },
    contractDays: group.map((nego) => ({ ...toContractDay(nego), vacancyDayId: nego.shift.id })),
  };
}

function toVacancy(job: Job, call: Call): ApiFixedVacancy {
  const expiry = startOf(job.shifts[0]).toISOString();
  const isFilled = job.shifts.every((shift) => countsOf(shift, call).currentAccepted >= shift.nr);
  return {
    ...toNeeds(job),
    id: job.id,
    subfunctionId: job.subfunction.id,
    title: job.title,
    description: job.description,
    dressCode: job.dress,
    status: isFilled ? 'Filled' : job.isOpen ? 'Searching' : 'Closed',
    isSearch: job.isOpen,
    expiry,
    applyToAllDays: job.mustAcceptAllDays,
    isInstantContract: job.isInstantContract,
    instantContractType: job.isInstantContract ? 'Speed' : 'None',
    tool: 'None',
    currentInterested: interested(job, call),
    feePerHour: job.wage,
    address: addressOf(job),
    educationId: job.wishes.education,
    educationFields: [],
    languageIds: job.wishes.languages.map(({ id }) => id),
    days: job.shifts.map((shift) => ({
      ...toVacancyDay(shift, call),
      expiry: startOf(shift).toISOString(),
      practical: '',
    })),
  };
}

function readVacancy(given: Given, { customer, world }: Call): NewJob {
  if (!given?.days?.length) throw new Refusal('Choose at least one day.');
  const skills = (list: ApiFixedVacancyRequest['software'] = []) =>
    list.map(({ id, level }) => ({ id, level: mapRequirementLevel(level) }));
  const needs = (list: ApiFixedVacancyRequest['vehicles'] = []) =>
    list.map(({ type, required }) => ({ type: String(type), required }));
  const [office] = customer.company.locations;
  const { id, ...place } = given.address as Partial<Address>;
  const known = customer.company.locations.find((one) => one.id === id);
  return {
    customer,
    contract: 'Freelance',
    type: JobType.Normal,
    subfunction: find(world.subfunctions, given.subfunctionId ?? 0),
    title: given.title ?? '',
    description: given.description ?? '',
    dress: given.dressCode ?? '',
    address: known ?? { ...office, ...(place.street && place), id: 0 },
    wage: given.feePerHour ?? 0,
    statutes: [],
    isInstantContract: given.isInstantContract ?? false,
    mustAcceptAllDays: given.applyToAllDays ?? false,
    wishes: {
      languages: skills(given.languages),
      software: skills(given.software),
      programmingLanguages: skills(given.programmingLanguages),
      vehicles: needs(given.vehicles).map(({ type: vehicle, required }) => ({ vehicle, required })),
      equipment: needs(given.equipments).map(({ type: equipment, required }) => ({ equipment, required })),
      education: given.educationId ?? null,
    },
    shifts: given.days.map(({ at, slots, numberOfPeople }) => ({
      at: dateTimeToDateString(at),
      parts: slots.map(({ from, to, break: pause }) => ({ start: from, stop: to, break: pause })),
      nr: numberOfPeople,
    })),
  };
}
