/*
 * Lists the expenses of the day under review and turns clicks into events for the parent. What
 * users may do depends on the side they review from and on whether the bucket is read-only: the
 * button to add shows only for a candidate while the bucket can still be changed. The list itself
 * is not changed here. A row's event goes up with the id of its expense, while adding sends
 * 'edit-expense' without an id.
 */
import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { ExpenseItem } from '../expenses/expense-item';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** What the candidate has spent for the work: candidates add to it, customers may object. */
@Component({
  selector: 'brx-expenses',
  imports: [Button, ExpenseItem, Icon, TranslatePipe],
  template: `
    @let canAdd = user === 'candidate' && !bucket.isReadonly();
    <h2>{{ 'tk.timesheets.expenses.title' | translate }}</h2>
    @if (canAdd && !hasDisputed()) {
      <p class="soft">{{ 'tk.timesheets.expenses.description.candidate' | translate }}</p>
    }
    @if (bucket.expenses().length) {
      <div class="rows">
        @for (expense of bucket.expenses(); track expense.id) {
          <brx-expense-item
            [expense]="expense"
            [isReadOnly]="bucket.isReadonly()"
            [user]="user"
            (expenseEmitter)="componentEventEmitted.emit({ type: $event, data: expense.id })"
          />
        }
      </div>
    } @else if (!canAdd) {
      <p class="soft">{{ 'tk.timesheets.expenses.none' | translate }}</p>
    }
    @if (canAdd) {
      <bxs-button class="add" (click)="componentEventEmitted.emit({ type: 'edit-expense' })">
        <bxs-icon name="plus" /> {{ 'tk.timesheets.expenses.button.add' | translate }}
      </bxs-button>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class Expenses extends TimesheetBucketStep {
  /**
   * One disputed expense is enough to hide the hint for candidates; the button to add stays.
   */
  protected readonly hasDisputed = computed(() => this.bucket.expenses().some(({ dispute }) => dispute.isDisputed));
}
