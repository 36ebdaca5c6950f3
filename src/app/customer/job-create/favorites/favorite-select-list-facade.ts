import { computed, Injectable, signal } from '@angular/core';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { SessionStorageKey } from '#core/common/app/storage-keys';
import type { CustomerLabel } from '#core/models/customer-record';
import { keptPill } from '#domain/pool/kept-pill';
import { pillFor, poolTypePillPredicate } from '#domain/pool/pool-types';
import { filterByLabel, filterFavorites, filterSearch, isPoolMemberEligible } from './favorite-rules';
import type { SelectableFavorite } from './selectable-favorite';

const contractTypesOf = (member: SelectableFavorite) =>
  [CustomerContractType.Interim, CustomerContractType.Freelance].filter((type) => isPoolMemberEligible(member, type));

/** Which people of a list are chosen, and which of them it shows. Each list has its own. */
@Injectable()
export class FavoriteSelectListFacade {
  readonly originalFavorites = signal<readonly SelectableFavorite[]>([]);
  readonly selectedFavoritesId = signal<readonly number[]>([]);
  readonly labelFilter = signal<readonly CustomerLabel[]>([]);
  readonly searchText = signal('');
  /** How the customer hires, in both ways until it is known, and how this job is done. */
  readonly customerContractType = signal<CustomerContractType>(CustomerContractType.InterimAndFreelance);
  readonly vacancyFunctionType = signal<CustomerContractType>(CustomerContractType.Interim);
  readonly selectedPoolCandidateType = keptPill(SessionStorageKey.PoolPickerTypePillSelectedFilter);

  readonly selected = computed(() =>
    this.originalFavorites().filter((member) => this.isSelected(member) && this.isEligible(member)),
  );
  readonly shown = computed(() => {
    const isOfPill = poolTypePillPredicate(pillFor(this.originalFavorites(), this.selectedPoolCandidateType()));
    const ofType = filterFavorites(this.originalFavorites(), this.customerContractType(), this.vacancyFunctionType());
    return filterByLabel(ofType, this.labelFilter())
      .filter(({ type, displayName }) => isOfPill(type) && filterSearch(displayName, this.searchText()))
      .sort((first, second) => first.displayName.localeCompare(second.displayName));
  });

  isSelected({ id }: SelectableFavorite): boolean {
    return this.selectedFavoritesId().includes(id);
  }

  isEligible(member: SelectableFavorite): boolean {
    return isPoolMemberEligible(member, this.vacancyFunctionType());
  }

  /** A job is either for temps or for freelancers, so all who are chosen need one way in common. */
  canJoin(member: SelectableFavorite): boolean {
    const types = contractTypesOf(member).filter((type) =>
      this.selected().every((one) => contractTypesOf(one).includes(type)),
    );
    return this.isSelected(member) || !this.selected().length || types.length > 0;
  }

  toggleSelectedIds(ids: readonly number[]): void {
    const before = this.selectedFavoritesId();
    this.selectedFavoritesId.set([
      ...before.filter((id) => !ids.includes(id)),
      ...ids.filter((id) => !before.includes(id)),
    ]);
  }
}
