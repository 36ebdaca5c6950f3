import type { ApiContractComponent } from '#api/core/models/contracts';
import type { ApiSlot } from '#api/core/models/shared';
import type { ApiPendingEdit } from '#api/fr/models/freelance-contracts';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { HireStatus, NotWorkedHireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { ApiFixedFreelanceOfferModel } from '#core/common/wire/rest-models/offer-models';
import { toApiEquipmentType, toApiLevel, toApiVehicleType } from '#domain/jobs/requirement-codes';
import { isSameSlot } from '#domain/time-slots/time-slot';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { pricesOf, payOf, placeOf, type BlanketWork } from '#sandbox/world/blanket-vacancies';
import {
  byDate,
  isAccepted,
  termsOf,
  workedHours,
  type Hours,
  type Job,
  type JobShift,
  type Negotiation,
} from '#sandbox/world/jobs';
import { netPay } from '#sandbox/world/pay';
import type { Candidate, Customer } from '#sandbox/world/people';

export type Id = number | string;

export const valid = { isValid: true, validationMessages: [] };

export const toSlots = ({ parts }: Pick<Hours, 'parts'>): ApiSlot[] =>
  parts.map(({ start, stop, break: pause = null }, index) => ({ id: index + 1, from: start, to: stop, break: pause }));

export const toParts = (slots: readonly ApiSlot[]): ShiftPart[] =>
  slots.map(({ from, to, break: pause }) => ({ start: from, stop: to, break: pause }));

export function contractTypeOf({ job, candidate }: Pick<Negotiation, 'job' | 'candidate'>) {
  const { contract, type, regular } = job;
  if (contract === 'Freelance') return ApiContractType.FixedFreelance;
  // Whoever comes instead does so for that day.
  if (regular?.candidate === candidate) return ApiContractType.LegacyBlanketInterim;
  return type === JobType.Jobday ? ApiContractType.LegacyJobDay : ApiContractType.LegacyFixedInterim;
}

/** A candidate's shifts of one job. The first gives the invite, the application and the contract their number. */
export type Group = readonly [Negotiation, ...Negotiation[]];

export function groupsOf(candidate: Candidate, { world }: Call, test: (nego: Negotiation) => boolean): Group[] {
  return groupBy(world.jobs.ofCandidate(candidate).filter(test), ({ job }) => job);
}

export function groupsOfJob(job: Job, { world }: Call, test: (nego: Negotiation) => boolean): Group[] {
  const own = world.jobs.negotiations.filter((nego) => nego.job === job && test(nego));
  return groupBy(own, ({ candidate }) => candidate);
}

const groupBy = (negotiations: readonly Negotiation[], key: (nego: Negotiation) => object | undefined) =>
  [...Map.groupBy(negotiations, key).values()].map((group) => byDate(group) as [Negotiation, ...Negotiation[]]);

/** All that the asker has to do with the job behind the number of an invite, an application or a contract. */
export function groupOf(id: Id, { person, world }: Call): Group {
  const found = world.jobs.negotiations.find((nego) => nego.id === Number(id));
  if (!found || (found.candidate !== person && found.job.customer !== person))
    throw new Refusal('There is no such vacancy.', 404);
  return world.jobs.of(found.job, found.candidate) as [Negotiation, ...Negotiation[]];
}

/** The same, as far as it was offered or agreed on together. */
export function componentOf(id: Id, call: Call): Group {
  const state = stateOf(dayOf(id, call));
  const [first, ...others] = groupOf(id, call).filter((nego) => hasTerms(nego) && stateOf(nego) === state);
  if (!first) throw new Refusal('There is no such offer.', 404);
  return [first, ...others];
}

/** The contracts of a job, and apart from them what is on offer or has come to nothing. */
export const componentsOf = (job: Job, call: Call): Group[] => groupsOfJob(job, call, hasTerms).flatMap(byState);

export const byState = (group: Group): Group[] =>
  [...Map.groupBy(group, stateOf).values()] as [Negotiation, ...Negotiation[]][];

const stateOf = ({ hire, status }: Negotiation) => (hire ? 'agreed' : status);

/** The asker's own day with this number. */
export const dayOf = (id: Id, call: Call): Negotiation => groupOf(id, call).find((nego) => nego.id === Number(id))!;

export function ownFreelanceDays(status: NegoStatus, { person, world }: Call): Negotiation[] {
  return world.jobs.negotiations.filter(
    (nego) =>
      nego.status === status &&
      nego.job.contract === 'Freelance' &&
      (nego.candidate === person || nego.job.customer === person),
  );
}

export const isApplied = ({ status }: Negotiation) => status === NegoStatus.Interested;
export const isOffered = ({ status }: Negotiation) => status === NegoStatus.Offered;
/** From the offer on there is a contract, or the beginning of one. */
const hasTerms = ({ terms }: Negotiation) => Boolean(terms);

const { StatusEnum } = ApiFixedFreelanceOfferModel;
const offerStatuses: Partial<Record<NegoStatus, keyof typeof StatusEnum>> = {
  [NegoStatus.Offered]: 'Offered',
  [NegoStatus.Declined]: 'Declined',
  [NegoStatus.CancelledByCandidate]: 'Declined',
  [NegoStatus.CancelledByCustomer]: 'Declined',
  [NegoStatus.Rejected]: 'Revoked',
  [NegoStatus.TooLate]: 'Expired',
};
export const offerStatusOf = ({ status }: Negotiation) => offerStatuses[status!] ?? StatusEnum.Accepted;

export function toContractDay(nego: Negotiation) {
  const terms = workedHours(nego);
  return { id: nego.id, at: terms.at, status: dayStatusOf(nego), wage: netPay(terms), slots: toSlots(terms) };
}

function dayStatusOf({ hire }: Negotiation): 'Open' | 'Planned' | 'Worked' | 'NotWorked' {
  if (!hire) return 'Open';
  // That a freelancer wasn't there is settled once the company says so, too.
  const isSettled = !hire.sheet || !!hire.sheet.approvedAt;
  if (isSettled && NotWorkedHireStatus.includes(hire.status)) return 'NotWorked';
  return hire.status === HireStatus.GrossBlocked ? 'Planned' : 'Worked';
}

/** The days of one person that were offered or agreed on. */
export function toComponent(group: Group): ApiContractComponent {
  const [first] = group;
  const { id, job, candidate } = first;
  return {
    id,
    contractType: 'FixedFreelance',
    status: offerStatusOf(group.find(isAccepted) ?? first),
    vacancyId: job.id,
    contract: { id, candidateId: candidate.id, subfunctionId: job.subfunction.id, feePerHour: termsOf(first).wage },
    contractDays: group.map((nego) => ({ ...toContractDay(nego), vacancyDayId: nego.shift.id })),
  };
}

/** Freelance days that the customer wants to call off, as they were asked for. One answer settles them together. */
export const cancelRequests = (call: Call) =>
  groupBy(ownFreelanceDays(NegoStatus.CancelRequest, call), ({ cancellation }) => cancellation).map(toCancelRequest);

/** A request has the number of any of its days. */
export function daysToCancel(id: Id, call: Call): Group {
  const asked = dayOf(id, call);
  const others = ownFreelanceDays(NegoStatus.CancelRequest, call).filter(
    (day) => day !== asked && day.cancellation === asked.cancellation,
  );
  return [asked, ...others];
}

export function toCancelRequest(days: Group) {
  const [{ id, job, candidate }] = days;
  const contractDayIds = days.map((day) => day.id);
  return { id, candidateId: candidate.id, customerId: job.customer.id, contractId: id, contractDayIds };
}

export function addressOf({ address }: Pick<Job, 'address'>) {
  const { id: _, bus = null, ...place } = address;
  return { ...place, bus };
}

/** Regular work with all that its readers need: fees, the whole address and the hours of a week. */
export function toRegularWork(customer: Customer, work: BlanketWork, pay = payOf(customer, work)) {
  return {
    ...work,
    ...pricesOf(work, pay),
    address: addressOf({ address: placeOf(customer, work) }),
  };
}

export function toNeeds({ wishes }: Job) {
  const skills = (list: Job['wishes']['software']) => list.map(({ id, level }) => ({ id, level: toApiLevel(level) }));
  return {
    languages: skills(wishes.languages),
    software: skills(wishes.software),
    programmingLanguages: skills(wishes.programmingLanguages),
    vehicles: wishes.vehicles.map(({ vehicle, required }) => ({ type: toApiVehicleType(vehicle), required })),
    equipments: wishes.equipment.map(({ equipment, required }) => ({ type: toApiEquipmentType(equipment), required })),
  };
}

/** How many people have applied and wait for an answer. */
export const interested = (job: Job, call: Call): number => groupsOfJob(job, call, isApplied).length;

export function countsOf(shift: JobShift, { world }: Call) {
  const all = world.jobs.ofShift(shift);
  return {
    currentAccepted: world.jobs.accepted(shift).length,
    currentOffered: all.filter(isOffered).length,
    currentInterested: all.filter(isApplied).length,
    totalInterested: all.filter(({ status }) => status && status !== NegoStatus.NotInterested).length,
  };
}

export function toVacancyDay(shift: JobShift, call: Call) {
  const { id, at, nr: numberOfPeople, isGivenUp } = shift;
  return { ...countsOf(shift, call), id, at, slots: toSlots(shift), numberOfPeople, isGivenUp };
}

/** The hours that the customer asks for, which the freelancer has still to answer. */
export function toPendingEdit(nego: Negotiation): ApiPendingEdit {
  if (!nego.change) throw new Refusal('There is no change to answer.', 404);
  return {
    candidateId: nego.candidate.id,
    customerId: nego.job.customer.id,
    contractDayId: nego.id,
    requestedOn: nego.since.toISOString(),
    status: 'Pending',
    slots: changesOf(toSlots(termsOf(nego)), toSlots(nego.change)),
  };
}

/** What becomes of each slot of a day, and what comes in. */
function changesOf(before: readonly ApiSlot[], after: readonly ApiSlot[]) {
  const isIn = (slots: readonly ApiSlot[], slot: ApiSlot) => slots.some((other) => isSameSlot(slot, other));
  return [
    ...before.map(({ id, ...slot }) => ({ ...slot, slotId: id, type: isIn(after, slot) ? 'Unchanged' : 'Delete' })),
    ...after.filter((slot) => !isIn(before, slot)).map((slot) => ({ ...slot, slotId: null, type: 'Insert' })),
  ];
}
