import { inject, Injectable } from '@angular/core';
import { BrxService } from '#core/transport/brx-service';
import { AuthenticationService } from '#core/session/authentication-service';

/** A time at which the candidate can have an interview. */
export interface InterviewSlot {
  readonly id: number;
  readonly at: string;
  /** Minutes from midnight. */
  readonly start: number;
}

export type Interview = InterviewSlot;

/** Interviews that candidates book themselves. */
@Injectable({ providedIn: 'root' })
export class AppointmentService extends BrxService {
  static readonly url = 'appointment';

  private readonly authentication = inject(AuthenticationService);

  getOpenSlots(jobId: number) {
    return this.post<{ openSlots?: InterviewSlot[] }>(AppointmentService.url, 'getopenslots', { jobId });
  }

  bookTimeSlot(timeSlotId: number, jobId: number) {
    const user = this.authentication.getUserId();
    return this.post<{ approved: boolean; interview?: Interview }>(AppointmentService.url, 'booktimeslot', {
      timeSlotId,
      jobId,
      user,
    });
  }

  getFutureInterviews() {
    return this.post<{ interviews?: Interview[] }>(AppointmentService.url, 'getfutureinterviews');
  }

  cancelInterview(interviewId: number) {
    return this.post(AppointmentService.url, 'cancel', { interviewId });
  }
}
