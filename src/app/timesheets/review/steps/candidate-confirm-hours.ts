/*
 * Shows the day's hours with a notice above them, for both candidates and customers. Everything is
 * derived from the shared bucket, so the notice follows each change there. A candidate with a
 * read-only day sees what the customer contests; a customer with a read-only day sees how it was
 * answered. While the day can be changed, a button asks the parent to open the editing of hours.
 */
import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sum } from '#core/common/values/values';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { TimesheetDayOverviewComponent } from '../hours/timesheet-day-overview';
import { areSameAccounts } from '../same-accounts';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** The hours of the day, and what is contested about them. */
@Component({
  selector: 'brx-candidate-confirm-hours',
  imports: [Alert, AmountPipe, Button, DateFormatPipe, Icon, TimesheetDayOverviewComponent, TranslatePipe],
  template: `
    @if (dispute(); as contested) {
      @let text = 'tk.timesheets.candidate.dispute.' + contested;
      <bxs-alert type="warning" customIcon="fa-flag" [title]="text + '.title' | translate: customer()">
        @if (contested !== 'disputedExpenses') {
          {{ text + '.description' | translate: customer() }}
        }
        @if (refused(); as amount) {
          {{ 'tk.timesheets.candidate.dispute.disputedExpenses.description' | translate: { amount: amount | amount } }}
        }
      </bxs-alert>
    }
    @if (user === 'customer' && bucket.isReadonly()) {
      <bxs-alert type="info">
        @if (bucket.approvedAt(); as day) {
          {{ 'tk.timesheets.customer.answered.approved' | translate: { date: day | df: 'short' } }}
        } @else {
          {{ 'tk.timesheets.customer.answered.disputed' | translate: { candidate: customer().customer } }}
        }
      </bxs-alert>
    }
    <section class="card">
      @if (bucket.dayOverview(); as day) {
        <brx-timesheet-day-overview
          [user]="user"
          [isTheirs]="isDisputed()"
          [day]="day"
          [otherAccount]="bucket.otherAccount()"
        />
      }
      @if (!bucket.isReadonly()) {
        <bxs-button class="outline secondary" (click)="componentEventEmitted.emit({ type: 'edit-hours' })">
          <bxs-icon name="pen" /> {{ 'tk.timesheets.candidate-confirm.change-hours-button' | translate }}
        </bxs-button>
      }
    </section>
  `,
  styles: `
    :host,
    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class CandidateConfirmHours extends TimesheetBucketStep {
  /**
   * Parameters for the translated texts. The card is that of the other side, so in the customer's
   * view this field named customer holds the candidate's title.
   */
  protected readonly customer = computed(() => ({ customer: this.bucket.candidateBasicInfo()?.cardTitle }));
  /**
   * For candidates a read-only day stands for a disputed one; for customers it never counts as
   * such here.
   */
  protected readonly isDisputed = computed(() => this.user === 'candidate' && this.bucket.isReadonly());
  /** Euros that the customer doesn't want to pay back. */
  protected readonly refused = computed(() =>
    sum(this.bucket.expenses(), ({ amount, dispute }) => (dispute.isDisputed ? amount : 0)),
  );
  /**
   * Picks the one text that heads the warning, from the gravest objection down. Refused expenses
   * are added below any of them: with 12 euros disputed and 8 not, the amount shown is 12.
   */
  protected readonly dispute = computed(() => {
    const worked = this.bucket.dayOverview()?.worked;
    if (!this.isDisputed() || !worked) return undefined;
    // Tested before the hours, since a denied day would also differ from the candidate's account
    // and be announced as merely other hours.
    if (worked.hasWorked === false) return 'disputedWork';
    const own = this.bucket.otherAccount();
    // Without an own account there is nothing to match, which counts as a difference.
    if (!own || !areSameAccounts(worked, own)) return 'differentHours';
    // Same hours and a refused sum of 0 leave the remark as the point at issue.
    return this.refused() ? 'disputedExpenses' : 'comment';
  });
}
