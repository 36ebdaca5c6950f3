import { Injectable } from '@angular/core';
import { JobStateService } from './job-state-service';
import type { BaseJobState } from './job-states';

@Injectable({ providedIn: 'root' })
export class BaseJobStateService extends JobStateService<BaseJobState> {
  constructor() {
    super({ jobType: 'fixed' });
  }
}
