import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { RichModalComponent } from '#shared/dialogs/rich-modal';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import type { TimesheetUser } from '../steps/timesheet-bucket-step';
import type { TimesheetExpense } from '../timesheet-records';

/** Money that a candidate has spent for the work, with its receipts. */
@Component({
  selector: 'brx-expense-item',
  imports: [AmountPipe, Button, CountPipe, Icon, Label, Pill, TranslatePipe],
  templateUrl: './expense-item.html',
  styleUrl: './expense-item.scss',
})
export class ExpenseItem {
  private readonly modals = inject(BrxModalService);

  readonly expense = input.required<TimesheetExpense>();
  readonly user = input.required<TimesheetUser>();
  readonly defaultOpen = input(false, { transform: booleanAttribute });
  readonly isReadOnly = input(false, { transform: booleanAttribute });
  readonly expenseEmitter = output<'edit-expense' | 'dispute-expense' | 'reset-expense'>();

  protected readonly receipts = computed(() => [...this.expense().files, ...this.expense().temporaryFiles]);

  protected view(img: string): void {
    void this.modals.modal(RichModalComponent, { img });
  }
}
