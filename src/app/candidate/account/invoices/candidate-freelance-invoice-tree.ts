/*
 * Draws year groups as details elements that hold months, which in turn hold the invoices; a tap
 * on an invoice opens its details. Counts and sums come ready from the groups, and nothing is
 * added up or sorted here. The expanded input sets the open state of both levels, but Angular
 * writes it only when the value changes, so what a person opens or closes by hand stays until
 * then. Months are tracked by the moment of their date, which is the start of their latest
 * invoice: if a search hides that invoice, the month is drawn anew.
 */
import { booleanAttribute, Component, inject, input } from '@angular/core';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { CandidateFreelanceInvoiceItem } from './candidate-freelance-invoice-item';
import type { InvoiceYearGroup } from './invoice-groups';

/** Years that open into months, and months into invoices. */
@Component({
  selector: 'brx-candidate-freelance-invoice-tree',
  imports: [AmountPipe, CandidateFreelanceInvoiceItem, CountPipe, DateFormatPipe],
  template: `
    @for (year of invoicesByYear(); track year.year) {
      <div class="rows">
        <details [open]="expanded()">
          <summary>
            <span
              >{{ year.year }} <em>{{ 'tk.candidateinvoices.count' | count: year.length }}</em></span
            >
            <span class="sum">{{ year.amount | amount }}</span>
          </summary>
          @for (month of year.months; track month.month.getTime()) {
            <details [open]="expanded()">
              <summary>
                <span
                  >{{ month.month | df: 'MM' }} <em>{{ 'tk.candidateinvoices.count' | count: month.length }}</em></span
                >
                <span class="sum">{{ month.amount | amount }}</span>
              </summary>
              @for (invoice of month.invoices; track invoice.invoiceId) {
                <brx-candidate-freelance-invoice-item
                  [invoice]="invoice"
                  (open)="navManager.candidate.goToInvoiceDetails({ invoice })"
                />
              }
            </details>
          }
        </details>
      </div>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    /* In large letters the sum goes below. */
    summary {
      flex-wrap: wrap;
      text-transform: capitalize;
    }

    em {
      margin-left: var(--space-1);
      font-weight: var(--weight-normal);
      text-transform: none;
    }

    /* Sums stand under each other, beside the arrow. */
    summary > :first-child {
      flex: 1;
    }

    .sum {
      margin-left: auto;
      font-variant-numeric: tabular-nums;
      white-space: nowrap;
    }

    details details {
      border-top: 1px solid var(--line);
    }

    brx-candidate-freelance-invoice-item {
      display: block;
      margin: 0 calc(-1 * var(--space-4));
      border-top: 1px solid var(--line);
    }
  `,
})
export class CandidateFreelanceInvoiceTree {
  /**
   * Not private, because the template calls it. It gets the whole invoice, not just the id.
   */
  protected readonly navManager = inject(NavigationManager);
  /**
   * Shown in the order given, so the groups must come sorted, as groupInvoicesByYearAndMonth makes
   * them.
   */
  readonly invoicesByYear = input.required<readonly InvoiceYearGroup[]>();
  /** For few invoices, such as those that a search has found. */
  readonly expanded = input(false, { transform: booleanAttribute });
}
