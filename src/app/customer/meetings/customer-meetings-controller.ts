import { inject, Injectable } from '@angular/core';
import { HttpStatus } from '../../core/common/http-status';
import { CustomerPage } from '../../core/common/navigation-kinds';
import { UserDomain } from '../../core/common/user-domain';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { BaseController } from '../../core/pages/base-controller';
import { InterviewMeetingService } from '../../domain/meetings/interview-meeting-service';
import type { InterviewInvite, MeetingDetail, MeetingStatus } from '../../domain/meetings/meeting-records';
import { DataService } from '../shared/data-service';
import type { InterviewInfo } from '../../domain/meetings/interview-info';

const meetings = 'customer/meetings';
/** The third tab of the customer's bar. */
const shiftTab = 2;

/** The customer's way into interviews: plan them, call them off, say how they went and make an offer. */
@Injectable({ providedIn: 'root' })
export class CustomerMeetingsController extends BaseController {
  readonly meetingService = inject(InterviewMeetingService);
  readonly brxAlertService = inject(BrxAlertService);
  private readonly dataService = inject(DataService);

  /** The screen proposes the company's address, so it has to be today's. */
  async scheduleInterview(interviewinfo: InterviewInfo): Promise<void> {
    await this.getCustomer();
    await this.navigate([meetings, 'schedule'], { state: { interviewinfo } });
  }

  async gotoMeetingFeedback(meetingdetailid: number): Promise<void> {
    await this.navigate([meetings, 'feedback'], { state: { meetingdetailid } });
  }

  async getMeetingDetail(meetingdetailid: number): Promise<MeetingDetail | undefined> {
    const { meetingdetails } = await this.meetingService.doMeetingDetailsFromDtlId(meetingdetailid);
    return [meetingdetails ?? []].flat()[0];
  }

  /** Opens the shift calendar on the day of the interview. */
  async openPlanningTab(meetingdetailid: number): Promise<void> {
    const meeting = await this.getMeetingDetail(meetingdetailid);
    if (meeting) this.dataService.activeTab(shiftTab, meeting.at, true);
  }

  async createMeeting(
    invite: Omit<InterviewInvite, 'candidates'>,
    candidates: readonly number[],
    name: string,
  ): Promise<void> {
    try {
      const answer = await this.meetingService.createMeeting({ ...invite, candidates });
      const collision = answer.overlap?.[0];
      if (answer.status === HttpStatus.OK) await this.success(UserDomain.customer, 'intwInvited', { state: { name } });
      else if (collision) await this.showRefusal({ message: collision.reason });
      else if (answer.message) await this.showRefusal(answer);
    } catch (error) {
      this.brxAlertService.showAlertSomethingWentWrong(this.getErrorMessage(error));
    }
  }

  /** Leads a selected candidate's shifts to the offer. */
  async showReservePayment(negotiations: readonly number[], jobId: number, candidate: number): Promise<void> {
    await this.navigate(['customer/job-create', 'favorite-overview-page'], {
      state: {
        id: negotiations,
        chosen: negotiations,
        favorites: [candidate],
        availabilityShifts: [],
        origin: CustomerPage.interview,
        jobId,
      },
    });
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
