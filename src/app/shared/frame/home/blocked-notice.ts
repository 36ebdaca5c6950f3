import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { CallNumberService } from '#shared/phone/call-number-service';

/** Says that the platform has blocked somebody, and why. */
@Component({
  selector: 'brx-blocked-notice',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <h2>{{ title() | translate }}</h2>
    @for (reason of reasons(); track reason) {
      <p>{{ reason }}</p>
    }
    <bxs-button class="outline secondary" thin (click)="calls.callNumberViaTranslationKey('supportPhone')">
      <bxs-icon name="phone" /> {{ 'identityvalidation.failed.callbrellix' | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: block;
      padding: var(--space-4);
      background: var(--warning-tint);
      border-radius: var(--radius-m);
    }

    h2 {
      margin: 0;
      font-size: var(--text-m);
    }

    p {
      margin: var(--space-2) 0 0;
    }

    bxs-button {
      margin-top: var(--space-3);
    }
  `,
})
export class BlockedNotice {
  protected readonly calls = inject(CallNumberService);
  /** The key of what is blocked, when it is not the whole profile. */
  readonly heading = input<string>();
  /** Already translated. */
  readonly reasons = input<readonly string[]>([]);
  protected readonly title = computed(
    () =>
      this.heading() ??
      (this.reasons().length ? 'home.disallowedreasons.title' : 'home.disallowedreasons.titlewithoutreason'),
  );
}
