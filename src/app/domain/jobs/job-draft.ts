import { Injectable, signal } from '@angular/core';
import type { CustomerPage } from '../../core/common/navigation-kinds';
import type { Candidate } from '../../core/models/candidate';
import type { BlanketJobInfo } from '../vacancies/blanket-job';
import { Job, type JobShift } from './job';
import type { JobCreateFlow } from './job-create-steps';

/** The job that a customer is making, changing or offering. One at a time; every way in begins with `reset`. */
@Injectable({ providedIn: 'root' })
export class JobDraft {
  /** Replaced after a change, never changed silently. */
  readonly job = signal(Job.emptyJob());
  readonly flow = signal<JobCreateFlow | undefined>(undefined);
  readonly jobType = signal<'fixed' | 'blanket' | undefined>(undefined);
  readonly origin = signal<CustomerPage | undefined>(undefined);
  readonly days = signal<readonly Date[]>([]);
  /** Whom the job is for. Nobody: everybody. */
  readonly favorites = signal<readonly Candidate[]>([]);
  /** The days of an available candidate. */
  readonly availableShifts = signal<readonly JobShift[]>([]);
  readonly blanket = signal<BlanketJobInfo | undefined>(undefined);
  /** The job, or the freelance contract, that goes on. */
  readonly prolonged = signal<{ readonly jobId: number; readonly contractId?: number } | undefined>(undefined);

  reset(): void {
    this.job.set(Job.emptyJob());
    for (const one of [this.flow, this.jobType, this.origin, this.blanket, this.prolonged]) one.set(undefined);
    for (const list of [this.days, this.favorites, this.availableShifts]) list.set([]);
  }
}
