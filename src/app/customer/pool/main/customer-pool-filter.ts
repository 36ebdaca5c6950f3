import { computed, effect, inject, Injectable, linkedSignal, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { debounceTime } from 'rxjs';
import { SessionStorageKey } from '../../../core/common/storage-keys';
import type { CustomerLabel } from '../../../core/models/customer-record';
import { matchesName, setupPoolMembersView } from '../../../domain/pool/pool-members-view';
import { PoolTypePill, poolTypePillPredicate } from '../../../domain/pool/pool-types';
import { CustomerPoolCollapsibleSections, poolSections } from './customer-pool-collapsible-sections';
import { CustomerPoolData } from './customer-pool-data';

const { CustomerPoolTypePillSelectedFilter: pillKey } = SessionStorageKey;
/** So many a slow phone builds between two frames. The others follow at once. */
const firstRows = 4;

/** Whom of the pool the screen shows. */
@Injectable()
export class CustomerPoolFilter {
  private readonly customerPoolData = inject(CustomerPoolData);
  private readonly collapsibleSections = inject(CustomerPoolCollapsibleSections);

  readonly searchQuery = signal('');
  readonly labelFilter = signal<readonly CustomerLabel[]>([]);
  readonly selectedPoolCandidateType = signal(CustomerPoolFilter.startOption());

  /** Once nobody types any more. */
  private readonly searched = toSignal(toObservable(this.searchQuery).pipe(debounceTime(250)), { initialValue: '' });
  /** The pills go with the last member of another kind, and their choice with them. */
  private readonly type = computed(() => {
    const type = this.selectedPoolCandidateType();
    const isOfType = poolTypePillPredicate(type);
    return this.customerPoolData.rows().some((row) => isOfType(row.type)) ? type : PoolTypePill.All;
  });
  private readonly found = computed(() => {
    const labels = this.labelFilter().map(({ id }) => id);
    return this.customerPoolData
      .customerPoolMembers()
      .filter(matchesName(this.searched()))
      .filter(({ labelIds }) => !labels.length || labels.some((id) => labelIds.includes(id)));
  });
  readonly view = computed(() =>
    setupPoolMembersView(this.found(), this.type(), !this.customerPoolData.customerPoolMembers().length),
  );

  /** So many rows are built. Whoever looks for somebody else begins at the top. */
  readonly shown = linkedSignal({
    source: () => [this.searched(), ...this.labelFilter().map(({ id }) => id), this.type()].join(),
    computation: () => firstRows,
  });
  private readonly filled = computed(() =>
    poolSections.flatMap((section) => {
      const all = this.view()[section.id];
      const canFold = all.length > 1;
      return all.length
        ? [{ section, all, canFold, isOpen: !canFold || this.collapsibleSections.isOpen(section) }]
        : [];
    }),
  );
  /** All that could be built. */
  readonly openRows = computed(() =>
    this.filled().reduce((sum, { isOpen, all }) => sum + (isOpen ? all.length : 0), 0),
  );
  /** As far as they are built: what stands below waits until all above is there. */
  readonly sections = computed(() => {
    let room = this.shown();
    return this.filled().flatMap((one) => {
      if (room < 0) return [];
      const members = one.isOpen ? one.all.slice(0, room) : [];
      room -= one.isOpen ? one.all.length : 0;
      return [{ ...one, members }];
    });
  });

  constructor() {
    effect(() => sessionStorage.setItem(pillKey, this.selectedPoolCandidateType()));
  }

  /** The pill of the last visit. */
  private static startOption(): PoolTypePill {
    const stored = sessionStorage.getItem(pillKey);
    return Object.values(PoolTypePill).find((pill) => pill === stored) ?? PoolTypePill.All;
  }
}
