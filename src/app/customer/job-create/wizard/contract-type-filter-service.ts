import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, distinctUntilChanged, firstValueFrom, map, of, shareReplay, switchMap } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { CustomerContractTypeService } from '#core/user/customer-contract-type-service';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { isEmploymentCategoryUsable } from '#domain/profile/employment-categories';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';

/** Whether a new job is for temporary workers or for freelancers, where a customer works with both. */
@Injectable({ providedIn: 'root' })
export class ContractTypeFilterService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contractTypeService = inject(CustomerContractTypeService);
  private readonly featureService = inject(SharedFeatureService);
  private readonly profileService = inject(SharedCandidateProfileService);
  private readonly option$$ = new BehaviorSubject<CustomerContractType | undefined>(undefined);
  private readonly show$$ = new BehaviorSubject(true);
  /** What the people decide whom a job is for. */
  private ofPeople?: CustomerContractType;

  readonly selectedOption$ = this.option$$.pipe(distinctUntilChanged());
  readonly showFilter$ = this.show$$.pipe(distinctUntilChanged());
  readonly isSupported$ = this.featureService.isFeatureEnabled('freelance').pipe(
    switchMap((isEnabled) =>
      isEnabled ? this.contractTypeService.getContractType(this.activeUser.id) : of(undefined),
    ),
    map((type) => type !== undefined),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  getSnapshotFilter(): CustomerContractType | undefined {
    return this.option$$.value;
  }

  setFilter(option: CustomerContractType | undefined, hide = false): void {
    this.option$$.next(option);
    this.setShowFilter(!hide);
  }

  /** Once hidden, it comes back only by `resetFilter`. */
  setShowFilter(show: boolean): void {
    if (this.show$$.value) this.show$$.next(show);
  }

  resetFilter(): void {
    this.ofPeople = undefined;
    this.resetToPeople();
  }

  /** Forgets all but what the chosen people decide. */
  resetToPeople(): void {
    this.option$$.next(this.ofPeople);
    this.show$$.next(!this.ofPeople);
  }

  /** One job has one kind of contract: a person who can only work in one way decides for all. */
  async setFilterForCandidate(candidateIds: readonly number[]): Promise<void> {
    if (!candidateIds.length) return;
    const statuses = await firstValueFrom(this.profileService.getProfileStatusses(candidateIds));
    const allowed = statuses.map(({ interim, freelance }) => [
      ...(isEmploymentCategoryUsable(freelance) ? [CustomerContractType.Freelance] : []),
      ...(isEmploymentCategoryUsable(interim) ? [CustomerContractType.Interim] : []),
    ]);
    // Who lacks papers for either kind decides nothing.
    const only = allowed.find((types) => types.length === 1);
    if (!only) return;
    [this.ofPeople] = only;
    this.setFilter(only[0], true);
  }
}
