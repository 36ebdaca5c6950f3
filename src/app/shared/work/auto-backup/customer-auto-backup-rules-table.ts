import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ReasonList } from '../promotions/reason-list';

/** Whom auto backup proposes. */
@Component({
  selector: 'brx-customer-auto-backup-rules-table',
  imports: [ReasonList, TranslatePipe],
  template: `
    <h3>{{ 'tk.autoBackup.marketingPage.rules.title' | translate }}</h3>
    <brx-reason-list [reasons]="rules" />
  `,
  styles: `
    :host {
      display: block;
      width: fit-content;
      max-width: 100%;
      margin: 0 auto;
    }

    h3 {
      margin: 0 0 var(--space-3);
      font-size: var(--text-m);
    }
  `,
})
export class CustomerAutoBackupRulesTableComponent {
  readonly rules = [
    { icon: 'calendar-xmark', text: 'tk.autoBackup.marketingPage.rules.cancel' },
    { icon: 'stars', text: 'tk.autoBackup.marketingPage.rules.score' },
    { icon: 'location-dot', text: 'tk.autoBackup.marketingPage.rules.distance' },
    { icon: 'clock', text: 'tk.autoBackup.marketingPage.rules.experience' },
  ] as const;
}
