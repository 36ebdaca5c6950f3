import { inject, Injectable } from '@angular/core';
import { listOf } from '#core/common/values/values';
import { HttpStatus } from '#core/common/wire/http-status';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import { InterviewMeetingService } from '#domain/meetings/interview-meeting-service';
import type { InterviewInfo } from '#domain/meetings/interview-info';
import type {
  DeclinedInterview,
  InterviewInvite,
  MeetingDetail,
  MeetingStatus,
} from '#domain/meetings/meeting-records';
import { interviewFeedback, scheduleInterview } from '#shared/doors/customer/meetings';
import { offerToFavorites } from '#shared/doors/customer/payment';
import { DataService } from './data-service';

/** The third tab of the customer's bar. */
const shiftTab = 2;

/** What customers do with interviews: plan them, read them and call them off. */
@Injectable({ providedIn: 'root' })
export class CustomerMeetingsController extends BaseController {
  readonly meetingService = inject(InterviewMeetingService);
  readonly brxAlertService = inject(BrxAlertService);
  private readonly dataService = inject(DataService);
  private readonly doors = inject(Doors);

  scheduleInterview(interview: InterviewInfo): Promise<void> {
    return this.doors.open(scheduleInterview, interview);
  }

  gotoMeetingFeedback(meetingdetailid: number): Promise<void> {
    return this.doors.open(interviewFeedback, { meetingdetailid });
  }

  async getMeetingDetail(meetingdetailid: number): Promise<MeetingDetail | undefined> {
    const { meetingdetails } = succeed(await this.meetingService.doMeetingDetailsFromDtlId(meetingdetailid));
    return listOf(meetingdetails)[0];
  }

  /** Opens the shift calendar on the day of the interview. */
  async openPlanningTab(meetingdetailid: number): Promise<void> {
    const meeting = await this.getMeetingDetail(meetingdetailid);
    if (meeting) this.dataService.activeTab(shiftTab, meeting.at, true);
  }

  /**
   * Invites candidates. A refusal names the interview that it collides with, if there is one. `replaces` is settled
   * afterwards: if that fails, the invitation has gone out all the same.
   */
  async createMeeting(
    invite: Omit<InterviewInvite, 'candidates'>,
    candidates: readonly number[],
    replaces?: DeclinedInterview,
  ) {
    const answer = await this.meetingService.createMeeting({ ...invite, candidates });
    if (replaces && answer.status === HttpStatus.OK)
      await quietly(this.meetingService.sendTodoResponseMeetingDeclined(replaces, 'P'));
    return { ...answer, message: answer.overlap?.[0]?.reason ?? answer.message };
  }

  /** Leads a selected candidate's shifts to the offer. */
  showReservePayment(negotiations: readonly number[], jobId: number, candidate: number): Promise<void> {
    const { interview: origin } = CustomerPage;
    return this.doors.open(offerToFavorites, { id: negotiations, favorites: [candidate], origin, jobId });
  }

  async doCancelMeeting(meetingdtlid: number, status: MeetingStatus): Promise<void> {
    const answer = await this.meetingService.doCancelMeeting(meetingdtlid, status);
    if (answer.status === HttpStatus.OK) await this.showToast('meeting.cancelledsuccessful', true);
    else await this.showRefusal(answer);
  }

  async showRefusal(answer: object): Promise<void> {
    await this.brxAlertService.alertP(this.getErrorMessage(answer));
  }
}
