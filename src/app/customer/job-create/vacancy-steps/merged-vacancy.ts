import { inject, Injectable } from '@angular/core';
import { combineLatest, map } from 'rxjs';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';

/** All sides of the vacancy that is being made, in one record. */
@Injectable({ providedIn: 'root' })
export class MergedVacancy {
  private readonly base = inject(BaseJobStateService);
  private readonly freelance = inject(FreelanceJobStateService);
  private readonly interim = inject(InterimJobStateService);
  private readonly fixed = inject(FixedJobStateService);
  private readonly blanket = inject(BlanketJobStateService);

  readonly job$ = combineLatest([
    this.base.job$,
    this.freelance.job$,
    this.interim.job$,
    this.fixed.job$,
    this.blanket.job$,
  ]).pipe(
    map(([base, freelance, interim, fixed, blanket]) => ({ ...base, ...freelance, ...interim, ...fixed, ...blanket })),
  );

  /** On certain days. */
  getFixed() {
    return {
      ...this.base.getJobSnapshot(),
      ...this.freelance.getJobSnapshot(),
      ...this.fixed.getJobSnapshot(),
    };
  }

  /** Over a period. */
  getBlanket() {
    return {
      ...this.base.getJobSnapshot(),
      ...this.freelance.getJobSnapshot(),
      ...this.blanket.getJobSnapshot(),
    };
  }
}
