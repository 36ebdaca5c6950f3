import { addDays } from 'date-fns';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { getWeekAndYearISO8601, mondayOfTheWeek } from '#core/common/dates/weeks';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import {
  agreedWeek,
  feesOf,
  outlineOf,
  placeOf,
  subfunctionOf,
  workOf,
  type BlanketApplication,
  type BlanketContract,
  type BlanketVacancy,
  type BlanketWork,
} from '../blanket-vacancies';
import { noWishes, type Hours, type Job } from '../jobs';
import { isBlocked, type Candidate, type Customer } from '../people';
import type { World } from '../world';
import { isBusy, isContractReady } from './needs';
import { tell } from './notices';
import { demandPapers, sign } from './offers';

/** Days that people have to answer an offer of regular work. */
const timeToAnswer = 7;

/** Asks nobody twice. Without a choice it goes to all whom it suits. */
export function inviteToRegularWork(
  world: World,
  vacancy: BlanketVacancy,
  candidates: readonly Candidate[] = world.jobs.matching(outlineOf(vacancy)),
): void {
  const { applications } = vacancy;
  for (const candidate of candidates) {
    if (applications.some((one) => one.candidate === candidate)) continue;
    const application: BlanketApplication = { id: world.newId(), vacancy, candidate, status: 'Invited' };
    applications.push(application);
    tell(world, candidate, 'NewBlanketVacancy', application);
  }
}

/** Nobody new is found for it, and applicants needn't wait. Offers and contracts stay. */
export function closeRegularVacancy(world: World, vacancy: BlanketVacancy): void {
  vacancy.isOpen = false;
  for (const application of vacancy.applications)
    if (application.status === 'Interested') rejectRegularApplication(world, application);
}

/** What the candidate thinks of the invite, as long as the customer hasn't decided. */
export function answerRegularInvite(world: World, application: BlanketApplication, isInterested: boolean): void {
  if (application.status === 'Accepted' || application.status === 'Rejected')
    throw new Refusal(refusals.companyDecided);
  application.status = isInterested ? 'Interested' : 'NotInterested';
  if (isInterested) tell(world, application.vacancy.customer, 'BlanketVacancyIsInterested', application);
}

export function rejectRegularApplication(world: World, application: BlanketApplication): void {
  decide(application, 'Rejected');
  tell(world, application.candidate, 'BlanketApplicationRejected', application);
}

/** The applicant gets an offer for a period. */
export function acceptRegularApplication(
  world: World,
  application: BlanketApplication,
  period: Pick<BlanketContract, 'from' | 'to'>,
): BlanketContract {
  demandPeriod(period);
  decide(application, 'Accepted');
  const { vacancy, candidate } = application;
  return offerRegularWork(world, { ...period, customer: vacancy.customer, candidate, work: workOf(vacancy), vacancy });
}

function demandPeriod({ from, to }: Pick<BlanketContract, 'from' | 'to'>): void {
  if (new Date(to) < new Date(from)) throw new Refusal(refusals.noPeriod);
}

function decide(application: BlanketApplication, status: 'Accepted' | 'Rejected'): void {
  if (application.status !== 'Interested') throw new Refusal(refusals.settled);
  application.status = status;
}

interface RegularOffer extends Pick<BlanketContract, 'from' | 'to' | 'vacancy'> {
  readonly customer: Customer;
  readonly candidate: Candidate;
  readonly work: BlanketWork;
}

/** With a vacancy for somebody who applied, without one for somebody whom the customer knows. */
export function offerRegularWork(world: World, offer: RegularOffer): BlanketContract {
  demandPeriod(offer);
  const { candidate } = offer;
  if (!isContractReady({ candidate, job: { contract: 'Interim' } }, world)) throw new Refusal(refusals.notReady);
  if (isBlocked(candidate)) throw new Refusal(refusals.notEverybody);
  if (isFilled(offer, world)) throw new Refusal(refusals.tooManyPeople);
  const isOut = world.blanketContracts.some(
    ({ customer, candidate, status, from, to }) =>
      status === 'Offered' &&
      customer === offer.customer &&
      candidate === offer.candidate &&
      from === offer.from &&
      to === offer.to,
  );
  if (isOut) throw new Refusal(refusals.offeredBefore);
  const answerBy = addDays(world.clock.now(), timeToAnswer);
  const plannedWeeks = new Set<number>();
  const contract: BlanketContract = { ...offer, id: world.newId(), status: 'Offered', answerBy, plannedWeeks };
  world.blanketContracts.push(contract);
  tell(world, offer.candidate, offer.vacancy ? 'BlanketNewOffer' : 'BlanketDirectOffer', contract);
  return contract;
}

export function answerRegularOffer(world: World, contract: BlanketContract, status: 'Accepted' | 'Declined'): void {
  demandOpenOffer(contract);
  if (status === 'Accepted') demandWork(world, contract);
  contract.status = status;
  if (status === 'Accepted') begin(world, contract);
  const name = status === 'Accepted' ? 'BlanketContractOfferAccepted' : 'BlanketContractOfferDeclined';
  tell(world, contract.customer, name, contract);
}

/** The same rules as for a single day. */
function demandWork(world: World, contract: BlanketContract): void {
  const { candidate, customer, work } = contract;
  if (isFilled(contract, world)) throw new Refusal(refusals.taken);
  const subfunction = subfunctionOf(customer, work);
  demandPapers(world, candidate, { customer, subfunction, contract: 'Interim', wishes: noWishes });
}

/** Whether a vacancy has all its people. What goes to somebody without one is theirs alone. */
function isFilled({ vacancy }: Pick<BlanketContract, 'vacancy'>, { blanketContracts }: World): boolean {
  if (!vacancy) return false;
  const { requiredPeople = 1 } = workOf(vacancy);
  return (
    blanketContracts.filter((one) => one.vacancy === vacancy && one.status === 'Accepted').length >= requiredPeople
  );
}

/** With the last place taken, the other offers end. Until the first week that the customer can plan, the agreed hours hold. */
function begin(world: World, contract: BlanketContract): void {
  const { vacancy, candidate, work, from, to } = contract;
  if (isFilled(contract, world))
    for (const other of world.blanketContracts)
      if (other.vacancy === vacancy && other.status === 'Offered') revokeRegularOffer(world, other);
  const now = world.clock.now();
  const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
  const days = agreedWeek(work, mondayOfTheWeek(now)).filter(
    (hours) => first <= hours.at && hours.at <= last && !world.jobs.hasBegun(hours) && !isBusy(candidate, hours, world),
  );
  if (days.length) fillWeek(world, contract, getWeekAndYearISO8601(now), days);
}

export function revokeRegularOffer(world: World, contract: BlanketContract): void {
  demandOpenOffer(contract);
  contract.status = 'Revoke';
  tell(world, contract.candidate, 'BlanketContractOfferRevoked', contract);
}

/** Offers that came too late or were withdrawn can go out anew, for another period. */
export function resendRegularOffer(
  world: World,
  contract: BlanketContract,
  period: Pick<BlanketContract, 'from' | 'to'>,
): BlanketContract {
  if (contract.status !== 'TooLate' && contract.status !== 'Revoke') throw new Refusal(refusals.offerOpen);
  const { customer, candidate, work, vacancy } = contract;
  const renewed = offerRegularWork(world, { ...period, customer, candidate, work, vacancy });
  contract.status = 'Resent';
  return renewed;
}

function demandOpenOffer({ status }: BlanketContract): void {
  if (status !== 'Offered') throw new Refusal(refusals.settled);
}

/** Customers plan one week ahead: contracts that run then and still have no hours. */
export function contractsToPlan(customer: Customer, { blanketContracts, clock }: World): BlanketContract[] {
  const next = addDays(clock.now(), 7);
  const [monday, end] = [mondayOfTheWeek(next), addDays(mondayOfTheWeek(next), 7)];
  return blanketContracts
    .filter((contract) => contract.customer === customer && contract.status === 'Accepted')
    .filter(({ from, to }) => new Date(from) < end && new Date(to) >= monday)
    .filter(({ plannedWeeks }) => !plannedWeeks.has(getWeekAndYearISO8601(next)));
}

/** Each planned day becomes a contract like a temp's: it is clocked, confirmed and paid in the same way. */
export function planWeek(world: World, contract: BlanketContract, week: number, days: readonly Hours[]): void {
  if (contract.status !== 'Accepted') throw new Refusal(refusals.noContract);
  if (contract.plannedWeeks.has(week)) throw new Refusal(refusals.weekPlanned);
  if (days.some((hours) => world.jobs.hasBegun(hours))) throw new Refusal(refusals.weekBegun);
  if (days.some((hours) => isBusy(contract.candidate, hours, world))) throw new Refusal(refusals.worksElsewhere);
  fillWeek(world, contract, week, days);
  tell(world, contract.candidate, 'BlanketPlanningCreated', contract);
}

function fillWeek(world: World, contract: BlanketContract, week: number, days: readonly Hours[]): void {
  const job = diaryOf(world, contract);
  const negotiations = days.map((hours) => {
    const shift = { ...hours, id: world.newId(), nr: 1 };
    job.shifts.push(shift);
    return world.jobs.connect(job, shift, contract.candidate, InviteWhy.Manual);
  });
  sign(world, negotiations);
  contract.plannedWeeks.add(week);
}

/** The job that holds the days of a contract. */
function diaryOf(world: World, contract: BlanketContract): Job {
  const known = world.jobs.list.find(({ regular }) => regular === contract);
  if (known) return known;
  const { customer, work } = contract;
  const job = world.jobs.create({
    customer,
    subfunction: subfunctionOf(customer, work),
    contract: 'Interim',
    type: JobType.Normal,
    title: work.title,
    description: work.description,
    dress: '',
    address: placeOf(customer, work),
    wage: feesOf(work).grossPerHour,
    statutes: [],
    isInstantContract: false,
    mustAcceptAllDays: true,
    wishes: noWishes,
    regular: contract,
    shifts: [],
  });
  job.isOpen = false;
  return job;
}
