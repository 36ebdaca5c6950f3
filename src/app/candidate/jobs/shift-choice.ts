import { NgTemplateOutlet } from '@angular/common';
import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Pay } from '#shared/money/pay';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import type { ShiftRow } from './detail/strategies/job-view-models';

/** One day of a job: to choose, or to read what became of it. */
@Component({
  selector: 'brx-shift-choice',
  imports: [Checkbox, DateFormatPipe, NgTemplateOutlet, Pay, ShiftHoursComponent, TranslatePipe],
  template: `
    @let row = shift();
    @if (row.canBeSelected && !row.hideSelectOption) {
      <bxs-checkbox [value]="row.isSelected" (valueChanged)="choose.emit()">
        <ng-container [ngTemplateOutlet]="facts" />
      </bxs-checkbox>
    } @else {
      <div class="facts"><ng-container [ngTemplateOutlet]="facts" /></div>
    }
    @if (row.wage.isShown) {
      <brx-pay
        [amount]="row.wage.amount"
        [perHour]="row.wage.amountPerHour"
        [what]="row.wage.amountPerHour ? ('hourlywage.excludingbonus' | translate) : ''"
      />
    }

    <ng-template #facts>
      <strong>{{ row.at | df: 'DD d Mx' }}</strong>
      @if (row.showHours && row.parts.length) {
        <brx-shifthours display="range" [shift]="row" />
      }
      @if (row.statusText) {
        <small>{{ row.statusText | translate }}</small>
      }
    </ng-template>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
      padding: var(--space-3) var(--space-4);
    }

    .facts,
    bxs-checkbox {
      flex: 1;
    }

    strong,
    brx-shifthours,
    small {
      display: block;
    }

    brx-shifthours,
    small {
      font-size: var(--text-s);
      color: var(--ink-soft);
    }
  `,
})
export class ShiftChoice {
  readonly shift = input.required<ShiftRow>();
  readonly choose = output();
}
