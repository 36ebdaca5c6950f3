import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Picture } from '#design-system/picture/picture';
import { SharedContractCard } from '#shared/work/contracts/shared-contract-card';
import type { Search } from './autobackup-day';

const words: Readonly<Record<string, { readonly title: string; readonly text: string } | undefined>> = {
  Active: {
    title: 'tk.autoBackup.customer.notification.backupNotFound.title',
    text: 'tk.autoBackup.customer.notification.backupNotFound.subtitle',
  },
  Closed: {
    title: 'tk.autoBackup.customer.notification.closed.title',
    text: 'tk.autoBackup.customer.notification.backupNotFound.subtitle',
  },
  Expired: {
    title: 'tk.autoBackup.customer.notification.expired.title',
    text: 'tk.autoBackup.customer.notification.expired.message',
  },
};

/** Nobody comes instead: not yet, or not any more. */
@Component({
  selector: 'brx-autobackup-not-found',
  imports: [Picture, SharedContractCard, TranslatePipe],
  template: `
    @let names = { candidate: autoBackupData().cancelled?.name ?? ('tk.regular.somebody' | translate) };
    @if (words(); as said) {
      <section class="card message">
        <bxs-picture path="assets/images/img-autobackup-not-found.svg" />
        <h2>{{ said.title | translate }}</h2>
        <p>{{ said.text | translate: names }}</p>
      </section>
    }
    @if (autoBackupData().status === 'Active') {
      <h2>{{ 'tk.autoBackup.customer.notification.backupNotFound.sendAgain' | translate }}</h2>
    }
    <brx-shared-contract-card [config]="autoBackupData().card" />
  `,
  host: { style: 'display: contents' },
})
export class AutobackupNotFound {
  readonly autoBackupData = input.required<Search>();

  protected readonly words = computed(() => words[this.autoBackupData().status]);
}
