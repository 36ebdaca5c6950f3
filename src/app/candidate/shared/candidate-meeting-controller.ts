import { inject, Injectable } from '@angular/core';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { MeetingService } from '#domain/meetings/meeting-service';
import { interviewDetail } from '#shared/doors/candidate/meetings';

/** Interviews to which companies invite the candidate. */
@Injectable({ providedIn: 'root' })
export class CandidateMeetingController extends BaseController {
  private readonly doors = inject(Doors);
  private readonly meetings = inject(MeetingService);

  getMeetingDetail(meetingDetailId: number) {
    return this.meetings.doMeetingDetails(meetingDetailId);
  }

  /** "A" accepts. "D" declines, also what was accepted before. */
  doAcceptDeclineMeeting(meetingDetailId: number, status: 'A' | 'D', reason?: string, updateNegotiation?: boolean) {
    return this.meetings.doAcceptDeclineMeeting(meetingDetailId, status, reason, updateNegotiation);
  }

  getMeetingsByDate(from: Date, to: Date) {
    return this.meetings.getMeetingsByDate(from, to);
  }

  async openMeetingDetails(meeting: number): Promise<void> {
    await this.doors.open(interviewDetail, { meeting });
  }
}
