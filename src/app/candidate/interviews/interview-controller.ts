import { inject, Injectable } from '@angular/core';
import { subHours } from 'date-fns';
import { setMinutes } from '#core/common/dates/clock-times';
import { parseApiDate } from '#core/common/dates/dates';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import { AppointmentService, type Interview, type InterviewSlot } from './appointment-service';
import { bookedInterview, interviewConfirmation } from './interview-doors';

/** Hours that have to lie between an interview and the job. */
const hoursBeforeJob = 2;

/** Books and shows the interview with which some jobs begin, and tells others whether one is needed. */
@Injectable({ providedIn: 'root' })
export class InterviewController extends BaseController {
  private readonly appoService = inject(AppointmentService);
  private readonly doors = inject(Doors);

  openCalendarScreen(jobId: number): Promise<boolean> {
    return this.navManager.candidate.goToInterviewCalendar({ type: 'job', data: { jobId } });
  }

  async getOpenSlots(jobId: number): Promise<readonly InterviewSlot[]> {
    return succeed(await this.appoService.getOpenSlots(jobId)).openSlots ?? [];
  }

  bookTimeSlot(slotId: number, jobId: number) {
    return this.appoService.bookTimeSlot(slotId, jobId);
  }

  async openConfirmationScreen(interview: Interview): Promise<void> {
    await this.doors.open(interviewConfirmation, { interview });
  }

  async openDetail(interview: Interview): Promise<void> {
    await this.doors.open(bookedInterview, { interview });
  }

  cancelInterview(interviewId: number) {
    return this.appoService.cancelInterview(interviewId);
  }

  async hasFutureInterviews(): Promise<Interview | false> {
    const { interviews } = succeed(await this.appoService.getFutureInterviews());
    return interviews?.[0] ?? false;
  }

  hasInterviewFeedback(): boolean {
    return !!this.candidate.isbrxvalidated && !!this.candidate.interviewtext;
  }

  /** True when an interview is still possible before the job starts. */
  async mustMakeAppointmentFirst(jobId: number, jobStart?: Date): Promise<boolean> {
    const [first] = await this.getOpenSlots(jobId);
    if (!first || !jobStart) return !!first;
    return subHours(jobStart, hoursBeforeJob) > startOf(first);
  }
}

export function startOf({ at, start }: InterviewSlot): Date {
  return setMinutes(parseApiDate(at), start);
}
