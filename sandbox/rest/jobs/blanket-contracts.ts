import { addDays } from 'date-fns';
import type { ApiBlanketWork, ApiBlanketWorkRequest } from '#api/fr/models/blanket-work';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import { getISOWeekDays } from '#core/common/dates/weeks';
import { hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import {
  pricesOf,
  workOf,
  type BlanketApplication,
  type BlanketContract,
  type BlanketWork,
} from '#sandbox/world/blanket-vacancies';
import {
  acceptRegularApplication,
  offerRegularWorkToAll,
  payFor,
  planWeek,
  rejectRegularApplication,
  resendRegularOffer,
  revokeRegularOffer,
} from '#sandbox/world/work/regular';
import { hoursTaken } from '#sandbox/world/work/needs';
import { restsUntil } from '#sandbox/world/work/rest';
import type { World } from '#sandbox/world/world';
import type { RestHandlers } from '../handlers';
import { own } from './blanket-vacancies';
import { toRegularWork, type Id } from './records';

/** Who has applied for the customer's regular work, and the contracts that came of it. */
export const blanketContracts: RestHandlers = {
  /** Invites that nobody has answered are none of the customer's business. */
  customersBlanketApplicationFindByVacancy: ({ vacancy }, call) =>
    own(vacancy, call)
      .applications.filter(({ status }) => status !== 'Invited')
      .map((one) => toApplication(one, call)),
  customersBlanketApplicationGetById: ({ application }, call) => toApplication(applicationOf(application, call), call),
  customersBlanketApplicationGetPricing: ({ application }, call) => {
    const { feePerWeek } = pricesFor(applicationOf(application, call), call.world);
    return { feePerWeek };
  },
  customersBlanketApplicationAcceptApplication: ({ application, ...given }, call) => {
    const period = given.customersBlanketApplicationAcceptApplicationRequest;
    if (!period) throw new Refusal(refusals.noPeriod);
    const found = applicationOf(application, call);
    acceptRegularApplication(call.world, found, { from: period.start, to: period.end });
  },
  customersBlanketApplicationRejectApplication: ({ application }, call) =>
    rejectRegularApplication(call.world, applicationOf(application, call)),

  /** Without a vacancy, to people whom the customer knows. */
  customerBlanketContractsFRCreate: ({ customerBlanketContractsFRCreateRequest: given }, call) => {
    const { work, candidates } = readOffer(given, call);
    const { from, to } = work;
    const offers = candidates.map((candidate) => ({ customer: call.customer, candidate, work, from, to }));
    offerRegularWorkToAll(call.world, offers);
  },
  customerBlanketContractsFRGetPricing: ({ customerBlanketContractsFRCreateRequest: given }, call) => {
    const { work, candidates } = readOffer(given, call);
    return candidates.map((candidate) => {
      const { feePerWeek } = pricesOf(work, payFor(call.world, call.customer, work, candidate));
      return { candidateId: candidate.id, feePerWeek };
    });
  },
  customerBlanketContractsFRResendContract: ({ id, resendBlanketContractRequest: period }, call) => {
    if (!period) throw new Refusal(refusals.noPeriod);
    resendRegularOffer(call.world, contractOf(id, call), { from: period.start, to: period.end });
  },
  customerBlanketContractsRevokeContract: ({ id }, call) => revokeRegularOffer(call.world, contractOf(id, call)),

  customerBlanketContractsFRGetByCustomerId: (_, call) => ownContracts(call).map(toContract),
  customerBlanketContractsFRGetById: ({ id }, call) => toContract(contractOf(id, call)),
  customerBlanketContractsFRGetByIds: ({ requestBody: ids }, call) =>
    ownContracts(call)
      .filter(({ id }) => ids?.includes(id))
      .map(toContract),
  /** Nobody has to do anything about those that were declined or sent anew. */
  customerBlanketContractsFindOpenDirectContractsByCustomer: (_, call) =>
    directContracts(call, 'Offered', 'Revoke', 'TooLate'),
  customerBlanketContractsFindFilledDirectContractsByCustomer: (_, call) => directContracts(call, 'Accepted'),
  customerBlanketContractVacancyFRGetByVacancyId: ({ id }, call) => {
    const vacancy = own(id, call);
    return ownContracts(call)
      .filter((one) => one.vacancy === vacancy)
      .map(toContract);
  },

  customerBlanketContractPlanningsFindPlanningsByCustomerAndYearweek: ({ yearweek }, call) =>
    ownContracts(call)
      .filter(({ status }) => status === 'Accepted')
      .map(({ id, plannedWeeks }) => ({
        blanketContractId: id,
        status: plannedWeeks.has(Number(yearweek)) ? 'Planned' : 'Open',
      })),
  customerBlanketContractPlanningsGetAvailabilitiesForCandidates: ({ id, yearweek }, call) => {
    const contract = contractOf(id, call);
    return daysOf(yearweek).map((at) => ({ at, ...unavailability(contract, at, call.world) }));
  },
  customerBlanketContractPlanningsCreatePlanning: ({ id, yearweek, ...given }, call) => {
    const plan = given.customerBlanketContractPlanningsCreatePlanningRequest;
    const contract = contractOf(id, call);
    const dates = daysOf(yearweek);
    const days = weekDaysFromMonday.flatMap((name, distance) => {
      const parts = plan?.[name]?.parts;
      return parts ? [{ at: dates[distance], parts }] : [];
    });
    planWeek(call.world, contract, dates[0], days);
  },
};

/** Of work that isn't over. */
const directContracts = (call: Call, ...statuses: readonly BlanketContract['status'][]) =>
  ownContracts(call)
    .filter(({ vacancy, status }) => !vacancy && statuses.includes(status))
    .filter(({ to }) => dateTimeToDateString(to) >= call.world.clock.day())
    .map(toContract);

/** The dates from Monday: 202612 is the twelfth week of 2026. */
function daysOf(yearweek: Id): string[] {
  const week = Number(yearweek);
  const { monday } = getISOWeekDays(week % 100, Math.floor(week / 100));
  return weekDaysFromMonday.map((_, distance) => dateTimeToDateString(addDays(monday, distance)));
}

/** Other work, the rest after it and what the candidate has said. */
function unavailability(contract: BlanketContract, at: string, world: World) {
  const { candidate } = contract;
  const away = world.availabilities
    .filter((one) => one.candidate === candidate.id && one.at === at && one.type === AvailabilityState.unavailable)
    .map(({ from: start, to: stop }) => ({ start, stop }));
  const works = hoursTaken(candidate, at, world, contract)
    .filter((hours) => hours.at === at)
    .flatMap(({ parts }) => parts);
  const rested = restsUntil(candidate, at, world, contract);
  const rests = rested > 0 ? [{ start: 0, stop: rested }] : [];
  const unavailableParts = [...rests, ...away, ...works].map(({ start, stop }) => ({ start, stop }));
  const isWholeDay = unavailableParts.some(({ start, stop }) => stop - start >= 1425);
  if (!unavailableParts.length) return { unavailable: null, unavailableParts };
  return { unavailable: isWholeDay ? 'Unavailable' : 'Partial', unavailableParts } as const;
}

function readOffer(given: ApiBlanketWorkRequest | null | undefined, { world }: Call) {
  if (!given?.candidateIds?.length) throw new Refusal(refusals.nobodyChosen);
  const { candidateIds, ...work } = given;
  return { work: work as unknown as BlanketWork, candidates: candidateIds.map((id) => world.candidate(id)) };
}

function applicationOf(id: Id, { customer, world }: Call): BlanketApplication {
  const found = world.blanketVacancies
    .filter((vacancy) => vacancy.customer === customer && vacancy.kind === 'interim')
    .flatMap(({ applications }) => applications)
    .find((one) => one.id === Number(id));
  if (!found) throw new Refusal('There is no such application.', 404);
  return found;
}

/** The asker's own, on either side. */
export const ownContracts = ({ person, world }: Call): BlanketContract[] =>
  world.blanketContracts.filter(({ customer, candidate }) => customer === person || candidate === person);

export function contractOf(id: Id, call: Call): BlanketContract {
  const found = ownContracts(call).find((one) => one.id === Number(id));
  if (!found) throw new Refusal('There is no such contract.', 404);
  return found;
}

function toApplication(application: BlanketApplication, { world }: Call) {
  const { id, candidate, status } = application;
  return { id, candidateId: candidate.id, status, feePerHour: pricesFor(application, world).feePerHour };
}

function pricesFor({ vacancy, candidate }: BlanketApplication, world: World) {
  const work = workOf(vacancy);
  return pricesOf(work, payFor(world, vacancy.customer, work, candidate));
}

export function toContract({ id, customer, candidate, work, pay, from, to, status }: BlanketContract): ApiBlanketWork {
  const regular = toRegularWork(customer, work, pay);
  return {
    ...regular,
    id,
    from,
    to,
    status,
    candidateId: candidate.id,
    customerId: customer.id,
    roster: { ...regular.roster, plannedHoursPerWeek: hoursPerWeekOf(work.roster) },
  };
}
