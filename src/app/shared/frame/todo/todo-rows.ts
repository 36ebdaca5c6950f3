import { Component, input } from '@angular/core';
import type { Glyph } from '#design-system/icon/glyphs';
import { TimerComponent, type TimerType } from '#shared/work/timer/timer';
import { TodoComponent } from './todo';

export interface TodoRow {
  readonly id?: string | number;
  readonly title: string;
  readonly text?: string;
  readonly icon: Glyph;
  readonly tone?: 'brand' | 'accent' | 'success' | 'warning';
  readonly isUrgent?: boolean;
  /** Work that is going on, in seconds. */
  readonly timer?: { readonly type: TimerType; readonly initial: number };
  readonly open: () => unknown;
}

/** Things to do on one card. */
@Component({
  selector: 'brx-todo-rows',
  imports: [TimerComponent, TodoComponent],
  template: `
    @for (row of rows(); track $index) {
      <brx-todo
        [class.urgent]="row.isUrgent"
        [id]="row.id"
        [title]="row.title"
        [text]="row.text"
        [icon]="row.icon"
        [tone]="row.tone ?? 'brand'"
        (buttonClick)="row.open()"
      >
        @if (row.timer; as timer) {
          <brx-timer end class="todo-timer" [type]="timer.type" [initial]="timer.initial" />
        }
      </brx-todo>
    }
  `,
  styles: `
    :host {
      display: block;
      overflow: hidden;
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }

    .urgent {
      --brand: var(--danger);
      --brand-tint: var(--card);

      background: var(--danger-tint);
    }
  `,
})
export class TodoRows {
  readonly rows = input.required<readonly TodoRow[]>();
}
