import { computed, inject, Injectable, signal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { debounceTime } from 'rxjs';
import { SessionStorageKey } from '#core/common/app/storage-keys';
import { lookFor } from '#core/common/values/find-text';
import type { CustomerLabel } from '#core/models/customer-record';
import { keptPill } from '#domain/pool/kept-pill';
import { setupPoolMembersView } from '#domain/pool/pool-members-view';
import { pillFor } from '#domain/pool/pool-types';
import { CustomerPoolCollapsibleSections, poolSections } from './customer-pool-collapsible-sections';
import { CustomerPoolData } from './customer-pool-data';

/** Whom of the pool the screen shows. */
@Injectable()
export class CustomerPoolFilter {
  private readonly customerPoolData = inject(CustomerPoolData);
  private readonly collapsibleSections = inject(CustomerPoolCollapsibleSections);

  readonly searchQuery = signal('');
  readonly labelFilter = signal<readonly CustomerLabel[]>([]);
  readonly selectedPoolCandidateType = keptPill(SessionStorageKey.CustomerPoolTypePillSelectedFilter);

  /** The search text, a moment after the last key. */
  private readonly searched = toSignal(toObservable(this.searchQuery).pipe(debounceTime(250)), { initialValue: '' });
  private readonly type = computed(() => pillFor(this.customerPoolData.rows(), this.selectedPoolCandidateType()));
  private readonly found = computed(() => {
    const labels = this.labelFilter().map(({ id }) => id);
    const isFound = lookFor(this.searched());
    return this.customerPoolData
      .customerPoolMembers()
      .filter(({ name }) => isFound(name))
      .filter(({ labelIds }) => !labels.length || labels.some((id) => labelIds.includes(id)));
  });
  readonly view = computed(() =>
    setupPoolMembersView(this.found(), this.type(), !this.customerPoolData.customerPoolMembers().length),
  );

  /** Changes with each question: the list then begins at its top again. */
  readonly search = computed(() => [this.searched(), ...this.labelFilter().map(({ id }) => id), this.type()].join());
  readonly sections = computed(() =>
    poolSections.flatMap((section) => {
      const members = this.view()[section.id];
      const canFold = members.length > 1;
      const isOpen = !canFold || this.collapsibleSections.isOpen(section);
      return members.length ? [{ section, members, canFold, isOpen }] : [];
    }),
  );
}
