import { Injectable } from '@angular/core';
import { JointcommitteesRequests } from '#core/common/wire/requests/master-data-requests';
import { BrxService } from '#core/transport/brx-service';

/** The wages that a joint committee has agreed on for one kind of company. */
export interface WageTable {
  readonly id: number;
  readonly code: string;
  readonly description: string;
}

@Injectable({ providedIn: 'root' })
export class JointCommitteeService extends BrxService {
  static readonly url = 'jointcommittees';

  /** For a committee of the master data. */
  getWageTables(jcId: number) {
    return this.post<{ results: readonly WageTable[] }>(
      JointCommitteeService.url,
      JointcommitteesRequests.GetWagetables,
      { jcId },
    );
  }
}
