import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { Button } from '#design-system/button/button';
import { Textarea } from '#design-system/textarea/textarea';
import { sharedTextValidator } from '#domain/forms/form-validators';
import { BaseModal } from '#shared/dialogs/base-modal';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { SharedTimesheetBucketService } from '../review/shared-timesheet-bucket-service';
import type { TimesheetExpense } from '../review/timesheet-records';

/** Asks the customer why an expense is not theirs to pay. The candidate reads it. */
@Component({
  selector: 'brx-customer-timesheet-expense',
  imports: [AmountPipe, Button, ReactiveFormsModule, Textarea, TranslatePipe],
  template: `
    <h2>{{ 'tk.timesheets.expenses.dispute.title' | translate }}</h2>
    <p class="dotted">
      <strong>{{ expense.amount | amount }}</strong>
      <span>{{ expense.description }}</span>
    </p>
    <bxs-textarea
      required
      [rows]="3"
      [label]="'tk.timesheets.expenses.dispute.textarea.label' | translate"
      [placeholder]="'tk.timesheets.expenses.dispute.textarea.placeholder' | translate"
      [formControl]="reason"
    />
    <div class="answers">
      <bxs-button class="outline secondary" expand="block" (click)="dismiss({ isDisputed: false })">
        {{ 'tk.back' | translate }}
      </bxs-button>
      <bxs-button expand="block" [disabled]="!isValid()" (click)="dispute()">
        {{ 'tk.shared.timesheet.dispute' | translate }}
      </bxs-button>
    </div>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    h2,
    p {
      margin: 0;
      overflow-wrap: anywhere;
    }
  `,
})
export class CustomerTimesheetExpenseModal extends BaseModal {
  private readonly bucket = inject(SharedTimesheetBucketService);
  protected readonly expense = this.modalParams.get<TimesheetExpense>('expense');
  protected readonly reason = new FormControl(this.expense.dispute.disputeReason ?? '', {
    nonNullable: true,
    validators: [Validators.required, sharedTextValidator],
  });
  protected readonly isValid = toSignal(this.reason.statusChanges.pipe(map(() => this.reason.valid)), {
    initialValue: this.reason.valid,
  });

  protected dispute(): void {
    const dispute = { isDisputed: true, disputeReason: this.reason.value.trim() };
    this.bucket.updateExpense({ id: this.expense.id, dispute });
    void this.dismiss({ isDisputed: true });
  }
}
