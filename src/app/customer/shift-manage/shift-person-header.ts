import { Component, computed, input } from '@angular/core';
import { Avatar } from '#design-system/avatar/avatar';
import { badgeOf } from './badge-of';

/** Whom a screen is about, and the work. */
@Component({
  selector: 'brx-shift-person',
  imports: [Avatar],
  template: `
    <bxs-avatar size="size80" [src]="picture()" [type]="badge()" />
    <div>
      <h2>{{ name() }}</h2>
      <ng-content />
    </div>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-4);
      align-items: center;
    }

    div {
      min-width: 0;
    }

    h2 {
      margin: 0;
      font-size: var(--text-xl);
      overflow-wrap: anywhere;
    }
  `,
})
export class ShiftPersonHeader {
  readonly name = input.required<string>();
  readonly picture = input<string>();
  readonly type = input<string>();
  protected readonly badge = computed(() => badgeOf(this.type()));
}
