import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiPoolMember, ApiPoolSettings, ApiPoolSuggestion } from '#api/core/models/customers';
import type { ApiNamed } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';

/** The people whom the customer likes to work with: favourites, own staff, and those who may become favourites. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerPoolService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CustomersCoreApi);

  getCustomerPoolMembers({ getPotentials = false } = {}): Observable<ApiPoolMember[]> {
    const isWanted = ({ type }: ApiPoolMember) => getPotentials || type !== ApiPoolMemberType.Potential;
    return this.api.customerPoolGetPool({ id: this.activeUser.id }).pipe(map((members) => members.filter(isWanted)));
  }

  deletePoolCandidate(candidateid: number): Observable<unknown> {
    return this.api.customerPoolDeletePoolCandidate({ id: this.activeUser.id, candidateid });
  }

  getLabels(): Observable<ApiNamed[]> {
    return this.api.customerLabelsGetLabelsByCustomerId({ customerid: this.activeUser.id });
  }

  addToPoolPotentials(candidateid: number): Observable<unknown> {
    return this.api.customerPoolAddPotentialCandidateToPool({ id: this.activeUser.id, candidateid });
  }

  addMultipleToPoolPotentials(candidateIds: readonly number[]): Observable<unknown> {
    return this.api.customerPoolAddPotentialCandidatesToPool({
      id: this.activeUser.id,
      addMultiplePotentialPoolCandidatesRequest: { candidateIds },
    });
  }

  convertPoolPotentialToFavorite(candidateid: number): Observable<unknown> {
    return this.api.customerPoolConvertToFavorite({ id: this.activeUser.id, candidateid });
  }

  addToPoolFavorites(candidateid: number): Observable<unknown> {
    return this.api.customerPoolAddFavoriteCandidateToPool({ id: this.activeUser.id, candidateid });
  }

  getCustomerPoolSettings(): Observable<ApiPoolSettings> {
    return this.api.customerPoolSettingsGetPoolSettings({ customerid: this.activeUser.id });
  }

  toggleProactivePoolBuildingSettings(isOn: boolean): Observable<unknown> {
    const customer = { customerid: this.activeUser.id };
    return isOn
      ? this.api.customerPoolSettingsEnableProactivePoolbuilding(customer)
      : this.api.customerPoolSettingsDisableProactivePoolbuilding(customer);
  }

  getSuggestedCustomerPoolPotentials(): Observable<ApiPoolSuggestion[]> {
    return this.api.customerPoolGetPoolSuggestions({ id: this.activeUser.id });
  }

  /** Takes over the pool of another customer. */
  customerPoolImport(sourcecustomerid: number): Observable<unknown> {
    return this.api.customerPoolImport({ id: this.activeUser.id, sourcecustomerid });
  }
}
