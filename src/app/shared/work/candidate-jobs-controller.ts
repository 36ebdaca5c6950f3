import { inject, Injectable } from '@angular/core';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { CandidateLegalWorkingInfoService } from '#domain/documents/candidate-legal-working-info-service';
import { CandidateWorklogService } from '#domain/documents/candidate-worklog-service';
import { CandJobService, type ChangedShift } from '#domain/jobs/cand-job-service';
import { changedShift } from '../doors/candidate/jobs';

/** For the screens on a candidate's changed shifts, legal working time and invited friends. */
@Injectable({ providedIn: 'root' })
export class CandidateJobsController extends BaseController {
  private readonly doors = inject(Doors);
  private readonly candJobService = inject(CandJobService);
  private readonly worklogService = inject(CandidateWorklogService);
  private readonly legalInfoService = inject(CandidateLegalWorkingInfoService);

  getInviteScreen() {
    return this.candidateService.getCandidateLinks();
  }

  /** `deleting` when the customer wants to cancel the shift rather than change it. */
  async openChangedShiftScreen(negoId: number, deleting = false): Promise<void> {
    await this.doors.open(changedShift, { negoId, deleting });
  }

  getChangedShiftScreen(negotiationId: number) {
    return this.candJobService.getPendingShift(negotiationId);
  }

  responseChangedShift(negotiationId: number, response: 'A' | 'D', schoolDayWorkReason = 0, agreed?: ChangedShift) {
    return this.candJobService.respondToChangedShift(negotiationId, response, schoolDayWorkReason, agreed);
  }

  responseCancelShift(negotiationId: number, response: 'A' | 'D') {
    return this.candJobService.respondToCancelShift(negotiationId, response);
  }

  getCandidateWorklogForYear(year: number) {
    return this.worklogService.getWorklogForYear(year);
  }

  getCandidateWorklogForWeek(year: number, week: number) {
    return this.worklogService.getWorklogForWeek(year, week);
  }

  getYearlyInformation(year: number) {
    return this.legalInfoService.getYearlyInformation(year);
  }

  getYearlyIntention(year: number) {
    return this.legalInfoService.getYearlyIntention(year);
  }

  updateWorkIntent(year: number, intention: boolean) {
    return this.legalInfoService.updateWorkIntent(year, intention);
  }

  updateWorkCounterOtherEmployers(year: number, days: number) {
    return this.worklogService.updateWorkCounterOtherEmployers(year, days);
  }

  updateCounterWeeklyHours(year: number, week: number, hours: number) {
    return this.worklogService.updateCounterWeeklyHours(year, week, hours);
  }
}
