import { Component, computed, inject, input, output, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, debounce, defaultIfEmpty, filter, map, type Observable, of, switchMap, tap, timer } from 'rxjs';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { InvoiceBreakdown } from '#shared/money/invoice/invoice-breakdown';
import type { TimesheetInvoice } from '#shared/money/invoice/timesheet-invoice';
import type { TimesheetExpense, WorkedTimesheetDay } from '../timesheet-records';
import { SharedPricingService } from './shared-pricing-service';
import { askPrice, type TimesheetPricingChange } from './timesheet-pricing-change';

interface Price {
  readonly of: TimesheetPricingChange;
  readonly invoice?: TimesheetInvoice;
  readonly isUnknown?: boolean;
}

/** In milliseconds. People press for a tip several times. */
const settlingTime = 100;
const tipSettlingTime = 600;

/** The price of a timesheet as the customer is about to answer it. A price that no longer fits is never shown as one. */
@Component({
  selector: 'brx-invoice-breakdown-container',
  imports: [Button, InvoiceBreakdown, SkeletonText, TranslatePipe],
  template: `
    <h2>{{ 'tk.timesheets.invoice.title' | translate }}</h2>
    @if (!isCurrent()) {
      <bxs-skeleton-text aria-busy="true" [lines]="4" width="100%" lineGap="12px" />
    } @else if (price()?.invoice; as invoice) {
      <brx-dumb-invoice-breakdown [invoice]="invoice" />
    } @else {
      <p class="soft">
        {{ (price()?.isUnknown ? 'tk.timesheets.invoice.unknown' : 'tk.timesheets.invoice.table.empty') | translate }}
      </p>
      @if (price()?.isUnknown) {
        <bxs-button class="text-only no-padding" (click)="attempt.set(attempt() + 1)">
          {{ 'tk.tryagain' | translate }}
        </bxs-button>
      }
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
      justify-items: start;
    }

    brx-dumb-invoice-breakdown,
    bxs-skeleton-text {
      justify-self: stretch;
    }
  `,
})
export class InvoiceBreakdownContainer {
  private readonly pricing = inject(SharedPricingService);

  readonly timesheetId = input<number>();
  readonly bonus = input(0);
  /** Other hours than the candidate's. */
  readonly disputedHours = input<WorkedTimesheetDay>();
  /** Those that the customer won't pay. */
  readonly expenses = input<readonly TimesheetExpense[]>([]);
  readonly discountIds = input<readonly number[]>([]);
  readonly timesheetCreditChanged = output<number>();

  protected readonly attempt = signal(0);
  protected readonly price = signal<Price | undefined>(undefined);
  private readonly change = computed<TimesheetPricingChange>(() => {
    this.attempt();
    return {
      timesheetId: this.timesheetId(),
      bonus: this.bonus(),
      disputedHours: this.disputedHours(),
      expenses: this.expenses(),
      discountIds: this.discountIds(),
    };
  });
  protected readonly isCurrent = computed(() => this.price()?.of === this.change());

  constructor() {
    let pricedTip = 0;
    toObservable(this.change)
      .pipe(
        filter(({ timesheetId }) => !!timesheetId),
        debounce(({ bonus }) => timer(bonus === pricedTip ? settlingTime : tipSettlingTime)),
        tap(({ bonus }) => (pricedTip = bonus)),
        switchMap((change) => this.ask(change)),
        takeUntilDestroyed(),
      )
      .subscribe((price) => this.take(price));
  }

  /** One price that can't be had must not keep the next from being asked for. */
  private ask(change: TimesheetPricingChange): Observable<Price> {
    return askPrice(this.pricing, change).pipe(
      map((invoice): Price => ({ of: change, invoice })),
      defaultIfEmpty({ of: change }),
      catchError(() => of({ of: change, isUnknown: true })),
    );
  }

  private take(price: Price): void {
    this.price.set(price);
    if (price.invoice) this.timesheetCreditChanged.emit(-(price.invoice.feeBreakDown.credit?.total ?? 0));
  }
}
