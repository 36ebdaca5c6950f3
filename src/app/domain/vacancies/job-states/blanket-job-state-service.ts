import { Injectable } from '@angular/core';
import { JobStateService } from './job-state-service';
import type { BlanketJobState } from './job-states';

@Injectable({ providedIn: 'root' })
export class BlanketJobStateService extends JobStateService<BlanketJobState> {
  constructor() {
    super({});
  }
}
