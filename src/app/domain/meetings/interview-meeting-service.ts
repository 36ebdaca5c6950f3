import { inject, Injectable } from '@angular/core';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { listOf } from '#core/common/values/values';
import { MeetingRequests } from '#core/common/wire/requests/general-requests';
import { BrxService } from '#core/transport/brx-service';
import { Once } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CustJobService } from '../jobs/cust-job-service';
import type {
  CandidateMeeting,
  DeclinedInterview,
  InterviewInvite,
  MeetingDetail,
  MeetingStatus,
  ShiftToOffer,
} from './meeting-records';

export interface Overlap {
  readonly overlap: readonly { readonly reason: string }[];
}

/** Interviews: who is invited, who comes, and what came of it. */
@Injectable({ providedIn: 'root' })
export class InterviewMeetingService extends BrxService {
  static readonly url = 'Meeting';
  protected override readonly flags = ['passed', 'favorite', 'sendinstantcontract'];
  private readonly jobs = inject(CustJobService);
  private readonly once = inject(Once);

  protected ask<Answer extends object = object>(request: string, payload: object): Promise<RpcAnswer<Answer>> {
    return this.post<Answer>(InterviewMeetingService.url, request, payload);
  }

  createMeeting(interview: InterviewInvite): Promise<RpcAnswer<Partial<Overlap>>> {
    const { job, candidates, at, start, end } = interview;
    return this.once.create({
      // `find` reads one day: on another one it would find those of before.
      content: ['interview', job, candidates, dateTimeToDateString(at)],
      details: interview,
      send: () => this.ask<Partial<Overlap>>(MeetingRequests.CreateMeeting, { interview }),
      find: async () => {
        const { meetings } = await this.jobs.getWholeDay(new Date(at));
        const found = meetings
          .filter((one) => one.job === job)
          .flatMap((one) =>
            one.candidates.map(({ id }) => ({ id, isOther: Number(one.start) !== start || Number(one.end) !== end })),
          );
        const details = await Promise.all(found.map(({ id }) => this.getDetails(id)));
        // Others may have been invited since.
        const isOwn = (index: number) => details[index].some(({ candidate }) => candidates.includes(candidate));
        return found.filter((_, index) => isOwn(index)).map((one) => ({ ...done, ...one }));
      },
    });
  }

  getMeetingOverview(year: number, month: number) {
    return this.ask(MeetingRequests.MeetingOverview, { year, month });
  }

  doMeetingDetails(meeting: number) {
    return this.ask<{ meeting: CandidateMeeting }>(MeetingRequests.CandidateMeetingDetails, { meeting });
  }

  /** "A" accepts, "D" declines with a reason. */
  doAcceptDeclineMeeting(meetingdetailid: number, status: 'A' | 'D', reason?: string, updatenego?: boolean) {
    const answer = { meetingdetailid, status, reason, updatenego };
    return this.once.change(
      [MeetingRequests.AcceptDeclineMeeting, meetingdetailid, status],
      () => this.ask<Partial<Overlap>>(MeetingRequests.AcceptDeclineMeeting, answer),
      async (): Promise<RpcAnswer<Partial<Overlap>> | false> => {
        const { meeting } = succeed(await this.doMeetingDetails(meetingdetailid));
        return meeting.status === status && done;
      },
    );
  }

  doMeetingDetailsFromDtlId(meetingdetailid: number) {
    return this.ask<{ meetingdetails: MeetingDetail | MeetingDetail[] }>(MeetingRequests.MeetingDetailFromId, {
      meetingdetailid,
    });
  }

  /** "S" selects the candidate, "R" does not. The detail brings the customer's ratings along. */
  doEndMeeting(meetingdetail: MeetingDetail, status: 'R' | 'S') {
    return this.once.create({
      content: ['interview', meetingdetail.id],
      details: [meetingdetail, status],
      isUnique: true,
      send: () => this.ask(MeetingRequests.EndMeeting, { meetingdetail, status }),
      find: async () => ((await this.hasStatus(meetingdetail.id, status)) ? [{ id: meetingdetail.id }] : []),
    });
  }

  doTodoDataMeetingCancelled(notification: number) {
    return this.ask<{ data: DeclinedInterview[] }>(MeetingRequests.ToDoDateMeetingDeclined, { notification });
  }

  doCancelMeeting(meetingdtlid: number, status: MeetingStatus) {
    return this.once.change(
      [MeetingRequests.CancelMeeting, meetingdtlid, status],
      () => this.ask(MeetingRequests.CancelMeeting, { meetingdtlid, status }),
      async () => (await this.hasStatus(meetingdtlid, status)) && done,
    );
  }

  private async hasStatus(id: number, status: MeetingStatus): Promise<boolean> {
    return (await this.getDetails(id)).some((one) => one.id === id && one.status === status);
  }

  private async getDetails(id: number): Promise<readonly MeetingDetail[]> {
    return listOf(succeed(await this.doMeetingDetailsFromDtlId(id)).meetingdetails);
  }

  /** "P" plans another interview, "R" ends it for this candidate and job. */
  sendTodoResponseMeetingDeclined(meetingdetail: DeclinedInterview, action: 'P' | 'R') {
    const { candidate, job, notification } = meetingdetail;
    return this.once.change(
      [MeetingRequests.SendTodoResponseMeetingDeclined, meetingdetail.notification],
      () => this.ask(MeetingRequests.SendTodoResponseMeetingDeclined, { meetingdetail, action }),
      async () => {
        // A colleague may have settled it with a new interview.
        const isMade = action === 'P' || !(await this.jobs.hasApplied(candidate, job));
        return isMade && (await this.jobs.isSettled([notification])) && done;
      },
    );
  }

  getShiftsTooffer(meetingdetailid: number) {
    return this.ask<{ shifts: ShiftToOffer[] }>(MeetingRequests.ShiftsToOffer, { meetingdetailid });
  }
}
