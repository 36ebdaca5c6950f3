import { Injectable } from '@angular/core';
import type { JobType } from '#core/common/work/job-kinds';
import { AnalyticsRequests, analyticsURL } from '#core/common/wire/requests/general-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

interface ContractDetails {
  readonly jobId: number;
  readonly jobType: JobType;
  readonly functionId: number;
  readonly functionName: string;
  readonly at: string;
}

/** What analytics wants to know of a contract. */
@Injectable({ providedIn: 'root' })
export class ContractDetailsService extends BrxService {
  getContractDetails(hireId: number): Promise<RpcAnswer<ContractDetails>> {
    return this.post<ContractDetails>(analyticsURL, AnalyticsRequests.getContractInfo, { hireId });
  }
}
