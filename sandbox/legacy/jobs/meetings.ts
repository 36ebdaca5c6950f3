import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { toServerValue, type OnWire } from '#core/common/wire/wire-flags';
import type {
  CandidateMeeting,
  DeclinedInterview,
  InterviewInvite,
  MeetingDetail,
} from '#domain/meetings/meeting-records';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { workplaceOf } from '#sandbox/world/companies';
import { startOf, termsOf, type Job, type Negotiation } from '#sandbox/world/jobs';
import { hoursOfMeeting, type Meeting } from '#sandbox/world/meetings';
import { nameFor } from '#sandbox/world/names';
import { internationalNumber, type Candidate } from '#sandbox/world/people';
import {
  answerInterview,
  cancelInterview,
  endInterview,
  inviteToInterview,
  settleDeclinedInterview,
} from '#sandbox/world/work/interviews';
import { noticeOf } from '#sandbox/world/work/notices';
import { canBeOffered, needsNoAnswer } from '#sandbox/world/work/offers';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { ownJob } from './own';

/** Interviews, from the invitation to what the customer thought. */
export const meetings: Area = {
  createmeeting: ({ interview }: { interview: InterviewInvite }, call) => {
    const { job: id, start, end, street, nr: number, bus, zip: zipcode, city } = interview;
    const job = ownJob(id, call);
    const address = interview.sameloc ? workplaceOf(job.customer.company) : { street, number, bus, zipcode, city };
    const at = dateTimeToDateString(interview.at);
    for (const candidate of interview.candidates.map((one) => call.world.candidate(one)))
      inviteToInterview(call.world, { job, candidate, at, start, end, address });
  },
  meetingoverview: ({ year, month }: { year: number; month: number }, call) => ({
    results: own(call)
      .filter(({ at }) => parseApiDate(at).getFullYear() === year && parseApiDate(at).getMonth() === month)
      .map(({ at, status }) => ({ date: at, status })),
  }),

  candmeetingdetails: ({ meeting }: { meeting: number }, call) => ({
    meeting: toCandidateMeeting(find(meeting, call), call),
  }),
  candmeetingsbydate: ({ from, to }: { from: string; to: string }, call) => {
    const [first, last] = [from, to].map((date) => dateTimeToDateString(date));
    const inRange = own(call).filter(({ at }) => first <= at && at <= last);
    return {
      results: inRange.map((meeting) => {
        const { storypict1url, commercialname, subfunctionname, ...rest } = toCandidateMeeting(meeting, call);
        return {
          ...rest,
          customerPictUrl: storypict1url,
          customerName: commercialname,
          subfunctionName: subfunctionname,
        };
      }),
    };
  },
  acceptdeclinemeeting: ({ meetingdetailid, status, reason }: Answer, call) =>
    answerInterview(call.world, find(meetingdetailid, call), status, reason),

  meetingdetailfromdtlid: ({ meetingdetailid }: { meetingdetailid: number }, call) => ({
    meetingdetails: toDetail(find(meetingdetailid, call), call),
  }),
  endmeeting: ({ meetingdetail, status }: { meetingdetail: MeetingDetail; status: 'R' | 'S' }, call) => {
    const { rating2, rating3, rating4, rating5, feedback } = meetingdetail;
    const ratings = { rating2, rating3, rating4, rating5 };
    endInterview(call.world, find(meetingdetail.id, call), { status, ratings, feedback });
  },
  cancelmeeting: ({ meetingdtlid, status }: { meetingdtlid: number; status: Meeting['status'] }, call) =>
    cancelInterview(call.world, find(meetingdtlid, call), status),
  tododatameetingdeclined: ({ notification }: { notification: number }, call) => ({
    data: [toDeclined(declined(notification, call), call)],
  }),
  /** "P" plans another interview, "R" ends it for this job. */
  sendtodoresponsemeetingdeclined: ({ meetingdetail, action }: DeclineAnswer, call) =>
    settleDeclinedInterview(call.world, declined(meetingdetail.notification, call), action === 'R'),
  shiftstooffer: ({ meetingdetailid }: { meetingdetailid: number }, call) => {
    const { job, candidate } = find(meetingdetailid, call);
    return {
      shifts: toOffer(job, candidate, call).map((nego) => ({ ...termsOf(nego), negotiation: nego.id })),
    };
  },
};

interface Answer {
  readonly meetingdetailid: number;
  readonly status: 'A' | 'D';
  readonly reason?: string;
}

interface DeclineAnswer {
  readonly meetingdetail: DeclinedInterview;
  readonly action: 'P' | 'R';
}

const own = ({ person, world }: Call) =>
  world.jobs.meetings.filter(({ job, candidate }) => job.customer === person || candidate === person);

function find(id: number, call: Call): Meeting {
  const found = own(call).find((meeting) => meeting.id === Number(id));
  if (!found) throw new Refusal('trouble.gone');
  return found;
}

/** Behind the notification that told of it. */
function declined(notification: number, call: Call): Meeting {
  const found = own(call).find(
    (meeting) => noticeOf(call.world, 'MeetingInvitationDeclined', meeting) === notification,
  );
  if (!found) throw new Refusal('trouble.gone');
  return found;
}

/** The days that the company can offer after the interview. */
const toOffer = (job: Job, candidate: Candidate, { world }: Call): Negotiation[] =>
  world.jobs.of(job, candidate).filter(({ status }) => canBeOffered.some((one) => one === status));

function placeOf({ address }: Meeting) {
  const { street, number: nr, bus = '', zipcode: zip, city } = address;
  return { street, nr, bus, zip, city };
}

function toCandidateMeeting(meeting: Meeting, call: Call): CandidateMeeting {
  const { id, status, job, at, start, end, ratings, feedback } = meeting;
  const { company } = job.customer;
  return {
    ...((status === 'S' || status === 'R') && { ...ratings, feedback }),
    ...placeOf(meeting),
    id,
    status,
    at,
    start,
    end,
    phone: internationalNumber(job.customer),
    passed: startOf(hoursOfMeeting(meeting)) <= call.now,
    subfunctionname: call.say(job.subfunction.name),
    commercialname: company.name,
    storypict1url: call.logo(job.customer),
  };
}

function toDetail(
  { id, at, job, candidate, status, ratings, feedback }: Meeting,
  call: Call,
): OnWire<MeetingDetail, 'sendinstantcontract'> {
  const { firstname, lastname, callingname, hascontractwithcust, type, aboutpicturl } = toPerson(
    candidate,
    job.customer,
    call,
  );
  const days = toOffer(job, candidate, call).filter((nego) => !call.world.jobs.hasBegun(termsOf(nego)));
  return {
    id,
    at,
    status,
    feedback,
    firstname,
    lastname,
    callingname,
    hascontractwithcust,
    aboutpicturl,
    ...ratings,
    job: job.id,
    candidate: candidate.id,
    candidatename: nameFor(job.customer, candidate, call.world),
    favoritetype: type,
    functionname: call.say(job.subfunction.name),
    sendinstantcontract: toServerValue(days.length > 0 && days.every((nego) => needsNoAnswer(nego, call.world))),
  };
}

function toDeclined(meeting: Meeting, call: Call): DeclinedInterview {
  const { id, job, candidate, reason = '', at, start, end } = meeting;
  return {
    ...placeOf(meeting),
    ...toPerson(candidate, job.customer, call),
    id,
    at,
    start,
    end,
    reason,
    notification: noticeOf(call.world, 'MeetingInvitationDeclined', meeting),
    job: job.id,
    candidate: candidate.id,
    name: candidate.lastName,
    subfunctionname: call.say(job.subfunction.name),
    commercialname: job.customer.company.name,
    shifts: call.world.jobs.of(job, candidate).map(({ shift }) => shift.id),
  };
}
