import { Injectable } from '@angular/core';
import { JobStateService } from './job-state-service';
import type { InterimJobState } from './job-states';

@Injectable({ providedIn: 'root' })
export class InterimJobStateService extends JobStateService<InterimJobState> {
  constructor() {
    super({});
  }
}
