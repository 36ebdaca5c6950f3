import { Component, computed, inject, input, model } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { type DateValue, parseApiDate } from '#core/common/dates/dates';
import { Button } from '#design-system/button/button';
import { dayFormats } from '#design-system/calendar/day-formats';
import { Checkbox } from '#design-system/checkbox/checkbox';
import type { TimeSlot } from '#domain/time-slots/time-slot';
import { Pay } from '#shared/money/pay';
import { WorkScheduleDays } from '../schedule/work-schedule-days';

export interface CancellableDay {
  readonly id: number;
  readonly at: DateValue;
  /** Euros for the whole day, if they are known. */
  readonly fee?: number;
  readonly slots?: readonly TimeSlot[];
}

/** Days of somebody's work, to tick those that are called off. */
@Component({
  selector: 'brx-days-to-cancel',
  imports: [Button, Checkbox, Pay, TranslatePipe, WorkScheduleDays],
  template: `
    <header>
      <h2>{{ work() }}</h2>
      @if (days().length) {
        <bxs-button class="text-only no-padding" (click)="selectAll(!allSelected())">
          {{ (allSelected() ? 'tk.deselectAll' : 'tk.selectAll') | translate }}
        </bxs-button>
      }
    </header>
    <div class="rows">
      @for (day of rows(); track day.id) {
        <div class="day">
          <bxs-checkbox [value]="chosen().includes(day.id)" (valueChanged)="select(day.id, !!$event)">
            <strong>{{ formats().day(day.date) }}</strong>
            @if (day.slots?.length) {
              <brx-work-schedule-days [days]="[{ at: day.date, slots: day.slots! }]" />
            }
          </bxs-checkbox>
          @if (day.fee !== undefined) {
            <brx-pay [amount]="day.fee" />
          }
        </div>
      }
    </div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-4);
    }

    header,
    .day {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-4);
      align-items: center;
      justify-content: space-between;
    }

    h2 {
      margin: 0;
      font-size: var(--text-m);
      overflow-wrap: anywhere;
      hyphens: auto;
    }

    .day {
      padding: var(--space-2) var(--space-4);
    }

    bxs-checkbox {
      flex: 1 1 12rem;
    }

    brx-pay {
      margin-left: auto;
    }

    brx-work-schedule-days {
      color: var(--ink-soft);
      font-size: var(--text-s);
    }
  `,
})
export class DaysToCancel {
  private readonly language = inject(TranslateService).currentLang;

  readonly work = input<string>();
  readonly days = input.required<readonly CancellableDay[]>();
  readonly chosen = model.required<readonly number[]>();

  protected readonly formats = computed(() => dayFormats(this.language()));
  protected readonly rows = computed(() => this.days().map((day) => ({ ...day, date: parseApiDate(day.at) })));
  protected readonly allSelected = computed(() => this.chosen().length === this.days().length);

  protected selectAll(isChosen: boolean): void {
    this.chosen.set(isChosen ? this.days().map(({ id }) => id) : []);
  }

  /** In the order of the days. */
  protected select(id: number, isChosen: boolean): void {
    const ids = this.days().map((day) => day.id);
    this.chosen.update((chosen) => ids.filter((one) => (one === id ? isChosen : chosen.includes(one))));
  }
}
