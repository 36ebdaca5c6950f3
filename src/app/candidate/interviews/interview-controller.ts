import { inject, Injectable } from '@angular/core';
import { addMinutes, startOfDay, subHours } from 'date-fns';
import { parseApiDate } from '../../core/common/dates';
import { BaseController } from '../../core/pages/base-controller';
import { AppointmentService, type Interview, type InterviewSlot } from './appointment-service';

/** Hours that have to lie between an interview and the job. */
const hoursBeforeJob = 2;

/** Some jobs begin with an interview: books it, shows it, and tells others whether it is needed. */
@Injectable({ providedIn: 'root' })
export class InterviewController extends BaseController {
  private readonly appoService = inject(AppointmentService);

  openCalendarScreen(jobId: number): Promise<boolean> {
    return this.navManager.candidate.goToInterviewCalendar({ type: 'job', data: { jobId } });
  }

  async getOpenSlots(jobId: number): Promise<readonly InterviewSlot[]> {
    const { openSlots = [] } = await this.appoService.getOpenSlots(jobId);
    console.log('InterviewController.getOpenSlots ->', openSlots);
    return openSlots;
  }

  async bookTimeSlot(slotId: number, jobId: number) {
    const answer = await this.appoService.bookTimeSlot(slotId, jobId);
    console.log('InterviewController.bookTimeSlot ->', answer.status, answer.approved);
    return answer;
  }

  openConfirmationScreen(interview: Interview): Promise<boolean> {
    return this.navigate(['candidate/interviews', 'confirmation'], { state: { interview } });
  }

  openDetail(interview: Interview): Promise<boolean> {
    return this.navigate(['candidate/interviews', 'detail'], { state: { interview } });
  }

  cancelInterview(interviewId: number) {
    return this.appoService.cancelInterview(interviewId);
  }

  async hasFutureInterviews(): Promise<Interview | false> {
    const { interviews } = await this.appoService.getFutureInterviews();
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
  return addMinutes(startOfDay(parseApiDate(at)), start);
}
