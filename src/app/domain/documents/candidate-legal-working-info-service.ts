import { Injectable } from '@angular/core';
import type { CandidateSubStatuteDE } from '#core/common/work/candidate-kinds';
import { CandidateLegalInfoRequests, CandidateLegalInfoURL } from '#core/common/wire/requests/candidate-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

export interface YearlyWorkInformation {
  readonly substatute: CandidateSubStatuteDE;
  readonly allowedToWork: boolean;
}

/** How a candidate may work, and means to work, in a year. */
@Injectable({ providedIn: 'root' })
export class CandidateLegalWorkingInfoService extends BrxService {
  getYearlyInformation(year: number): Promise<RpcAnswer<{ result: YearlyWorkInformation }>> {
    return this.post(CandidateLegalInfoURL, CandidateLegalInfoRequests.GetYearlyInformation, { year });
  }

  getYearlyIntention(year: number): Promise<RpcAnswer<{ result: { readonly intention?: boolean } }>> {
    return this.post(CandidateLegalInfoURL, CandidateLegalInfoRequests.GetYearlyIntention, { year });
  }

  updateWorkIntent(year: number, intention: boolean): Promise<RpcAnswer> {
    return this.post(CandidateLegalInfoURL, CandidateLegalInfoRequests.UpdateWorkIntent, { year, intention });
  }
}
