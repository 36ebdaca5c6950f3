import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { HireStatus } from '#core/common/work/hire-status';
import { InstantContractType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { MeetingCalendarEntry, SentShiftEntry, ShiftCalendarCandidate } from '#domain/jobs/shift-calendar';
import type { Call } from '#sandbox/call';
import {
  byStart,
  isAccepted,
  planOf,
  startOf,
  termsOf,
  workedHours,
  type Job,
  type JobShift,
  type Negotiation,
} from '#sandbox/world/jobs';
import { hoursOfMeeting, type Meeting } from '#sandbox/world/meetings';
import { nameFor } from '#sandbox/world/names';
import { price } from '#sandbox/world/pay';
import { internationalNumber } from '#sandbox/world/people';
import { scoreOf } from '#sandbox/world/reputation';
import { canProlong } from '#sandbox/world/work/changes';
import { hireStatusOf, isConfirmed } from '#sandbox/world/work/days';
import { noticeOf } from '#sandbox/world/work/notices';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { shiftStatus } from './managed-job';

const pageSize = 10;

/** The customer's calendar of shifts and interviews. */
export const shiftCalendar: Area = {
  shiftsfordate: ({ date, offset, offsetmeeting }: { date: string; offset: number; offsetmeeting: number }, call) => {
    const at = dateTimeToDateString(date);
    const shifts = ownShifts(call)
      .filter(({ shift }) => shift.at === at)
      .toSorted((one, other) => byStart(one.shift, other.shift));
    const meetings = call.world.jobs.meetings.filter((one) => one.job.customer === call.customer && one.at === at);
    return {
      shifts: shifts.slice(offset, offset + pageSize).map(({ job, shift }) => toEntry(job, shift, call)),
      meetings: meetings.slice(offsetmeeting, offsetmeeting + pageSize).map((one) => toMeetingEntry(one, call)),
    };
  },
  shiftsoverview: ({ year, month }: { year: number; month: number }, call) => {
    const inMonth = ownShifts(call).filter(({ shift }) => {
      const date = parseApiDate(shift.at);
      return date.getFullYear() === year && date.getMonth() === month;
    });
    const days = Map.groupBy(inMonth, ({ shift }) => shift.at);
    const told = [...days].map(([date, shifts]) => ({ date, status: letterOfDay(shifts, call) }));
    return { shifts: told.filter(({ status }) => status) };
  },
};

/** The days of freelancers are asked for on the other road. */
const ownShifts = ({ customer, world }: Call) =>
  world.jobs.list
    .filter((job) => job.customer === customer && job.contract === 'Interim')
    .flatMap((job) => job.shifts.map((shift) => ({ job, shift })));

/** Pending, searching or accepted: what is still open says how the whole day stands. */
const dayLetters = ['P', 'S', 'A'] as const;
type DayLetter = (typeof dayLetters)[number];

function letterOfDay(
  shifts: readonly { readonly job: Job; readonly shift: JobShift }[],
  call: Call,
): DayLetter | undefined {
  const letters = shifts.map(({ job, shift }) => overviewLetter(job, shift, call));
  return dayLetters.find((letter) => letters.includes(letter));
}

/** None where nobody comes and nobody is looked for. */
function overviewLetter(job: Job, shift: JobShift, { world }: Call): DayLetter | undefined {
  if (world.jobs.ofShift(shift).some(({ status }) => status === NegoStatus.Offered)) return 'P';
  if (world.jobs.isSought(job, shift)) return 'S';
  return world.jobs.accepted(shift).length ? 'A' : undefined;
}

function toEntry(job: Job, shift: JobShift, call: Call): JobOnWire<SentShiftEntry> {
  const { jobs } = call.world;
  const all = jobs.ofShift(shift);
  const accepted = all.filter(isAccepted);
  const others = all.filter(({ status }) => status && stillListed.includes(status));
  const people = [...accepted, ...others].map((nego) => toCalendarCandidate(nego, call));
  return {
    job: job.id,
    shiftid: shift.id,
    jobtype: job.type,
    status: shiftStatus(job, shift, call.world),
    at: shift.at,
    sfId: job.subfunction.id,
    functionname: call.say(job.subfunction.name),
    parts: shift.parts,
    paidbreak: job.paidBreak,
    variablehours: false,
    gross: price(planOf(job, shift)),
    nr: shift.nr,
    selected: accepted.length,
    interested: all.filter(({ status }) => status === NegoStatus.Interested).length,
    totalreqchange: all.filter(({ status }) => status === NegoStatus.ChangeRequest).length,
    shiftstarted: jobs.hasBegun(shift),
    shiftpassed: jobs.isOver(shift),
    instantcontracttype: job.isInstantContract ? InstantContractType.Speed : InstantContractType.None,
    ...(people.length && { candidates: people }),
  };
}

/** Beside those who come: who may still come, and who was to come. */
const stillListed: readonly NegoStatus[] = [
  NegoStatus.Offered,
  NegoStatus.Frozen,
  NegoStatus.TooLate,
  NegoStatus.CancelledByCandidate,
  NegoStatus.CancelledByCustomer,
];

function toCalendarCandidate(nego: Negotiation, call: Call): JobOnWire<ShiftCalendarCandidate> {
  const { firstname, lastname, callingname, aboutpicttinyurl, type, hascontractwithcust } = toPerson(
    nego.candidate,
    call.customer,
    call,
  );
  return {
    id: nego.candidate.id,
    negotiation: nego.id,
    shift: nego.shift.id,
    parts: (isConfirmed(nego) ? workedHours(nego) : termsOf(nego)).parts,
    firstname,
    lastname,
    callingname,
    type,
    hascontractwithcust,
    candname: nameFor(call.customer, nego.candidate, call.world),
    candphone: internationalNumber(nego.candidate),
    totalscore: scoreOf(nego.candidate, call.world),
    candpicttinyurl: aboutpicttinyurl,
    hirestatus: nego.hire ? hireStatusOf({ status: nego.status, hire: nego.hire }) : HireStatus.GrossBlocked,
    negostatus: nego.status!,
    responded: nego.cancellation?.isSettled ?? true,
    notificationId: noticeOf(call.world, 'CustomerJobCanceled', nego) || null,
    canExtend: canProlong(nego, call.world),
    ready: 'Y',
    addressok: 'Y',
    nameok: 'Y',
    identityok: 'Y',
    bankok: 'Y',
    statuteok: 'Y',
    emailok: 'Y',
    phoneok: 'Y',
  };
}

function toMeetingEntry(meeting: Meeting, call: Call): JobOnWire<MeetingCalendarEntry> {
  const { id, job, candidate, at, start, end, status } = meeting;
  const {
    aboutpicturl: candpicturl,
    type,
    firstname,
    lastname,
    callingname,
    hascontractwithcust,
  } = toPerson(candidate, call.customer, call);
  const [nego] = call.world.jobs.of(job, candidate);
  const person = { candpicturl, type, firstname, lastname, callingname, hascontractwithcust };
  return {
    job: job.id,
    functionname: call.say(job.subfunction.name),
    at,
    start,
    end,
    meetingstarted: startOf(hoursOfMeeting(meeting)) <= call.now,
    candidates: [{ id, negotiation: nego.id, status, ...person }],
  };
}
