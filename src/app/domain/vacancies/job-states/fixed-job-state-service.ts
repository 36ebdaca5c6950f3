import { Injectable } from '@angular/core';
import { JobStateService } from './job-state-service';
import type { FixedJobState } from './job-states';

@Injectable({ providedIn: 'root' })
export class FixedJobStateService extends JobStateService<FixedJobState> {
  constructor() {
    super({});
  }
}
