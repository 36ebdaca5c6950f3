import { Injectable } from '@angular/core';
import { MeetingRequests } from '../../core/common/requests/general-requests';
import { BrxService } from '../../core/transport/brx-service';
import type { RpcAnswer } from '../../core/transport/rpc-answer';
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
  protected override readonly flags = ['passed'];

  protected ask<Answer extends object = object>(request: string, payload: object): Promise<RpcAnswer<Answer>> {
    return this.post<Answer>(InterviewMeetingService.url, request, payload);
  }

  createMeeting(interview: InterviewInvite) {
    return this.ask<Partial<Overlap>>(MeetingRequests.CreateMeeting, { interview });
  }

  getMeetingOverview(year: number, month: number) {
    return this.ask(MeetingRequests.MeetingOverview, { year, month });
  }

  doMeetingDetails(meeting: number) {
    return this.ask<{ meeting: CandidateMeeting }>(MeetingRequests.CandidateMeetingDetails, { meeting });
  }

  /** "A" accepts, "D" declines with a reason. */
  doAcceptDeclineMeeting(meetingdetailid: number, status: 'A' | 'D', reason?: string, updatenego?: boolean) {
    return this.ask<Partial<Overlap>>(MeetingRequests.AcceptDeclineMeeting, {
      meetingdetailid,
      status,
      reason,
      updatenego,
    });
  }

  doMeetingDetailsFromDtlId(meetingdetailid: number) {
    return this.ask<{ meetingdetails: MeetingDetail | MeetingDetail[] }>(MeetingRequests.MeetingDetailFromId, {
      meetingdetailid,
    });
  }

  /** "S" selects the candidate, "R" does not. The detail brings the customer's ratings along. */
  doEndMeeting(meetingdetail: MeetingDetail, status: 'R' | 'S') {
    return this.ask(MeetingRequests.EndMeeting, { meetingdetail, status });
  }

  doTodoDataMeetingCancelled(notification: number) {
    return this.ask<{ data: DeclinedInterview[] }>(MeetingRequests.ToDoDateMeetingDeclined, { notification });
  }

  doCancelMeeting(meetingdtlid: number, status: MeetingStatus) {
    return this.ask(MeetingRequests.CancelMeeting, { meetingdtlid, status });
  }

  sendTodoResponseMeetingDeclined(meetingdetail: DeclinedInterview, action: string) {
    return this.ask(MeetingRequests.SendTodoResponseMeetingDeclined, { meetingdetail, action });
  }

  getShiftsTooffer(meetingdetailid: number) {
    return this.ask<{ shifts: ShiftToOffer[] }>(MeetingRequests.ShiftsToOffer, { meetingdetailid });
  }
}
