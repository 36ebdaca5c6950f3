import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiProfileStatusOf } from '#api/core/models/profiles';
import { SharedCandidateProfileService } from './shared-candidate-profile-service';

/** Whether candidates can be hired as temp workers and as freelancers. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerRelatedCandidateEmploymentCategoriesService {
  private readonly sharedCandidateProfileService = inject(SharedCandidateProfileService);

  getCandidatesStatutes(ids: readonly number[]): Observable<ApiProfileStatusOf[]> {
    return this.sharedCandidateProfileService.getProfileStatusses(ids);
  }
}
