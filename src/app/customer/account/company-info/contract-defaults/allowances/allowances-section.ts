import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Customer } from '#core/models/customer';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { paidBreakOptions } from '#customer/shared/paid-break-options';
import { hasCommittee } from '../committees/joint-committees';
import { MealVoucherFields } from './meal-voucher-fields';

/** How many meal vouchers a day. */
const mealCounts = [0, 1, 2].map((value) => ({ value, name: String(value) }));

/** What a company pays on top of the wage. Its joint committees decide what is asked. */
@Component({
  selector: 'brx-allowances',
  imports: [MealVoucherFields, Row, Toggle, TranslatePipe],
  template: `
    <h2>{{ 'company.allowances' | translate }}</h2>
    <div class="rows">
      <bxs-row id="paidbreakSelector" [name]="'company.ispaidbreak' | translate" (open)="openSelectorPaidBreak()">
        {{ selectedPaidBreak() | translate }}
      </bxs-row>
    </div>
    @if (features()['mealvouchers']) {
      <section class="card">
        <brx-meal-voucher-fields collar="white" [customer]="customer()" (changed)="changed.emit($event)" />
        <brx-meal-voucher-fields collar="blue" [customer]="customer()" (changed)="changed.emit($event)" />
      </section>
    }
    @if (has('mealvoucheramount')) {
      <section class="card">
        <bxs-toggle
          labelLeft
          spaceBetween
          [label]="'company.mealvouchermeals' | translate"
          [value]="!!customer().mealvouchermeals"
          (change)="changed.emit({ mealvouchermeals: !customer().mealvouchermeals, mealvoucheramount: 0 })"
        />
      </section>
      @if (customer().mealvouchermeals) {
        <div class="rows">
          <bxs-row
            id="mealvoucheramount"
            [name]="'company.mealvoucheramount' | translate"
            (open)="openSelecterMealVoucherAmount()"
          >
            {{ customer().mealvoucheramount }}
          </bxs-row>
        </div>
      }
    }
    @if (has('transportcost') || isAskedForClothes() || isPublicTransportAvailable() !== undefined) {
      <section class="card">
        @if (has('transportcost')) {
          <bxs-toggle
            labelLeft
            spaceBetween
            [label]="'company.paytransportcost' | translate"
            [value]="!!customer().paytransportcost"
            (change)="changed.emit({ paytransportcost: !customer().paytransportcost })"
          />
        }
        @if (isAskedForClothes()) {
          <bxs-toggle
            labelLeft
            spaceBetween
            [label]="'company.iscompclothes' | translate"
            [value]="!!customer().companyclothes"
            (change)="changed.emit({ companyclothes: !customer().companyclothes })"
          />
        }
        @if (isPublicTransportAvailable() !== undefined) {
          <bxs-toggle
            labelLeft
            spaceBetween
            [label]="'company.ispublictransportavailable' | translate"
            [value]="!!isPublicTransportAvailable()"
            (change)="publicTransportChanged.emit(!isPublicTransportAvailable())"
          />
        }
      </section>
    }
  `,
  styles: `
    :host {
      display: contents;
    }

    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class AllowancesSection {
  private readonly selectorService = inject(BrxSelectorService);
  private readonly translateService = inject(AppTranslateService);

  readonly customer = input.required<Customer>();
  readonly features = input.required<Readonly<Record<string, boolean>>>();
  /** Nothing where nobody asks. */
  readonly isPublicTransportAvailable = input<boolean>();
  readonly changed = output<Partial<Customer>>();
  readonly publicTransportChanged = output<boolean>();

  private readonly paidBreaks = computed(() => paidBreakOptions(this.customer().country));
  protected readonly selectedPaidBreak = computed(
    () => this.paidBreaks().find(({ value }) => value === this.customer().paidbreak)?.name ?? 'company.choose',
  );
  protected readonly isAskedForClothes = computed(
    () => !!this.features()['clothingcompensation'] && this.has('clothingcompensation'),
  );

  protected has(flag: string): boolean {
    return hasCommittee(this.customer().jcs, flag);
  }

  async openSelectorPaidBreak(): Promise<void> {
    const title = this.translateService.translate('tk.paidbreakselector.title');
    const options = { translateName: true };
    const { choice } = await this.selectorService.open(title, this.paidBreaks(), this.customer().paidbreak, options);
    if (choice) this.changed.emit({ paidbreak: choice.value });
  }

  async openSelecterMealVoucherAmount(): Promise<void> {
    const title = this.translateService.translate('company.mealvoucheramount.title');
    const { choice } = await this.selectorService.open(title, mealCounts, this.customer().mealvoucheramount);
    if (choice) this.changed.emit({ mealvoucheramount: choice.value });
  }
}
