import { inject, Injectable } from '@angular/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { JobToRate } from '#domain/jobs/candidate-job-details';

/** What the screens of the planning share. */
@Injectable({ providedIn: 'root' })
export class CandidatePlanningController extends BaseController {
  readonly candJobService = inject(CandJobService);

  /** The days of a month with work. Months count from 0. */
  async getMyJobsOverview(year: number, month: number): Promise<readonly { readonly date: string }[]> {
    return succeed(await this.candJobService.getJobsOverview(year, month)).shifts;
  }

  async getFeedBack(negotiationId: number): Promise<JobToRate> {
    return succeed(await this.candJobService.getJobDetailsForFeedback(negotiationId)).jobDetails;
  }

  /** The hours as they were recorded when the candidate left. */
  async getClockedParts(negotiationId: number): Promise<readonly ShiftPart[]> {
    return succeed(await this.candJobService.getShiftDetailsForNego(negotiationId)).shift.newparts;
  }

  async goFeedback(negotiationId: number): Promise<void> {
    await this.navManager.candidate.goToFeedback({ jobId: negotiationId });
  }
}
