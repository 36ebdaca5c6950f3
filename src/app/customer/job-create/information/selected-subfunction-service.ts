import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import type { ApiFreelanceSubfunction } from '../../../api/core/models/references';
import type { CustomerSubfunction } from '../../../core/models/customer-record';

type Subfunction = CustomerSubfunction | ApiFreelanceSubfunction;

/** The kind of work that the customer has chosen for the job. */
@Injectable({ providedIn: 'root' })
export class SelectedSubfunctionService {
  readonly selectedSubFunction$$ = new BehaviorSubject<Subfunction | undefined>(undefined);
}

/** Only freelance work has a fee. Some has no maximum. */
export function isSubfunctionWithFeePerHour(work: Subfunction | undefined): work is ApiFreelanceSubfunction {
  return (
    !!work &&
    'minimumFeePerHour' in work &&
    'recommendedFeePerHour' in work &&
    'calculatedRecommendedFeePerHourRange' in work
  );
}
