import { addDays, addHours, max, min } from 'date-fns';
import { InviteWhy } from '#core/common/work/invite-why';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { dateTimeToDateString, parseApiDate, type DateValue } from '#core/common/dates/dates';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import { getWeekAndYearISO8601, mondayOfTheWeek } from '#core/common/dates/weeks';
import { Refusal } from '#sandbox/refusal';
import { about, refusals } from '#sandbox/refusals';
import {
  agreedDays,
  isPlanned,
  outlineOf,
  payOf,
  placeOf,
  statutesOf,
  subfunctionOf,
  wagesOf,
  workOf,
  type BlanketApplication,
  type BlanketContract,
  type BlanketVacancy,
  type BlanketWork,
  type Pay,
} from '../blanket-vacancies';
import { noWishes, overlap, type Hours, type Job, type Negotiation } from '../jobs';
import { nameFor } from '../names';
import { isBlocked, type Candidate, type Customer, type Person } from '../people';
import type { Words } from '../places';
import { isWished } from '../wishes';
import type { World } from '../world';
import { isBusy, isContractReady } from './needs';
import { tell } from './notices';
import { isAway } from './obstacles';
import { demandPapers, offeredTerms } from './offers';
import { isRested, lackOfRestIn, tooLittleRest } from './rest';
import { demandNoDay, demandSeparateParts, move } from './states';

/** What somebody gets for regular work, with what was agreed with a favourite. */
export function payFor(world: World, customer: Customer, work: BlanketWork, candidate: Candidate): Pay {
  const job = { customer, statutes: statutesOf(work), ...payOf(customer, work), ...wagesOf(work) };
  const { at: _, parts: __, ...pay } = offeredTerms(world, { job, candidate, shift: { at: '', parts: [], nr: 1 } });
  return pay;
}

/** Days that people have to answer an offer of regular work. */
const timeToAnswer = 7;

/** Asks nobody twice. Without a choice it goes to all whom it suits. */
export function inviteToRegularWork(world: World, vacancy: BlanketVacancy, candidates?: readonly Candidate[]): void {
  const { applications } = vacancy;
  vacancy.isForAll ||= !candidates;
  for (const candidate of candidates ?? world.jobs.matching(outlineOf(vacancy))) {
    if (applications.some((one) => one.candidate === candidate)) continue;
    const application: BlanketApplication = { id: world.newId(), vacancy, candidate, status: 'Invited' };
    applications.push(application);
    if (isWished(candidate, outlineOf(vacancy), world)) tell(world, candidate, 'NewBlanketVacancy', application);
  }
}

/** Nobody new is found for it, and applicants needn't wait. Offers and contracts stay. */
export function closeRegularVacancy(world: World, vacancy: BlanketVacancy, news?: Refused): void {
  vacancy.isOpen = false;
  for (const application of vacancy.applications)
    if (application.status === 'Interested') rejectRegularApplication(world, application, news);
}

type Refused = 'BlanketApplicationRejected' | 'BlanketApplicationExpired';

/** What the candidate thinks of the invite, as long as the customer hasn't decided. */
export function answerRegularInvite(world: World, application: BlanketApplication, isInterested: boolean): void {
  if (application.status === 'Accepted' || application.status === 'Rejected')
    throw new Refusal(refusals.companyDecided);
  application.status = isInterested ? 'Interested' : 'NotInterested';
  if (isInterested) tell(world, application.vacancy.customer, 'BlanketVacancyIsInterested', application);
}

export function rejectRegularApplication(
  world: World,
  application: BlanketApplication,
  news: Refused = 'BlanketApplicationRejected',
): void {
  demandApplication(application);
  application.status = 'Rejected';
  tell(world, application.candidate, news, application);
}

/** The applicant gets an offer for a period. */
export function acceptRegularApplication(
  world: World,
  application: BlanketApplication,
  period: Pick<BlanketContract, 'from' | 'to'>,
): BlanketContract {
  demandPeriod(period, world);
  demandApplication(application);
  const { vacancy, candidate } = application;
  const offer = { ...period, customer: vacancy.customer, candidate, work: workOf(vacancy), vacancy };
  const contract = offerRegularWork(world, offer);
  application.status = 'Accepted';
  return contract;
}

export function demandPeriod({ from, to }: Pick<BlanketContract, 'from' | 'to'>, { clock }: World): void {
  if (new Date(to) < new Date(from)) throw new Refusal(refusals.noPeriod);
  if (dateTimeToDateString(from) < clock.day()) throw new Refusal(refusals.futureMoment);
}

function demandApplication({ status }: BlanketApplication): void {
  if (status !== 'Interested') throw new Refusal(refusals.settled);
}

interface RegularOffer extends Pick<BlanketContract, 'from' | 'to' | 'vacancy'> {
  readonly customer: Customer;
  readonly candidate: Candidate;
  readonly work: BlanketWork;
}

/** To all of them, or to nobody: the customer reads who is in the way. */
export function offerRegularWorkToAll(world: World, offers: readonly RegularOffer[]): void {
  for (const offer of offers) demandOffer(world, offer, offers.length > 1);
  for (const offer of offers) offerRegularWork(world, offer);
}

function demandOffer(world: World, offer: RegularOffer, isOneOfSeveral = false): void {
  demandPeriod(offer, world);
  const { candidate, customer, work } = offer;
  if (work.roster.type === 'fixed') for (const day of weekDaysFromMonday) demandSeparateParts(work.roster[day]?.parts);
  const why = objectionTo(offer, world);
  if (why) throw new Refusal(isOneOfSeveral ? about([nameFor(customer, candidate, world)], why) : why);
}

function objectionTo(offer: RegularOffer, world: World): Words | undefined {
  const { candidate } = offer;
  if (!isReady(world, candidate, offer.from)) return refusals.notReady;
  if (isBlocked(candidate)) return refusals.mayNotWork;
  if (isFilled(offer, world)) return refusals.tooManyPeople;
  if (isTaken(offer, world)) return refusals.worksAlready;
  const isOut = world.blanketContracts.some(
    ({ customer, candidate, status, vacancy, work, from, to }) =>
      status === 'Offered' &&
      customer === offer.customer &&
      candidate === offer.candidate &&
      vacancy === offer.vacancy &&
      work.customerSubfunctionId === offer.work.customerSubfunctionId &&
      from === offer.from &&
      to === offer.to,
  );
  return isOut ? refusals.offeredBefore : undefined;
}

/** With a vacancy for somebody who applied, without one for somebody whom the customer knows. */
export function offerRegularWork(
  world: World,
  offer: RegularOffer,
  pay = payFor(world, offer.customer, offer.work, offer.candidate),
): BlanketContract {
  demandOffer(world, offer);
  const answerBy = min([addDays(world.clock.now(), timeToAnswer), offer.to]);
  const plannedWeeks = new Set<number>();
  // It stays where it is when the company moves.
  const work = { ...offer.work, address: placeOf(offer.customer, offer.work) };
  const contract: BlanketContract = {
    ...offer,
    work,
    id: world.newId(),
    pay,
    status: 'Offered',
    answerBy,
    plannedWeeks,
  };
  world.blanketContracts.push(contract);
  tell(world, offer.candidate, offer.vacancy ? 'BlanketNewOffer' : 'BlanketDirectOffer', contract);
  return contract;
}

export function answerRegularOffer(world: World, contract: BlanketContract, status: 'Accepted' | 'Declined'): void {
  demandOpenOffer(contract);
  if (status === 'Accepted') demandWork(world, contract);
  contract.status = status;
  const name = status === 'Accepted' ? 'BlanketContractOfferAccepted' : 'BlanketContractOfferDeclined';
  tell(world, contract.customer, name, contract);
  if (status === 'Accepted') begin(world, contract);
}

/** The same rules as for a single day. */
function demandWork(world: World, contract: BlanketContract): void {
  const { candidate, customer, from, work } = contract;
  if (isFilled(contract, world)) throw new Refusal(refusals.taken);
  if (isTaken(contract, world)) throw new Refusal(refusals.worksThen);
  const subfunction = subfunctionOf(customer, work);
  const job = { customer, subfunction, contract: 'Interim', wishes: noWishes } as const;
  demandPapers(world, candidate, job, dateTimeToDateString(from));
}

/** Whether a vacancy has all its people. What goes to somebody without one is theirs alone. */
export function isFilled({ vacancy }: Pick<BlanketContract, 'vacancy'>, world: World): boolean {
  if (!vacancy) return false;
  const { requiredPeople = 1 } = workOf(vacancy);
  return hiredFor(vacancy, world).length >= requiredPeople;
}

export const hiredFor = (vacancy: BlanketVacancy, world: World): BlanketContract[] =>
  runningContracts(vacancy.customer, world).filter((one) => one.vacancy === vacancy);

/** Whether somebody else has these hours of the person's weeks. Where only their number is agreed, they go round them. */
export function isTaken(offer: RosterOfPerson, world: World): boolean {
  return runningContracts(offer.candidate, world).some((other) => {
    if (offer.work.roster.type !== 'fixed' || other.work.roster.type !== 'fixed') return false;
    const first = max([offer.from, other.from]);
    return [first, addDays(first, 7)].some((date) => {
      const taken = agreedDays(other, date);
      return agreedDays(offer, date).some((hours) => taken.some((one) => overlap(one, hours)));
    });
  });
}

type RosterOfPerson = Pick<BlanketContract, 'candidate' | 'work' | 'from' | 'to'>;

/** Of either side. More weeks are still to come. */
export function runningContracts(person: Person, { blanketContracts, clock }: World): BlanketContract[] {
  return blanketContracts
    .filter(({ candidate, customer }) => candidate === person || customer === person)
    .filter(({ status, to }) => status === 'Accepted' && dateTimeToDateString(to) >= clock.day());
}

/** With the last place taken, the other offers end. What is left of this week follows the agreed hours. */
function begin(world: World, contract: BlanketContract): void {
  if (isFilled(contract, world))
    for (const other of world.blanketContracts)
      if (other.vacancy === contract.vacancy && other.status === 'Offered') revokeRegularOffer(world, other);
  const now = world.clock.now();
  const left = daysByRoster(world, contract, now).filter((hours) => !world.jobs.hasBegun(hours));
  followRoster(world, contract, now, left);
}

const daysByRoster = ({ dossiers }: World, contract: BlanketContract, date: Date) =>
  agreedDays(contract, date, dossiers.customer(contract.customer.id).openingHours);

const isFree = (world: World, contract: BlanketContract, hours: Hours) =>
  !isBusy(contract.candidate, hours, world, contract) &&
  !isAway(contract.candidate, hours, world) &&
  isRested(hours, contract, world) &&
  isReady(world, contract.candidate, hours.at);

const isReady = (world: World, candidate: Candidate, day: DateValue) =>
  isContractReady({ candidate, job: { contract: 'Interim' } }, world, dateTimeToDateString(day));

export function revokeRegularOffer(world: World, contract: BlanketContract): void {
  demandOpenOffer(contract);
  contract.status = 'Revoke';
  tell(world, contract.candidate, 'BlanketContractOfferRevoked', contract);
}

/** Offers that came too late or were withdrawn can go out anew, for another period at the same wage. */
export function resendRegularOffer(
  world: World,
  contract: BlanketContract,
  period: Pick<BlanketContract, 'from' | 'to'>,
): BlanketContract {
  if (contract.status !== 'TooLate' && contract.status !== 'Revoke') throw new Refusal(refusals.offerOpen);
  const { customer, candidate, work, vacancy, pay } = contract;
  const renewed = offerRegularWork(world, { ...period, customer, candidate, work, vacancy }, pay);
  contract.status = 'Resent';
  return renewed;
}

function demandOpenOffer({ status }: BlanketContract): void {
  if (status !== 'Offered') throw new Refusal(refusals.settled);
}

/** Customers plan one week ahead: contracts that run then and still have no hours. */
export function contractsToPlan(customer: Customer, world: World): BlanketContract[] {
  const { blanketContracts, clock } = world;
  const next = addDays(clock.now(), 7);
  const [monday, end] = [mondayOfTheWeek(next), addDays(mondayOfTheWeek(next), 7)];
  return blanketContracts
    .filter((contract) => contract.customer === customer && contract.status === 'Accepted')
    .filter(({ from, to }) => new Date(from) < end && new Date(to) >= monday)
    .filter((contract) => !isPlanned(contract, next) && daysByRoster(world, contract, next).length);
}

/** Each planned day becomes a contract like a temp's: it is clocked, confirmed and paid in the same way. */
export function planWeek(world: World, contract: BlanketContract, monday: string, days: readonly Hours[]): void {
  const date = parseApiDate(monday);
  if (contract.status !== 'Accepted') throw new Refusal(refusals.noContract);
  if (isPlanned(contract, date)) throw new Refusal(refusals.weekPlanned);
  for (const { parts } of days) demandSeparateParts(parts);
  if (days.some((hours) => world.jobs.hasBegun(hours))) throw new Refusal(refusals.weekBegun);
  const { candidate } = contract;
  const busy = days.filter((hours) => isBusy(candidate, hours, world, contract));
  demandNoDay(busy, days, refusals.worksAlready);
  const unready = days.filter(({ at }) => !isReady(world, candidate, at));
  demandNoDay(unready, days, refusals.notReady);
  const tired = days.filter((hours) => !isRested(hours, contract, world));
  demandNoDay(tired, days, tooLittleRest);
  const lack = lackOfRestIn(date, days);
  if (lack) throw new Refusal(lack);
  fillWeek(world, contract, date, days);
  const name = days.length ? 'BlanketPlanningCreated' : 'BlanketEmptyPlanningCreated';
  tell(world, contract.candidate, name, { contract, at: days[0]?.at ?? monday });
}

/** From Friday morning on, customers are reminded of the next week. What they haven't planned by Monday follows the roster. */
export function keepToRosters(world: World): void {
  const now = world.clock.now();
  const isTime = now >= addHours(addDays(mondayOfTheWeek(now), 4), 9);
  for (const contract of world.blanketContracts) {
    if (contract.status !== 'Accepted') continue;
    for (const monday of openWeeks(contract, world))
      followRoster(world, contract, monday, daysByRoster(world, contract, monday));
    if (isTime) remindOfPlanning(world, contract);
  }
}

/** Those that have begun without a plan. What was before this world is settled. */
function openWeeks(contract: BlanketContract, { beganAt, clock }: World): Date[] {
  const { from, to } = contract;
  const first = max([mondayOfTheWeek(new Date(from)), beganAt]);
  const weeks: Date[] = [];
  let monday = mondayOfTheWeek(min([to, clock.now()]));
  for (; monday >= first && !isPlanned(contract, monday); monday = addDays(monday, -7)) weeks.unshift(monday);
  return weeks;
}

/** The agreed hours hold in the week of this date, as far as the candidate can come. Both sides hear so. */
function followRoster(world: World, contract: BlanketContract, date: Date, agreed: readonly Hours[]): void {
  const { candidate, customer } = contract;
  const days = agreed.filter((hours) => isFree(world, contract, hours));
  const missing = agreed.find((hours) => !days.includes(hours));
  const [first] = fillWeek(world, contract, date, days);
  if (first) {
    tell(world, candidate, 'RosterHoldsForCandidate', first);
    tell(world, customer, 'RosterHoldsForCustomer', { contract, at: days[0].at });
  }
  const name = first ? 'BlanketContractAutoPlanningDeviated' : 'BlanketContractAutoPlanningFailedOrEmpty';
  if (missing) tell(world, customer, name, { contract, at: missing.at });
}

function remindOfPlanning(world: World, contract: BlanketContract): void {
  const next = addDays(world.clock.now(), 7);
  const week = getWeekAndYearISO8601(next);
  const [first] = daysByRoster(world, contract, next);
  if (!first || contract.remindedOf === week || isPlanned(contract, next)) return;
  contract.remindedOf = week;
  tell(world, contract.customer, 'BlanketContractPlanningReminder', { contract, at: first.at });
}

/** The week of this date gets these days, and no others. */
function fillWeek(world: World, contract: BlanketContract, date: Date, days: readonly Hours[]): Negotiation[] {
  contract.plannedWeeks.add(getWeekAndYearISO8601(date));
  if (!days.length) return [];
  const job = diaryOf(world, contract);
  const negotiations = days.map((hours) => {
    const shift = { ...hours, id: world.newId(), nr: 1 };
    job.shifts.push(shift);
    const nego = world.jobs.connect(job, shift, contract.candidate, InviteWhy.Manual);
    nego.terms = { ...contract.pay, ...hours };
    nego.hire = { status: HireStatus.GrossBlocked, checkIns: [] };
    return nego;
  });
  move(world, negotiations, NegoStatus.Accepted);
  return negotiations;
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
    dress: work.clothes?.dressCode ?? '',
    address: placeOf(customer, work),
    ...wagesOf(work),
    statutes: statutesOf(work),
    isInstantContract: false,
    mustAcceptAllDays: false,
    wishes: noWishes,
    regular: contract,
    shifts: [],
  });
  job.isOpen = false;
  return job;
}
