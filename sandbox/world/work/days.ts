import { addHours, addMinutes } from 'date-fns';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { PaidBreakType } from '#core/common/money/paid-break';
import { localDateTime, minutesInto as clockMinutesInto } from '#core/common/dates/clock-times';
import { sum } from '#core/common/values/values';
import { HireStatus, MissedHireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import type { CheckIn } from '#domain/jobs/clock-records';
import type { ShiftScore } from '#domain/jobs/hours-to-confirm';
import { Refusal } from '#sandbox/refusal';
import { confirmedHours, markedAbsent, refusals } from '#sandbox/refusals';
import type { Invoice } from '../invoices';
import {
  byDate,
  isAccepted,
  overlap,
  startOf,
  stopOf,
  termsOf,
  workedHours,
  type Extras,
  type Hire,
  type Negotiation,
} from '../jobs';
import { canClock, type Candidate } from '../people';
import type { World } from '../world';
import { hoursOf } from '../pay';
import { hoursText } from './facts';
import { bill, demandDiscounts } from './invoices';
import { tell } from './notices';
import { demandSeparateParts } from './states';

/** A contract for a day. */
export type Hired = Negotiation & { readonly hire: Hire };

const { Absent, ClockedIn, ClockedOut, ConfirmedByCandidate, ConfirmedByCustomer, GrossBlocked, Paid } = HireStatus;
const { LegallyAbsent, RequestCancel, RequestChange } = HireStatus;

export function demandHire(nego: Negotiation): Hired {
  if (!isHired(nego)) throw new Refusal(refusals.noContract);
  return nego;
}

/** Whether work was agreed on and not called off. */
export function isHired(nego: Negotiation): nego is Hired {
  return isAccepted(nego) && Boolean(nego.hire);
}

/** Whether it was agreed on, but the candidate was marked absent. */
export const isMissed = ({ hire }: Negotiation): boolean => !!hire && MissedHireStatus.includes(hire.status);

/** As answers tell it: while the company asks to change or cancel a day, that stands in the hire, too. */
export function hireStatusOf({ status, hire }: { readonly status?: NegoStatus; readonly hire: Hire }): HireStatus {
  if (hire.status !== GrossBlocked) return hire.status;
  if (status === NegoStatus.ChangeRequest) return RequestChange;
  return status === NegoStatus.CancelRequest ? RequestCancel : GrossBlocked;
}

/** Whether the work still lies ahead or goes on. */
export function isUnfinished({ hire }: Hired): boolean {
  return hire.status === GrossBlocked || hire.status === ClockedIn;
}

/** Whether the customer has confirmed the hours. For temps, C says that both sides have rated each other. */
export function isConfirmed({ job, hire }: Negotiation): boolean {
  if (hire?.status === ConfirmedByCandidate) return job.contract === 'Interim';
  return hire?.status === ConfirmedByCustomer || hire?.status === Paid;
}

/** Whether the customer has still to say how it went. */
export function awaitsRating(nego: Negotiation): boolean {
  return isConfirmed(nego) && !nego.hire?.byCustomer;
}

/**
 * Where a temp can register something: from an hour before the start to four hours after the end, one shift after the
 * other. Nobody clocks in at a job day.
 */
function shiftsNow(candidate: Candidate, { clock, jobs }: World): Hired[] {
  const now = clock.now();
  return byDate(jobs.ofCandidate(candidate))
    .filter(isHired)
    .filter(({ job }) => job.contract === 'Interim' && job.type !== JobType.Jobday)
    .filter((nego) => addMinutes(startOf(termsOf(nego)), -60) <= now && now <= addHours(stopOf(termsOf(nego)), 4));
}

const toRegister = (candidate: Candidate, world: World): Hired[] => shiftsNow(candidate, world).filter(isUnfinished);

/** After the end of the day nobody can begin it any more: the company knows when they came. */
export function nextToClock(candidate: Candidate, world: World): Hired | undefined {
  return toRegister(candidate, world).find(
    (nego) => nego.hire.status === ClockedIn || (canClock(nego.job.customer) && !world.jobs.isOver(termsOf(nego))),
  );
}

/** What keeps somebody from registering anything: a company may have settled the day while they still work. */
export const whyNoClock = (candidate: Candidate, world: World): Refusal =>
  shiftsNow(candidate, world).map(settledHours).findLast(Boolean) ?? new Refusal('Clockin.noCurrentContracts');

/** The shift that has begun and waits for its hours. */
export function running(candidate: Candidate, world: World): Hired | undefined {
  return toRegister(candidate, world).find((nego) => world.jobs.hasBegun(termsOf(nego)));
}

/** Minutes since midnight of the shift's day: a night goes on counting. */
function minutesInto(nego: Negotiation, now: Date): number {
  return Math.floor(clockMinutesInto(termsOf(nego).at, now));
}

/** When something is registered. In the hour that October repeats, the clock may show an earlier time than before. */
export const timeToRegister = (nego: Hired, now: Date): number =>
  Math.max(minutesInto(nego, now), ...nego.hire.checkIns.map(({ time }) => time));

/** Where a tag hangs. */
type ClockPlace = Pick<CheckIn, 'companyunit' | 'companyunitname'>;

export function clock(world: World, nego: Hired, type: CheckIn['type'], place?: ClockPlace): void {
  demandOpenClock(nego);
  const { checkIns } = nego.hire;
  if (!checkIns.length) checkIns.push(...begunBefore(world, nego));
  checkIns.push({ type, time: timeToRegister(nego, world.clock.now()), ...place });
  nego.hire.status = ClockedIn;
}

/** Why a candidate has no say in a day any more, if the company has settled it. */
export function settledHours(nego: Hired): Refusal | undefined {
  const { name } = nego.job.customer.company;
  if (isMissed(nego)) return new Refusal(markedAbsent(name));
  return isConfirmed(nego) ? new Refusal(confirmedHours(name, hoursText(workedHours(nego).parts))) : undefined;
}

function demandOpenClock(nego: Hired): void {
  if (!isUnfinished(nego)) throw settledHours(nego) ?? new Refusal('alreadydone');
}

/** Whoever changes from one shift to the next a little late has worked in this one since it began. */
function begunBefore(world: World, nego: Hired): CheckIn[] {
  const start = startOf(termsOf(nego));
  const left = othersThere(world, nego).flatMap(({ hire: { checkIns }, ...one }) => {
    const last = checkIns.at(-1);
    return last?.type === 'O' ? localDateTime(termsOf(one).at, last.time) : [];
  });
  const change = left.find((moment) => moment > start);
  if (!change) return [];
  return [
    { type: 'I', time: minutesInto(nego, start) },
    { type: 'B', time: minutesInto(nego, change) },
  ];
}

/** The candidate goes home, with the hours that were registered or that they say. */
export function clockOut(world: World, nego: Hired, parts = registered(world, nego)): void {
  demandOpenClock(nego);
  // Who goes before any work has not begun: they can clock in again.
  if (!parts.length) {
    nego.hire.checkIns.length = 0;
    nego.hire.status = GrossBlocked;
    return;
  }
  demandWorkedParts(world, nego, parts);
  nego.hire.clocked = nego.hire.worked = parts;
  nego.hire.status = ClockedOut;
  tell(world, nego.job.customer, 'GiveFeedbackToCandidate', nego);
}

/**
 * Pay begins at the agreed start, however early somebody clocks in, and ends where their next shift there begins. What
 * was told as hours of an earlier one is paid there.
 */
function registered(world: World, nego: Hired): readonly ShiftPart[] {
  const begin = startOf(termsOf(nego));
  const agreed = minutesInto(nego, begin);
  const others = othersThere(world, nego);
  const next = others.map((one) => startOf(termsOf(one)));
  const end = Math.min(...next.filter((moment) => moment > begin).map((moment) => minutesInto(nego, moment)));
  const told = others.filter((one) => !isUnfinished(one) && startOf(termsOf(one)) < begin).map(workedHours);
  const turns = nego.hire.checkIns.filter(({ type }) => type !== 'F');
  const partsFrom = (first: number) =>
    turns.flatMap(({ type, time }, index) => {
      const start = Math.max(time, first);
      const stop = Math.min(turns[index + 1]?.time, end);
      return type === 'I' && stop > start ? [{ start, stop }] : [];
    });
  if (!turns.length) return termsOf(nego).parts;
  const parts = partsFrom(Math.max(agreed, ...told.map((hours) => minutesInto(nego, stopOf(hours)))));
  // Whoever has worked can't go as if they had not begun.
  return parts.length ? parts : partsFrom(agreed);
}

/** The other shifts that somebody has at this company, worked or still to come. */
const othersThere = ({ jobs }: World, nego: Hired): Hired[] =>
  jobs
    .ofCandidate(nego.candidate)
    .filter(isHired)
    .filter((one) => one !== nego && one.job.customer === nego.job.customer && !isMissed(one));

/** Hours that somebody is paid for, and nobody twice for the same time. Who hasn't worked says so instead. */
export function demandWorkedParts(world: World, nego: Hired, parts = workedHours(nego).parts): void {
  if (!parts.length || parts.some(({ start, stop }) => stop <= start)) throw new Refusal(refusals.hoursMissing);
  demandSeparateParts(parts);
  const hours = { at: termsOf(nego).at, parts };
  const told = othersThere(world, nego).filter((one) => !isUnfinished(one));
  if (told.some((one) => overlap(workedHours(one), hours))) throw new Refusal(refusals.otherShift);
}

interface EndOfDay {
  readonly parts?: readonly ShiftPart[];
  /** What the candidate says now, in place of what they clocked. */
  readonly clocked?: readonly ShiftPart[];
  readonly tip?: number;
  readonly extras?: Extras;
  readonly paidBreak?: PaidBreakType;
  readonly discounts?: readonly number[];
}

/** The customer confirms the hours and pays for them, unless it was volunteer work. */
export function endDay(world: World, nego: Hired, end: EndOfDay = {}): Invoice | undefined {
  const { parts, clocked, tip = 0, extras, paidBreak, discounts } = end;
  demandOpenEnd(world, nego);
  demandWorkedParts(world, nego, parts);
  demandDiscounts(world, nego.job.customer, discounts);
  nego.hire.worked = parts ?? nego.hire.worked;
  nego.hire.clocked = clocked ?? nego.hire.clocked;
  nego.hire.extras = extras ?? nego.hire.extras;
  nego.hire.paidBreak = paidBreak ?? nego.hire.paidBreak;
  nego.hire.tip = tip;
  confirm(world, nego);
  if (tip) tell(world, nego.candidate, 'TipReceived', nego);
  return termsOf(nego).wage ? bill(world, nego, { tip, discounts }) : undefined;
}

/** On a job day nobody pays: people come to get to know each other. */
export function markPresent(world: World, nego: Hired): void {
  demandOpenEnd(world, nego);
  confirm(world, nego);
}

/** Candidates who rated the day when they left it aren't asked again, but hear if the company counts other hours. */
function confirm(world: World, nego: Hired): void {
  const { byCandidate, clocked } = nego.hire;
  const isRated = Boolean(byCandidate);
  const hours = workedHours(nego);
  const isCorrected = !!clocked && hoursOf({ ...hours, parts: clocked }) !== hoursOf(hours);
  nego.hire.status = isRated ? ConfirmedByCandidate : ConfirmedByCustomer;
  const asked = nego.job.type === JobType.Jobday ? 'GiveRatingToCustomer' : 'GiveFeedbackToCustomer';
  const name = isCorrected ? 'HoursCorrected' : asked;
  if (!isRated || isCorrected) tell(world, nego.candidate, name, nego);
}

/** The candidate hears of it in any case: the company may say wrongly that both had agreed on it. */
export function markAbsent(world: World, nego: Hired, hasConsent = false): void {
  demandOpenEnd(world, nego);
  nego.hire.status = hasConsent ? LegallyAbsent : Absent;
  nego.hire.isWarned = !hasConsent;
  tell(world, nego.candidate, hasConsent ? 'GiveFeedbackToCandidateAbsentWithConsent' : 'StrikeAbsent', nego);
}

function demandOpenEnd({ jobs }: World, nego: Hired): void {
  if (!jobs.hasBegun(termsOf(nego))) throw new Refusal(refusals.dayNotBegun);
  if (!isUnfinished(nego) && nego.hire.status !== ClockedOut) throw new Refusal(refusals.dayEnded);
}

export function rateCandidate({ hire }: Hired, score: ShiftScore): void {
  hire.byCustomer = rated(score);
}

export function rateCustomer({ hire }: Hired, score: ShiftScore): void {
  if (hire.byCandidate) throw new Refusal('feedbackalreadygiventocustomer');
  hire.byCandidate = score;
  if (hire.status === ConfirmedByCustomer) hire.status = ConfirmedByCandidate;
}

/** The customer's screens send no overall score. */
function rated(score: ShiftScore): ShiftScore {
  const stars = [score.score1, score.score2, score.score3, score.score4, score.score5].filter(Boolean);
  return { ...score, score: sum(stars) / (stars.length || 1) };
}
