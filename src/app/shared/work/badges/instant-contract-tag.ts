import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';

/** Marks jobs that give a contract at once. Without content it says so itself. */
@Component({
  selector: 'brx-instant-contract-tag',
  imports: [Icon, TranslatePipe],
  template: `<bxs-icon name="bolt" weight="solid" /><ng-content>{{ 'tk.directContract' | translate }}</ng-content>`,
  styles: `
    :host {
      display: inline-flex;
      gap: var(--space-1);
      align-items: center;
      padding: var(--space-1) var(--space-2);
      font-size: var(--text-xs);
      font-weight: var(--weight-strong);
      color: var(--accent);
      background: var(--accent-tint);
      border-radius: var(--radius-s);
    }
  `,
})
export class InstantContractTag {}
