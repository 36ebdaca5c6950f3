import { Injectable } from '@angular/core';
import { JobStateService } from './job-state-service';
import type { FreelanceJobState } from './job-states';

@Injectable({ providedIn: 'root' })
export class FreelanceJobStateService extends JobStateService<FreelanceJobState> {
  constructor() {
    super({});
  }
}
