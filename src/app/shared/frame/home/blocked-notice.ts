import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Says that the platform has blocked somebody, and why. */
@Component({
  selector: 'brx-blocked-notice',
  imports: [TranslatePipe],
  template: `
    <h2>{{ title() | translate }}</h2>
    @for (reason of reasons(); track reason) {
      <p>{{ reason }}</p>
    }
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
}
