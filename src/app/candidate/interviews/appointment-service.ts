import { inject, Injectable } from '@angular/core';
import { BrxService } from '#core/transport/brx-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { Once } from '#core/transport/once';
import { done, Refusal, succeed } from '#core/transport/refusal';

const url = 'appointment';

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
  private readonly authentication = inject(AuthenticationService);
  private readonly once = inject(Once);

  getOpenSlots(jobId: number) {
    return this.post<{ openSlots?: InterviewSlot[] }>(url, 'getopenslots', { jobId });
  }

  /** Gives the interview, if the server tells more of it than was known. */
  bookTimeSlot(timeSlotId: number, jobId: number): Promise<Interview | undefined> {
    const request = { timeSlotId, jobId, user: this.authentication.getUserId() };
    return this.once.change(
      ['interview', timeSlotId],
      async () => {
        const answer = await this.post<{ approved: boolean; interview?: Interview }>(url, 'booktimeslot', request);
        const { approved, interview } = succeed(answer);
        if (!approved) throw new Refusal([{ message: 'interview.calendar.slotAlreadyTaken' }]);
        return interview;
      },
      () => this.findInterview(timeSlotId),
    );
  }

  private async findInterview(id: number): Promise<Interview | undefined> {
    return succeed(await this.getFutureInterviews()).interviews?.find((one) => one.id === id);
  }

  getFutureInterviews() {
    return this.post<{ interviews?: Interview[] }>(url, 'getfutureinterviews');
  }

  cancelInterview(interviewId: number) {
    return this.once.change(
      ['end of interview', interviewId],
      () => this.post(url, 'cancel', { interviewId }),
      async () => !(await this.findInterview(interviewId)) && done,
    );
  }
}
