import { Injectable } from '@angular/core';
import { MeetingRequests } from '#core/common/wire/requests/general-requests';
import { InterviewMeetingService } from './interview-meeting-service';
import type { PlannedMeeting } from './meeting-records';

/** Interviews, and the candidate's calendar of them. */
@Injectable({ providedIn: 'root' })
export class MeetingService extends InterviewMeetingService {
  getMeetingsByDate(from: Date, to: Date) {
    return this.ask<{ results: PlannedMeeting[] }>(MeetingRequests.CandidateMeetingsByDate, { from, to });
  }
}
