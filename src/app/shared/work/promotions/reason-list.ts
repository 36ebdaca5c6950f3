import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Glyph } from '#design-system/icon/glyphs';
import { Icon } from '#design-system/icon/icon';

export interface Advantage {
  readonly icon: Glyph;
  /** Key of a text. */
  readonly text: string;
}

/** Why something is worth it, each reason with its sign. */
@Component({
  selector: 'brx-reason-list',
  imports: [Icon, TranslatePipe],
  template: `
    <ul>
      @for (reason of reasons(); track reason.text) {
        <li>
          <bxs-icon weight="light" [name]="reason.icon" />
          <span>{{ reason.text | translate }}</span>
        </li>
      }
    </ul>
  `,
  styles: `
    ul {
      display: grid;
      gap: var(--space-4);
      padding: 0;
      margin: 0;
      list-style: none;
    }

    li {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    bxs-icon {
      flex: none;
      font-size: var(--text-xxl);
      color: var(--success);
    }
  `,
})
export class ReasonList {
  readonly reasons = input.required<readonly Advantage[]>();
}
