import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Pay } from '#shared/money/pay';
import { ShiftChoice } from '../shift-choice';
import type { ShiftsTabViewModel } from './strategies/job-view-models';

/** The days of a job, as far as they can be chosen one by one. */
@Component({
  selector: 'brx-shifts-tab',
  imports: [Alert, Button, Pay, ShiftChoice, TranslatePipe],
  template: `
    @let view = tab();
    @if (view.mustAcceptAllDays && view.shifts.length > 1) {
      <bxs-alert type="info">{{ 'jobdetail.mustacceptalldays' | translate }}</bxs-alert>
    }
    @if (view.hasAlternatives) {
      <bxs-alert type="info">{{ 'jobdetail.alternatives' | translate }}</bxs-alert>
    }
    @if (minimum(); as count) {
      <bxs-alert type="info" [title]="'tk.jobDetails.instantContractDisabled.text' | translate">
        {{ 'jobdetail.instantcontract.minimum' | translate: { count } }}
      </bxs-alert>
    }
    @if (view.shiftTotals.showSelectAllOptions) {
      <bxs-button class="text-only no-padding" (click)="selectAll.emit(!view.shiftTotals.areAllSelected)">
        {{ (view.shiftTotals.areAllSelected ? 'tk.deselectAll' : 'tk.selectAll') | translate }}
      </bxs-button>
    }
    <div class="rows">
      @for (shift of view.shifts; track shift.id) {
        <brx-shift-choice [shift]="shift" (choose)="choose.emit(shift.id)" />
      }
    </div>
    @let sum = view.shiftTotals.selectedShiftsWage;
    @if (view.shiftTotals.isTotalShown && view.shifts.length > 1 && !sum.amountPerHour) {
      <brx-pay [amount]="sum.amount" [what]="sumOf()" />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    bxs-button,
    brx-pay {
      justify-self: end;
    }

    brx-pay {
      padding: 0 var(--space-4);
    }
  `,
})
export class ShiftsTab {
  readonly tab = input.required<ShiftsTabViewModel>();
  /** How many shifts an instant contract takes, while fewer are chosen. */
  readonly minimum = input(0);
  /** What the sum of the chosen shifts is. */
  readonly sumOf = input('');
  readonly choose = output<number>();
  readonly selectAll = output<boolean>();
}
