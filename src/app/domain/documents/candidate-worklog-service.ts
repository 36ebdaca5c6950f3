import { Injectable } from '@angular/core';
import { CandidateWorklogRequests, CandidateWorklogURL } from '#core/common/wire/requests/candidate-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

/** What a candidate worked through the app and, by their own account, for other employers. */
export interface Worklog {
  readonly counter: number;
  readonly counterOthers: number;
}

/** Counts the work for which the law sets a limit. */
@Injectable({ providedIn: 'root' })
export class CandidateWorklogService extends BrxService {
  getWorklogForYear(year: number): Promise<RpcAnswer<{ result: Worklog }>> {
    return this.post(CandidateWorklogURL, CandidateWorklogRequests.GetForYear, { year });
  }

  getWorklogForWeek(year: number, week: number): Promise<RpcAnswer<{ result: Worklog }>> {
    return this.post(CandidateWorklogURL, CandidateWorklogRequests.GetForWeek, { year, week });
  }

  updateWorkCounterOtherEmployers(year: number, days: number): Promise<RpcAnswer> {
    return this.post(CandidateWorklogURL, CandidateWorklogRequests.UpdateOtherEmployers, { year, days });
  }

  updateCounterWeeklyHours(year: number, week: number, hours: number): Promise<RpcAnswer> {
    return this.post(CandidateWorklogURL, CandidateWorklogRequests.UpdateWeeklyHours, { year, week, hours });
  }
}
