import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Glyph } from '#design-system/icon/glyphs';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import type { PageFlags } from '#domain/profile/missing-flags';

export interface MenuEntry<Route extends string = string> {
  readonly id?: string;
  readonly icon: Glyph;
  /** Key of a text. */
  readonly label: string;
  readonly route: Route;
  /** What is known already, such as a name. */
  readonly fact?: string;
  /** The group whose missing items mark the entry. */
  readonly group?: string;
}

/** The pages of a section of the account. Those where something is missing say so. */
@Component({
  selector: 'brx-menu-rows',
  imports: [Icon, Label, Row, TranslatePipe],
  template: `
    @for (entry of entries(); track entry.route) {
      <bxs-row [attr.id]="entry.id" [name]="entry.label | translate" (open)="choose.emit(entry.route)">
        <bxs-icon start [name]="entry.icon" />
        @if (entry.fact) {
          <span class="fact">{{ entry.fact }}</span>
        }
        @if (entry.group && missing()[entry.group]) {
          <bxs-label icon="triangle-exclamation" status="warning">{{ 'legal.missing' | translate }}</bxs-label>
        }
      </bxs-row>
    }
  `,
  styles: `
    bxs-icon {
      font-size: var(--text-xl);
      color: var(--ink-soft);
    }

    .fact {
      display: -webkit-box;
      overflow: hidden;
      -webkit-line-clamp: 2;
      overflow-wrap: anywhere;
      -webkit-box-orient: vertical;
    }
  `,
  host: { class: 'rows' },
})
export class MenuRows<Route extends string> {
  readonly entries = input.required<readonly MenuEntry<Route>[]>();
  readonly missing = input<PageFlags>({});
  readonly choose = output<Route>();
}
