import { Component, computed, input, output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { Customer } from '#core/models/customer';
import { Label } from '#design-system/label/label';
import { NumberInput } from '#design-system/number-input/number-input';
import { Toggle } from '#design-system/toggle/toggle';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { type CollarName, leastEmployeesPart, mealVoucherFault, mealVoucherFields, readAmount } from './meal-vouchers';

const texts = {
  white: { switch: 'company.mealvoucheremployee', part: 'company.mealvoucherEmployeeBadDiff' },
  blue: { switch: 'company.mealvoucherworkers', part: 'company.mealvoucherWorkerBadDiff' },
} as const;

/** Whether people of a collar get meal vouchers, what one is worth and what they pay for it. */
@Component({
  selector: 'brx-meal-voucher-fields',
  imports: [AmountPipe, FormsModule, Label, NumberInput, Toggle, TranslatePipe],
  template: `
    <bxs-toggle labelLeft spaceBetween [label]="texts().switch | translate" [value]="isOn()" (change)="toggle()" />
    @if (isOn()) {
      <p class="soft">{{ 'settings.mealvoucher.divider' | translate }}</p>
      <div class="amounts">
        @for (field of amounts(); track field.name) {
          <bxs-number-input
            inDecimalFormat
            prefixText="€"
            [max]="99"
            [label]="field.label | translate"
            [ngModel]="field.amount"
            (ngModelChange)="enter(field.name, $event)"
          />
        }
      </div>
      @if (fault(); as fault) {
        <bxs-label role="alert" icon="circle-exclamation" status="danger">
          @switch (fault) {
            @case ('part') {
              {{ texts().part | translate: { amount: (least | amount) } }}
            }
            @case ('value') {
              {{ 'company.mealvoucherValueTooLow' | translate }}
            }
            @default {
              {{ 'CreateJob.wrongFormatRgph' | translate }}
            }
          }
        </bxs-label>
      }
    }
  `,
  styleUrl: './meal-voucher-fields.scss',
})
export class MealVoucherFields {
  readonly customer = input.required<Customer>();
  readonly collar = input.required<CollarName>();
  readonly changed = output<Partial<Customer>>();

  protected readonly least = leastEmployeesPart;
  protected readonly texts = computed(() => texts[this.collar()]);
  protected readonly fields = computed(() => mealVoucherFields[this.collar()]);
  protected readonly isOn = computed(() => !!this.customer()[this.fields().isOn]);
  protected readonly fault = computed(() => mealVoucherFault(this.customer(), this.collar()));
  protected readonly amounts = computed(() => {
    const { value, part } = this.fields();
    return [
      { name: value, label: 'company.mealvoucherworkervalueperday' },
      { name: part, label: 'company.mealvoucherworkeremployerspart' },
    ].map((field) => ({ ...field, amount: readAmount(this.customer()[field.name]) }));
  });

  protected toggle(): void {
    this.changed.emit({ [this.fields().isOn]: !this.isOn() });
  }

  /** Leaving a field writes its amount anew, in another form: only another amount is a change. */
  protected enter(name: keyof Customer, amount: number): void {
    if (readAmount(this.customer()[name]) !== amount) this.changed.emit({ [name]: amount });
  }
}
