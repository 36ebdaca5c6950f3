import { NegoStatus } from '#core/common/work/nego-status';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { startOf } from '../jobs';
import { hoursOfMeeting, type Meeting } from '../meetings';
import type { World } from '../world';
import { isBusy } from './needs';
import { tell } from './notices';
import { reject } from './offers';

type Invitation = Pick<Meeting, 'job' | 'candidate' | 'at' | 'start' | 'end' | 'address'>;

export function inviteToInterview(world: World, invitation: Invitation): Meeting {
  if (startOf(hoursOfMeeting(invitation)) <= world.clock.now()) throw new Refusal(refusals.futureMoment);
  const ratings = { rating2: 0, rating3: 0, rating4: 0, rating5: 0 };
  const meeting: Meeting = { ...invitation, id: world.newId(), status: 'I', ratings, feedback: '' };
  // It stands for one that the candidate couldn't come to.
  for (const one of world.jobs.meetings)
    if (one.status === 'D' && one.job === meeting.job && one.candidate === meeting.candidate) one.isSettled = true;
  world.jobs.meetings.push(meeting);
  tell(world, meeting.candidate, 'NewMeetingInvitation', meeting);
  return meeting;
}

/** Whether it is planned and hasn't begun. */
export function isToCome(meeting: Meeting, { clock }: World): boolean {
  const isPlanned = meeting.status === 'I' || meeting.status === 'A';
  return isPlanned && startOf(hoursOfMeeting(meeting)) > clock.now();
}

/** The candidate comes, or says why not. */
export function answerInterview(world: World, meeting: Meeting, status: 'A' | 'D', reason?: string): void {
  if (!isToCome(meeting, world)) throw new Refusal(refusals.interviewOff);
  if (status === 'A' && isBusy(meeting.candidate, hoursOfMeeting(meeting), world)) {
    const reason = refusals.worksThen[meeting.candidate.language];
    throw new Refusal(refusals.worksThen, 418, { overlap: [{ reason }] });
  }
  Object.assign(meeting, { status, reason });
  const name = status === 'A' ? 'MeetingInvitationAccepted' : 'MeetingInvitationDeclined';
  tell(world, meeting.job.customer, name, meeting);
}

export function cancelInterview(world: World, meeting: Meeting, status: Meeting['status']): void {
  meeting.status = status;
  tell(world, meeting.candidate, 'MeetingCancelledByCustomer', meeting);
}

/** What came of it. "R" ends the applications for this job, "S" keeps them. */
export function endInterview(
  world: World,
  meeting: Meeting,
  result: Pick<Meeting, 'ratings' | 'feedback'> & { readonly status: 'R' | 'S' },
): void {
  Object.assign(meeting, result);
  if (result.status === 'R') turnAway(world, meeting);
}

/** The customer knows that the candidate can't come, and plans another interview or none. */
export function settleDeclinedInterview(world: World, meeting: Meeting, isOver: boolean): void {
  if (meeting.isSettled && isOver) throw new Refusal(refusals.settled);
  meeting.isSettled = true;
  if (isOver) turnAway(world, meeting);
}

function turnAway(world: World, { job, candidate }: Meeting): void {
  const applications = world.jobs.of(job, candidate).filter(({ status }) => status === NegoStatus.Interested);
  if (applications.length) reject(world, applications);
}
