import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { type DateValue, parseApiDate } from '../../../core/common/dates';
import { BasePage } from '../../../core/pages/base-page';
import { Button } from '../../../design-system/button/button';
import { dayFormats } from '../../../design-system/calendar/day-formats';
import { Checkbox } from '../../../design-system/checkbox/checkbox';
import type { TimeSlot } from '../../../domain/time-slots/time-slot';
import { BrxModalService } from '../../dialogs/brx-modal-service';
import { ModalParams } from '../../dialogs/modal-params';
import { ScreenFrame } from '../../frame/screen-frame';
import { Pay } from '../../money/pay';
import { WorkScheduleDays } from '../schedule/work-schedule-days';

export interface DayToCancel {
  readonly id: number;
  readonly at: DateValue;
  /** Euros for the whole day, if they are known. */
  readonly fee?: number;
  readonly slots?: readonly TimeSlot[];
}

/** Which days of a freelance contract somebody cancels. Gives their numbers; nothing to whoever goes back. */
@Component({
  selector: 'brx-select-freelance-days',
  imports: [Button, Checkbox, Pay, ScreenFrame, TranslatePipe, WorkScheduleDays],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.cancelEmploymentShifts.title' | translate">
      <header>
        <h2>{{ subfunctionname }}</h2>
        @if (days().length) {
          <bxs-button class="text-only" (click)="allSelected() ? deselectAllShifts() : selectAllShifts()">
            {{ (allSelected() ? 'tk.deselectAll' : 'tk.selectAll') | translate }}
          </bxs-button>
        }
      </header>
      <div class="rows">
        @for (day of days(); track day.id) {
          <div class="day">
            <bxs-checkbox [value]="day.selected" (valueChanged)="select([day.id], !!$event)">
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
      <bxs-button footer class="danger" expand="block" [disabled]="!selectedShifts()" (click)="cancelShifts()">
        {{ 'JobManage.CancelEmploymentShifts.cancelaction' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    header,
    .day {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-4);
      align-items: center;
      justify-content: space-between;
    }

    h2 {
      overflow-wrap: anywhere;
      hyphens: auto;
    }

    .day {
      padding: var(--space-2) var(--space-4);
    }

    bxs-checkbox {
      flex: 1 1 12rem;
    }

    brx-work-schedule-days {
      color: var(--ink-soft);
      font-size: var(--text-s);
    }
  `,
})
export class SelectFreelanceDaysModal extends BasePage {
  override readonly screenName = 'select-freelance-days';
  private readonly modalService = inject(BrxModalService);
  private readonly params = inject(ModalParams);
  private readonly language = inject(TranslateService).currentLang;

  protected readonly subfunctionname = this.params.get<string>('subfunctionname');
  protected readonly days = signal(
    this.params
      .get<readonly DayToCancel[]>('days')
      .map((day) => ({ ...day, date: parseApiDate(day.at), selected: true })),
  );
  protected readonly formats = computed(() => dayFormats(this.language()));
  protected readonly allSelected = computed(() => this.days().every(({ selected }) => selected));
  protected readonly selectedShifts = computed(() => this.days().filter(({ selected }) => selected).length);

  protected selectAllShifts(): void {
    this.select(this.ids(), true);
  }

  protected deselectAllShifts(): void {
    this.select(this.ids(), false);
  }

  protected select(ids: readonly number[], selected: boolean): void {
    this.days.update((days) => days.map((day) => (ids.includes(day.id) ? { ...day, selected } : day)));
  }

  protected cancelShifts(): Promise<boolean> {
    const chosen = this.days().filter(({ selected }) => selected);
    return this.modalService.dismiss(chosen.map(({ id }) => id));
  }

  private ids(): number[] {
    return this.days().map(({ id }) => id);
  }
}
