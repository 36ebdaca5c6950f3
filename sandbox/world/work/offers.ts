import { addHours, min } from 'date-fns';
import { HireStatus } from '#core/common/work/hire-status';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { shiftsHaveEmptyPart } from '#domain/jobs/shift-checks';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import {
  firstOfEachJob,
  isAccepted,
  isOpenTo,
  isPromised,
  planFor,
  startOf,
  targetOf,
  termsOf,
  type Hours,
  type Job,
  type JobShift,
  type Negotiation,
  type NewJob,
  type Prospect,
  type Terms,
} from '../jobs';
import { isFavorite, noPreferences, type CustomerDossier, type FavoritePreferences } from '../customer-dossier';
import { lowestWage } from '../pay';
import { isBlocked, type Candidate, type Customer } from '../people';
import { isProven } from '../reputation';
import { isWished } from '../wishes';
import type { World } from '../world';
import { awaitsCertificate, besideWork, clash, isContractReady, lacksOf, type Work } from './needs';
import { tell } from './notices';
import { notAllowed, obstacleFor, otherStatute, works, type Obstacle } from './obstacles';
import { demand, demandBeforeStart, demandNone, demandSeparateParts, move } from './states';

const { Accepted, Declined, Frozen, Interested, NotInterested, Offered, Rejected, TooLate } = NegoStatus;

/** How far people can be who are offered something, for the first time or again. */
export const canBeOffered = [undefined, Interested, NotInterested, Offered, Declined, Rejected, TooLate] as const;

/** Hours that people have to answer an offer. */
const timeToAnswer = 48;

/** Who may find a job and is invited to it. With an instant contract the company looks at nobody first. */
export function suitedFor(world: World, job: Job): Candidate[] {
  const matching = world.jobs.matching(job);
  return job.isInstantContract ? matching.filter((one) => isProven(one, world)) : matching;
}

/** Asks these candidates, or all whom the job suits, for the shifts that they were not asked for before. */
export function invite(
  world: World,
  job: Job,
  candidates?: readonly Candidate[],
  isFree = (_: Candidate, __: Hours) => true,
): Negotiation[] {
  job.isForAll ||= !candidates;
  const asked = candidates ?? suitedFor(world, job);
  const sought = job.shifts.filter((shift) => world.jobs.isSought(job, shift));
  const invited = asked.flatMap((candidate) =>
    show(
      world,
      job,
      candidate,
      InviteWhy.search,
      sought.filter((shift) => isFree(candidate, shift)),
    ),
  );
  for (const first of firstOfEachJob(invited))
    if (isWished(first.candidate, job, world)) tell(world, first.candidate, newJob(job), first);
  return invited;
}

function newJob(job: Job) {
  if (targetOf(job) === JobTarget.Student) return 'NewVacancyStudentJob';
  return job.isInstantContract ? 'NewInstantContractVacancy' : 'NewVacancy';
}

/** The same without a word, for somebody who finds the job without being asked. Gives what is new. */
export function show(
  world: World,
  job: Job,
  candidate: Candidate,
  why: InviteWhy,
  shifts: readonly JobShift[] = job.shifts.filter((shift) => world.jobs.isSought(job, shift)),
): Negotiation[] {
  const known = new Set(world.jobs.of(job, candidate).map(({ shift }) => shift));
  return shifts.filter((shift) => !known.has(shift)).map((shift) => world.jobs.connect(job, shift, candidate, why));
}

export function apply(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, undefined, NotInterested);
  demandBeforeStart(negotiations, world);
  demandOpen(world, negotiations);
  for (const nego of negotiations) {
    demandStatute(nego);
    const [missing] = lacksOf(nego.candidate, nego.job, world, termsOf(nego).at);
    if (missing) throw new Refusal(missing.said);
  }
  move(world, negotiations, Interested);
  for (const first of firstOfEachJob(negotiations)) tell(world, first.job.customer, 'IsInterested', first);
}

function demandOpen({ jobs }: World, negotiations: readonly Negotiation[]): void {
  const isClosed = ({ job, shift, candidate }: Negotiation) =>
    !job.isOpen || shift.isGivenUp || jobs.isBanned(candidate, job.customer);
  demandNone(negotiations.filter(isClosed), negotiations, refusals.jobClosed);
}

/** The candidate doesn't want the job, or no longer. */
export function turnDown(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, undefined, Interested, NotInterested);
  const applications = negotiations.filter(({ status }) => status === Interested);
  move(world, negotiations, NotInterested);
  for (const first of firstOfEachJob(applications)) tell(world, first.job.customer, 'NotInterestedAfterAll', first);
}

/** The customer doesn't want the applicant. */
export function reject(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, Interested);
  move(world, negotiations, Rejected);
  for (const first of firstOfEachJob(negotiations)) tell(world, first.candidate, 'IsRejected', first);
}

/** Makes a job just for these people. */
export function offerNewJob(world: World, job: NewJob, candidates: readonly Candidate[]): Negotiation[] {
  const prospects = candidates.flatMap((candidate) => job.shifts.map((shift) => ({ job, shift, candidate })));
  demandOffer(world, prospects);
  return offerJob(world, world.jobs.create(job, false), candidates);
}

/** Offers people the days that they haven't got yet, whether or not they were invited. */
export function offerJob(
  world: World,
  job: Job,
  candidates: readonly Candidate[],
  hours?: readonly Hours[],
): Negotiation[] {
  const prospects = candidates.flatMap((candidate) => {
    const known = world.jobs.of(job, candidate);
    const unknown = { job, candidate, status: undefined };
    return job.shifts.map((shift) => known.find((nego) => nego.shift === shift) ?? { ...unknown, shift });
  });
  const open = prospects.filter((one) => !isPromised(one) && (!hours || hoursOn(one, hours)));
  demandOffer(world, withHours(world, open, hours));
  const negotiations = open.map((one) =>
    'id' in one ? one : world.jobs.connect(job, one.shift, one.candidate, InviteWhy.DirectOffer),
  );
  offer(world, negotiations, hours);
  return negotiations;
}

/** Where candidates have only said on which days they can come, the offer brings the hours. */
export function offer(world: World, negotiations: readonly Negotiation[], hours: readonly Hours[] = []): void {
  const offered = withHours(world, negotiations, hours);
  demandOffer(world, offered);
  negotiations.forEach((nego, index) => {
    nego.terms = offered[index].terms;
    drawUp(world, nego);
  });
  move(world, negotiations, Offered);
  for (const nego of negotiations) if (needsNoAnswer(nego, world)) sign(world, [nego]);
  for (const first of firstOfEachJob(negotiations.filter(isAccepted)))
    tell(world, first.candidate, 'NewContract', first);
  for (const first of firstOfEachJob(negotiations.filter(({ status }) => status === Offered)))
    tell(world, first.candidate, first.why === InviteWhy.DirectOffer ? 'DirectOffer' : 'NewOffer', first);
}

/**
 * Whether an invite to a job with instant contracts is enough for one. Others than the company was promised apply
 * instead, so that it can look first. Whom it has chosen itself, it knows.
 */
export function isInstantFor({ candidate, job, why }: Negotiation, world: World): boolean {
  const isChosen = !job.isForAll && why !== InviteWhy.Manual;
  return job.isInstantContract && (isChosen || isProven(candidate, world));
}

/** Whether a customer has agreed with the whole pool, or with this favourite, that an offer needs no answer. */
function getsContracts({ id }: Candidate, customer: Customer, { dossiers }: World): boolean {
  const dossier = dossiers.customer(customer.id);
  const agreed = agreedWith(id, dossier);
  return Boolean(agreed && (dossier.poolSettings.candidatesAutoAcceptOffer || agreed.sendinstantcontract === 'Y'));
}

/** Whether the customer lets this favourite take jobs without an offer. Open hours only come with one. */
export function isTopWorker({ candidate, job }: Negotiation, { dossiers }: World): boolean {
  const agreed = agreedWith(candidate.id, dossiers.customer(job.customer.id));
  return agreed?.istopper === 'Y' && job.type !== JobType.Availability;
}

/** Unless something speaks against it. Who is invited to a job day decides for themselves. */
export function needsNoAnswer(nego: Negotiation, world: World): boolean {
  const { candidate, job } = nego;
  if (job.contract !== 'Interim' || job.type === JobType.Jobday || !getsContracts(candidate, job.customer, world))
    return false;
  if (awaitsCertificate(nego, world) || world.jobs.isFull(nego.shift)) return false;
  return !obstacleFor(candidate, job, termsOf(nego), world) && !missingPaper(world, candidate, job, termsOf(nego).at);
}

const hoursOn = ({ shift }: Prospect, hours: readonly Hours[]) => hours.find(({ at }) => at === shift.at);

/** The same people and days, with the hours that go out. */
const withHours = (world: World, prospects: readonly Prospect[], hours: readonly Hours[] = []): readonly Prospect[] =>
  prospects.map((one) => {
    const set = hoursOn(one, hours);
    return set ? { ...one, terms: { ...planWith(world, one), parts: set.parts } } : one;
  });

/** Puts down what is offered, and until when. */
export function drawUp(world: World, nego: Negotiation): void {
  nego.terms = offeredTerms(world, nego);
  nego.answerBy = min([addHours(world.clock.now(), timeToAnswer), startOf(nego.terms)]);
}

function demandOffer(world: World, prospects: readonly Prospect[]): void {
  demand(prospects, ...canBeOffered);
  for (const one of prospects) demandSeparateParts(termsOf(one).parts);
  demandBeforeStart(prospects, world);
  const full = prospects.filter(({ shift }) => world.jobs.isFull(shift));
  demandNone(full, prospects, refusals.tooManyPeople);
  const unready = prospects.filter((one) => !isContractReady(one, world, termsOf(one).at));
  if (unready.length)
    throw new Refusal('err.nego.error.candidatesnotcontractready', 418, {
      data: { candidates: unready.map(({ candidate }) => candidate.id) },
    });
  const barred = prospects.filter(({ candidate }) => isBlocked(candidate));
  if (barred.length)
    throw new Refusal(refusals.mayNotWork, 418, notAvailable(barred, { status: 'A', reason: notAllowed }));
  const unfit = prospects.filter(({ job, candidate }) => !isOpenTo(job, candidate));
  if (unfit.length)
    throw new Refusal(refusals.otherStatute, 418, notAvailable(unfit, { status: 'A', reason: otherStatute }));
  const terms = prospects.map((one) => offeredTerms(world, one));
  if (shiftsHaveEmptyPart(terms)) throw new Refusal(refusals.hoursOpen);
  if (terms.some(({ contract, wage }) => contract === 'Interim' && wage && wage < lowestWage))
    throw new Refusal('CreateJob.validateRgph', 418, { msg: 'priceTooLow', minimum: lowestWage });
  const busy = besideWork(prospects, world);
  demandNone(busy, prospects, refusals.worksAlready, notAvailable(busy, { status: 'W', reason: works }));
  if (clash(prospects, world)) throw new Refusal(refusals.worksAlready, 418, { msg: 'overlap' });
}

/** Whoever makes an offer to several people reads whom it can't go to. */
const notAvailable = (barred: readonly Prospect[], { status, reason }: Obstacle) => ({
  msg: 'notAvailable',
  notAvailable: barred.map(({ candidate, job, shift }) => ({
    candidate: candidate.id,
    at: shift.at,
    status,
    reason: reason[job.customer.language],
  })),
});

/** What both sides read of hours and money, whether or not there is an offer yet: it will bring just that. */
export function offeredTerms(world: World, prospect: Prospect): Terms {
  const { terms, status } = prospect;
  if (terms && !(status && isOpenToOffers(status))) return terms;
  // Of an offer that has ended the hours stay. The next one pays what the job pays by then.
  return { ...planWith(world, prospect), ...(terms && { at: terms.at, parts: terms.parts }) };
}

const isOpenToOffers = (status: NegoStatus) => status !== Offered && canBeOffered.some((one) => one === status);

/** The plan, with what was agreed with a favourite among the temps. Nobody is paid for a job day. */
function planWith(world: World, prospect: Prospect): Terms {
  const { job, candidate } = prospect;
  const plan = planFor(prospect);
  const { customer, contract } = job;
  const agreed = agreedWith(candidate.id, world.dossiers.customer(customer.id));
  if (!agreed || contract !== 'Interim' || !plan.wage) return plan;
  return {
    ...plan,
    wage: agreed.rgph || plan.wage,
    travelFee: agreed.extratransportfee,
    doubleOnHolidays: agreed.payholidaysdouble === 'Y',
  };
}

/** It holds for as long as somebody is a favourite. */
function agreedWith(id: number, dossier: CustomerDossier): FavoritePreferences | undefined {
  return isFavorite(dossier, id) ? (dossier.preferences.get(id) ?? noPreferences) : undefined;
}

export function revoke(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, Offered, Frozen);
  move(world, negotiations, Rejected);
  for (const first of firstOfEachJob(negotiations)) tell(world, first.candidate, 'IsRevoked', first);
}

export function decline(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, Offered, Frozen);
  move(world, negotiations, Declined);
  for (const first of firstOfEachJob(negotiations)) tell(world, first.job.customer, 'OfferDeclined', first);
}

export function accept(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, Offered);
  demandFitness(world, negotiations);
  if (negotiations.some((nego) => awaitsCertificate(nego, world))) return freeze(world, negotiations);
  sign(world, negotiations);
  for (const first of firstOfEachJob(negotiations)) tell(world, first.job.customer, 'OfferAccepted', first);
}

/** Takes a job that needs no offer: the invite is enough. */
export function acceptAtOnce(world: World, negotiations: readonly Negotiation[]): void {
  demand(negotiations, undefined);
  if (!negotiations.every((nego) => isInstantFor(nego, world) || isTopWorker(nego, world)))
    throw new Refusal(refusals.settled);
  demandOpen(world, negotiations);
  demandFitness(world, negotiations);
  if (negotiations.some((nego) => awaitsCertificate(nego, world))) return freeze(world, negotiations);
  sign(world, negotiations);
  for (const first of firstOfEachJob(negotiations))
    tell(world, first.job.customer, 'InstantContractVacancyAccepted', first);
}

/** Nobody works twice at the same time, or without a whole profile and the papers for it. */
export function demandFitness(world: World, negotiations: readonly (Prospect & { readonly job: Job })[]): void {
  const late = negotiations.filter(
    (nego) => isContractReady(nego, world) && !isContractReady(nego, world, termsOf(nego).at),
  );
  demandNone(late, negotiations, refusals.paperExpires);
  for (const nego of negotiations) {
    demandStatute(nego);
    demandPapers(world, nego.candidate, nego.job, termsOf(nego).at);
  }
  const busy = besideWork(negotiations, world);
  // Freelancers can't leave out a day of an offer.
  const isWhole = negotiations.some(({ job, status }) => job.contract === 'Freelance' && status === Offered);
  const isInPart = isWhole && busy.length < negotiations.length;
  demandNone(busy, negotiations, isInPart ? refusals.worksThenInPart : refusals.worksThen);
  if (clash(negotiations, world)) throw new Refusal(refusals.worksThen);
}

/** Wishes are the customer's own affair. */
export function demandPapers(world: World, candidate: Candidate, job: Work, day: string): void {
  if (!candidate.intentions.includes(job.contract)) throw new Refusal(refusals.otherWork);
  if (!isContractReady({ candidate, job }, world)) throw new Refusal(refusals.profileIncomplete);
  if (!isContractReady({ candidate, job }, world, day)) throw new Refusal(refusals.paperExpires);
  const paper = missingPaper(world, candidate, job, day);
  if (paper) throw new Refusal(paper.said);
}

/** It may have changed since the invite. */
function demandStatute({ candidate, job }: Prospect): void {
  if (!isOpenTo(job, candidate)) throw new Refusal(refusals.otherStatute);
}

const papers = ['DriverLicense', 'ProfessionalCertificates', 'CertificateOfGoodConduct'];

const missingPaper = (world: World, candidate: Candidate, job: Work, day: string) =>
  lacksOf(candidate, job, world, day).find(({ code }) => papers.includes(code));

/** The contract waits until the customer has looked at a certificate. */
function freeze(world: World, negotiations: readonly Negotiation[]): void {
  demandPlace(world, negotiations);
  move(world, negotiations, Frozen);
  for (const nego of negotiations) nego.answerBy = startOf(termsOf(nego));
  for (const first of firstOfEachJob(negotiations)) tell(world, first.job.customer, 'OfferFrozenCustomer', first);
}

/** A contract for each. */
export function sign(world: World, negotiations: readonly Negotiation[]): void {
  demandPlace(world, negotiations);
  for (const nego of negotiations) {
    nego.terms = offeredTerms(world, nego);
    nego.hire = { status: HireStatus.GrossBlocked, checkIns: [] };
  }
  move(world, negotiations, Accepted);
  for (const { shift } of negotiations) endLateOffers(world, shift);
}

/** Once no place is left, the other offers and the search for a stand-in end; applicants may still hope. */
export function endLateOffers(world: World, shift: JobShift): void {
  const { jobs } = world;
  if (!jobs.isFull(shift)) return;
  const late = jobs.ofShift(shift).filter(({ status }) => status === Offered);
  move(world, late, Rejected);
  for (const nego of late) tell(world, nego.candidate, 'RejectedShiftFilled', nego);
  closeSearches(world, shift);
}

/** Nobody is looked for any more, and the customer isn't asked how to go on. */
export function closeSearches({ jobs }: World, shift: JobShift): void {
  for (const { cancellation } of jobs.ofShift(shift)) if (cancellation) cancellation.isSettled = true;
  for (const search of jobs.autoBackups)
    if (search.status === 'Active' && search.cancelled.shift === shift) search.status = 'Closed';
}

export function demandPlace(world: World, prospects: readonly Prospect[]): void {
  demandBeforeStart(prospects, world);
  demandNone(
    prospects.filter(({ shift }) => world.jobs.isFull(shift)),
    prospects,
    refusals.taken,
  );
}
