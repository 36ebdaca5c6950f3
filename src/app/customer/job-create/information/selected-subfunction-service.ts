import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import type { ApiFreelanceSubfunction, ApiInterimSubfunction } from '#api/core/models/references';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';

/** A kind of work that the customer can choose, with the contract under which people do it. */
export type JobSubfunction = (ApiInterimSubfunction | ApiFreelanceSubfunction) & {
  readonly contractType: CustomerContractType;
};

/** The kind of work that the customer has chosen for the job. */
@Injectable({ providedIn: 'root' })
export class SelectedSubfunctionService {
  readonly selectedSubFunction$$ = new BehaviorSubject<JobSubfunction | ApiFreelanceSubfunction | undefined>(undefined);
}

/** Only freelance work has a fee. Some has no maximum. */
export function isSubfunctionWithFeePerHour(work: object | undefined): work is ApiFreelanceSubfunction {
  return (
    !!work &&
    'minimumFeePerHour' in work &&
    'recommendedFeePerHour' in work &&
    'calculatedRecommendedFeePerHourRange' in work
  );
}
