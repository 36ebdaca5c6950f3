import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import type { ComponentStatusType } from '#design-system/component-status-type';
import type { Glyph } from '#design-system/icon/glyphs';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { badgeOf } from '../badge-of';

/** How it stands with somebody, in a word. */
export interface PersonState {
  readonly text: string;
  readonly icon: Glyph;
  readonly status: ComponentStatusType;
}

/** Somebody on a card of the calendar. What else can be done carries the attribute "end". */
@Component({
  selector: 'brx-calendar-person',
  imports: [Avatar, Label, Row, TranslatePipe],
  template: `
    <bxs-row [name]="name()" [still]="still()" (open)="open.emit()">
      <bxs-avatar start [src]="picture()" [type]="badge()" />
      @if (state(); as state) {
        <bxs-label [icon]="state.icon" [status]="state.status">{{ state.text | translate }}</bxs-label>
      }
      <ng-content />
      <ng-content select="[end]" ngProjectAs="[end]" />
    </bxs-row>
  `,
  styles: `
    :host {
      display: block;
    }

    bxs-label {
      font-weight: var(--weight-strong);
    }
  `,
})
export class CalendarPersonRow {
  readonly name = input.required<string>();
  readonly picture = input<string | null>();
  /** What they are to the customer, as a letter. */
  readonly type = input<string>();
  readonly state = input<PersonState>();
  readonly still = input(false, { transform: booleanAttribute });
  readonly open = output();

  protected readonly badge = computed(() => badgeOf(this.type()));
}
