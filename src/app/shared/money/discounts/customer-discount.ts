import { Component, computed, DestroyRef, inject, input, linkedSignal, output, type OnInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, of, take } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CustomerCreditService } from '#domain/finance/customer-credit-service';
import { CustomerDiscountCard } from './customer-discount-card';
import { CustomerDiscountForm } from './customer-discount-form';
import { spreadPayment, type SpreadDiscount } from './spread-payment';

/** What takes something off a payment: the customer's open credit first, then the codes in the order they came. */
@Component({
  selector: 'brx-customer-discount',
  imports: [CustomerDiscountCard, CustomerDiscountForm, TranslatePipe],
  template: `
    <h2>{{ 'tk.customerDiscount.title' | translate }}</h2>
    @if (currentCredit(); as credit) {
      <brx-customer-discount-card [discount]="credit" />
    }
    @for (discount of activatedDiscounts(); track discount.id; let index = $index) {
      <brx-customer-discount-card removable [discount]="discount" (remove)="onDiscountRemove(index)" />
    }
    <brx-customer-discount-form (discountValidated)="onDiscountValidated($event)" />
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }

    h2 {
      margin: 0;
      font-size: var(--text-m);
    }
  `,
})
export class CustomerDiscount implements OnInit {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly customerCreditService = inject(CustomerCreditService);
  private readonly destroyed = inject(DestroyRef);
  private readonly sharedTranslateService = inject(AppTranslateService);

  /** The amount to pay. */
  readonly usedAmount = input(0);
  /** Codes that were entered before. */
  readonly discounts = input<readonly SpreadDiscount[]>([]);
  readonly discountsChanged = output<readonly SpreadDiscount[]>();
  readonly openCredit = output<number>();

  private readonly credit = this.customerCreditService.shown;
  private readonly entered = linkedSignal(() => this.discounts());
  private readonly spread = computed(() => spreadPayment(this.usedAmount(), [this.creditCard(), ...this.entered()]));

  readonly currentCredit = computed(() => (this.credit() ? this.spread()[0] : undefined));
  readonly activatedDiscounts = computed(() => this.spread().slice(1));

  ngOnInit(): void {
    this.credit.set(0);
    this.customerCreditService
      .getCustomerOpenCredit(this.activeUser.id)
      .pipe(
        take(1),
        catchError(() => of(0)),
        takeUntilDestroyed(this.destroyed),
      )
      .subscribe((credit) => {
        this.credit.set(credit);
        this.openCredit.emit(credit);
      });
  }

  onDiscountValidated(discount: SpreadDiscount): void {
    if (this.entered().some(({ id }) => id === discount.id)) return;
    this.change([...this.entered(), discount]);
  }

  onDiscountRemove(index: number): void {
    const discounts = this.entered();
    if (index in discounts) this.change(discounts.filter((_, place) => place !== index));
  }

  private change(discounts: readonly SpreadDiscount[]): void {
    this.entered.set(discounts);
    this.discountsChanged.emit(this.activatedDiscounts());
  }

  private creditCard(): SpreadDiscount {
    return {
      id: 0,
      code: this.sharedTranslateService.translate('tk.customerDiscount.remaining'),
      value: this.credit(),
    };
  }
}
