import { getMinutes } from '#core/common/dates/clock-times';
import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { morningWork, type BlanketApplication, type BlanketContract, type BlanketVacancy } from '../blanket-vacancies';
import { plans, start, type Plan } from '../first-jobs';
import { bring } from '../history';
import { termsOf, type Negotiation } from '../jobs';
import type { Candidate, Customer, Intention } from '../people';
import { isHired } from '../work/days';
import { tell } from '../work/notices';
import { payFor } from '../work/regular';
import { approve, confirmDay, dispute } from '../work/timesheets';
import type { World } from '../world';

const { Accepted, CancelledByCandidate, CancelledByCustomer, CancelRequest, ChangeRequest, Declined } = NegoStatus;
const { AutoClosed, Interested, NotInterested, Offered, Rejected, TooLate } = NegoStatus;
const { Absent, ClockedOut, ConfirmedByCandidate, ConfirmedByCustomer, GrossBlocked, Paid } = HireStatus;

type Part = readonly [status?: NegoStatus, hire?: HireStatus];

/** Who has to do with a job to come. Two people are wanted each time. */
const ahead: readonly (readonly Part[])[] = [
  [[Interested], [Interested], [Interested], [NotInterested], []],
  [[Offered], [Offered], [Declined], [TooLate], []],
  [[Accepted, GrossBlocked], [Interested], [Rejected], []],
  [
    [Accepted, GrossBlocked],
    [ChangeRequest, GrossBlocked],
  ],
  [[CancelRequest, GrossBlocked], [Offered], [CancelledByCandidate], [CancelledByCustomer], [AutoClosed]],
  [],
];
const agreed: readonly Part[] = [
  [Accepted, GrossBlocked],
  [Accepted, GrossBlocked],
];
/** How a past day has ended for two temps. */
const behind: readonly (readonly Part[])[] = [
  [
    [Accepted, ClockedOut],
    [Accepted, ConfirmedByCustomer],
  ],
  [
    [Accepted, ConfirmedByCandidate],
    [Accepted, Absent],
  ],
  [
    [Accepted, Paid],
    [Accepted, Paid],
  ],
];

/** Forty jobs from two weeks ago to two weeks ahead, twelve of them on one day, and all that comes with them. */
export function fillDiary(world: World, customer: Customer, people: readonly Candidate[]): void {
  const negotiations = Array.from({ length: 40 }, (_, index) => {
    const day = index < 12 ? 2 : index - 26;
    const plan: Plan = { ...plans[index % plans.length], days: [day], type: typeOf(day) };
    const contract = customer.intentions.at(index % 4 ? 0 : -1)!;
    const job = start(world, customer, contract, plan, index);
    const workers = people.filter((one) => !one.isNewcomer && one.intentions.includes(contract));
    return castOf(day, contract, index).flatMap(([status, hire], place) =>
      bring(world, job, workers[(index * 5 + place) % workers.length], status, hire),
    );
  }).flat();
  ringBell(world, customer, negotiations);
  accountForDays(world, negotiations);
  fillPool(world, customer, people);
  advertiseMornings(world, customer, people);
  offerMornings(world, customer, people);

  const [bill] = world.invoices.filter(({ negotiation }) => negotiation.job.customer === customer);
  world.invoices.push({ ...bill, id: world.newId(), kind: 'Credit Memo' });
}

function castOf(day: number, contract: Intention, index: number): readonly Part[] {
  if (day > 0) return ahead[index % ahead.length];
  return day && contract === 'Interim' ? behind[index % behind.length] : agreed;
}

/** Freelancers account for their days themselves: one still has to, one is contradicted, the others have an end. */
function accountForDays(world: World, negotiations: readonly Negotiation[]): void {
  const [, contradicted, ...others] = negotiations
    .filter(isHired)
    .filter((nego) => nego.job.contract === 'Freelance' && world.jobs.isOver(termsOf(nego)));
  if (!contradicted) return;
  for (const nego of [contradicted, ...others]) confirmDay(world, nego);
  dispute(world, contradicted, { hasWorked: false, comment: 'Personne n’est venu.', expenses: [] });
  approve(world, others.slice(2));
}

function typeOf(day: number): JobType {
  if (!day) return JobType.Jobday;
  return day === 9 ? JobType.Availability : JobType.Normal;
}

const notices = {
  [Interested]: 'IsInterested',
  [Accepted]: 'OfferAccepted',
  [Declined]: 'OfferDeclined',
  [CancelledByCandidate]: 'CustomerJobCanceled',
} as const;

/** The latest notifications are new, the customer has read the others. */
function ringBell(world: World, customer: Customer, negotiations: readonly Negotiation[]): void {
  const told = negotiations.filter(({ status }) => status && status in notices).slice(-25);
  told.forEach((nego, index) => {
    const notification = tell(world, customer, notices[nego.status as keyof typeof notices], nego);
    const age = told.length - index;
    Object.assign(notification, { sent: world.clock.at(-age, 9), seen: age > 5 });
    if (nego.cancellation) nego.cancellation.isSettled = false;
  });
}

/** Two dozen people with labels, and a conversation with every other one. */
function fillPool(world: World, customer: Customer, people: readonly Candidate[]): void {
  const members = people.slice(0, 24);
  world.dossiers.customer(customer.id).pool = members.map(({ id }, index) => ({
    candidateId: id,
    type: index % 6 === 5 ? 'Potential' : 'Favorite',
    origin: null,
    labelIds: [1 + (index % 2)],
  }));
  members.forEach((candidate, index) => {
    if (index % 2) return;
    const sender = index % 4 ? customer : candidate;
    const content = { en: 'See you soon!', nl: 'Tot binnenkort!', fr: 'À bientôt !', de: 'Bis bald!' }[sender.language];
    const sent = world.clock.at(-1 - index, 10);
    const common = { customer, candidate, sender, content, sent, seen: index > 6, hiddenFrom: new Set<never>() };
    world.messages.push({ id: world.newId(), ...common });
  });
}

/** Regular work that some have applied for. */
function advertiseMornings(world: World, customer: Customer, people: readonly Candidate[]): void {
  const work = morningWork(customer, world.clock);
  const { from: start, to: end } = work;
  const morning = [{ from: 360, to: 660 }];
  const forFreelancers = {
    subfunctionId: customer.company.subfunctions[0].subfunction.id,
    hoursPerWeek: 15,
    start,
    end,
    amountOfPeople: 1,
    roster: { monday: morning, wednesday: morning, friday: morning },
  };
  const answers: BlanketApplication['status'][] = ['Invited', 'Interested', 'Interested', 'NotInterested', 'Rejected'];
  for (const intention of customer.intentions) {
    const kind = intention === 'Freelance' ? 'stable' : 'interim';
    const fields = kind === 'stable' ? { ...work, ...forFreelancers } : { ...work };
    const vacancy: BlanketVacancy = {
      id: world.newId(),
      customer,
      kind,
      fields,
      isOpen: true,
      isForAll: true,
      applications: [],
    };
    const applications = answers.map((status, index) => ({
      id: world.newId(),
      vacancy,
      candidate: people[index],
      status,
    }));
    vacancy.applications.push(...applications);
    world.blanketVacancies.push(vacancy);
  }
}

/** Offers of regular work in each state. */
function offerMornings(world: World, customer: Customer, people: readonly Candidate[]): void {
  const work = morningWork(customer, world.clock);
  const [from, to] = [-14, 98].map((day) => world.clock.at(day, 12).toISOString());
  const states: BlanketContract['status'][] = ['Offered', 'Accepted', 'Declined', 'Revoke', 'Resent', 'TooLate'];
  const contracts = states.map((status, index) => {
    const answerBy = world.clock.at(5, 12);
    const candidate = people[index];
    const pay = payFor(world, customer, work, candidate);
    const common = { customer, candidate, work, from, to, pay, plannedWeeks: new Set<number>() };
    return { ...common, id: world.newId(), status, answerBy };
  });
  world.blanketContracts.push(...contracts);
}

/** How far somebody has come with each day of one job. */
const uneven: readonly Part[] = [[Offered], [Interested], [], [Accepted, GrossBlocked], [Declined]];

/** Three invites that belong together, an offer of each kind, a job of uneven days, and a shift that runs now. */
export function fillWeek(world: World, candidate: Candidate, [one, another]: readonly Customer[]): void {
  const plan = (day: number, type?: JobType): Plan => ({ ...plans[day], days: [day], type });
  for (const day of [4, 5, 6]) bring(world, start(world, one, 'Interim', plan(day), 0), candidate);

  const offers = [
    start(world, another, 'Interim', plan(3), 0),
    start(world, another, 'Interim', plan(4), 0),
    start(world, another, 'Interim', plan(5, JobType.Jobday), 0),
    ...(another.intentions.includes('Freelance') ? [start(world, another, 'Freelance', plan(6), 0)] : []),
  ].flatMap((job) => bring(world, job, candidate, Offered));
  offers[1].why = InviteWhy.DirectOffer;

  one.intentions.forEach((contract, week) => {
    const days = uneven.map((_, day) => 10 + 7 * week + day);
    const job = start(world, one, contract, { ...plans[0], days }, 2);
    uneven.forEach(([status, hire], day) => bring(world, job, candidate, status, hire, [job.shifts[day]]));
  });

  const slots = [{ id: world.newId(), at: world.clock.day(9), from: 480, to: 720 }];
  const request = { customer: another.id, candidate: candidate.id, slots };
  world.availabilityRequests.push(request);
  tell(world, candidate, 'AvailabilityRequestAdded', { from: another, to: candidate, request });

  const now = getMinutes(world.clock.now());
  const hours = [{ start: Math.max(0, now - 90), stop: now + 150 }];
  bring(world, start(world, one, 'Interim', { ...plan(0), hours }, 1), candidate, Accepted, GrossBlocked);
}
