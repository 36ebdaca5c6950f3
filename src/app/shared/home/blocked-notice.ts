import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../design-system/button/button';
import { Icon } from '../../design-system/icon/icon';
import { CallNumberService } from '../native/call-number-service';

/** Says that the platform has blocked somebody, and why, and leads to a person who can help. */
@Component({
  selector: 'brx-blocked-notice',
  imports: [Button, Icon, TranslatePipe],
  template: `
    <h2>{{ title() | translate }}</h2>
    @for (reason of reasons(); track reason) {
      <p>{{ reason }}</p>
    }
    <bxs-button class="text-only no-padding" (click)="callSupport()">
      <bxs-icon name="phone" />
      {{ 'serverdown.call' | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: block;
      padding: var(--space-4) var(--space-4) var(--space-1);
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
      --button-color: var(--brand-strong);
    }
  `,
})
export class BlockedNotice {
  /** The key of what is blocked, when it is not the whole profile. */
  readonly heading = input<string>();
  /** Already translated. */
  readonly reasons = input<readonly string[]>([]);
  protected readonly title = computed(
    () =>
      this.heading() ??
      (this.reasons().length ? 'home.disallowedreasons.title' : 'home.disallowedreasons.titlewithoutreason'),
  );
  private readonly callNumberService = inject(CallNumberService);

  protected callSupport(): void {
    void this.callNumberService.callNumberViaTranslationKey('supportPhone');
  }
}
