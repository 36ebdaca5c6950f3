import { Component, input } from '@angular/core';
import { Avatar } from '#design-system/avatar/avatar';

/** Which job a screen is about, and for whom. What else there is to say of it is the content. */
@Component({
  selector: 'brx-job-head',
  imports: [Avatar],
  template: `
    <bxs-avatar size="size48" [src]="picture()" />
    <div>
      <h2>{{ name() }}</h2>
      <p class="soft">{{ company() }}</p>
      <ng-content />
    </div>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    div {
      min-width: 0;
    }

    h2 {
      margin: 0;
      font-size: var(--text-l);
    }
  `,
})
export class JobHead {
  readonly name = input.required<string>();
  readonly company = input('');
  readonly picture = input<string>();
}
