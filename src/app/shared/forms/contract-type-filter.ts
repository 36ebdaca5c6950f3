/*
 * A form control that shows its options as radio buttons and keeps the chosen value in a signal.
 * The form writes through `writeValue`, and a tap gets there by way of `selectOption`, so both set
 * the signal first and then call what the form has registered.
 */
import { Component, input, signal } from '@angular/core';
import type { ControlValueAccessor } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { valueReceiver } from '#design-system/form-control/value-receiver';

export interface ContractTypeOption {
  readonly value: string;
  /** Key of a text. */
  readonly label: string;
}

const contractTypes: readonly ContractTypeOption[] = [
  { value: CustomerContractType.Interim, label: 'tk.vacancyType.interim' },
  { value: CustomerContractType.Freelance, label: 'tk.freelance' },
];

/** Tiles side by side, one of which is chosen. */
@Component({
  selector: 'brx-contract-type-filter',
  imports: [TranslatePipe],
  template: `
    <div role="radiogroup">
      @for (option of options(); track option.value) {
        <button
          type="button"
          role="radio"
          [attr.aria-checked]="option.value === selectedOption()"
          [disabled]="disabledKeys().includes(option.value)"
          (click)="selectOption(option.value)"
        >
          {{ option.label | translate }}
        </button>
      }
    </div>
  `,
  styleUrl: './contract-type-filter.scss',
  providers: [valueReceiver(() => ContractTypeFilter)],
})
export class ContractTypeFilter implements ControlValueAccessor {
  /**
   * Values must differ: they are the keys of the loop, and two alike would both look chosen.
   */
  readonly options = input(contractTypes);
  /**
   * Compared with the `value` of an option. A tap can't choose these, but the form may still write
   * one.
   */
  readonly disabledKeys = input<readonly string[]>([]);
  readonly selectedOption = signal<string | null>(null);

  /**
   * Does nothing until a form registers its own, so the tiles work without a form, too.
   */
  private onChange: (value: string | null) => void = () => {};
  private onTouched: (value: string | null) => void = () => {};

  selectOption(value: string): void {
    // The button is disabled as well; this holds for calls from code.
    if (!this.disabledKeys().includes(value)) this.writeValue(value);
  }

  /** The form hears of its own values, too. */
  writeValue(value: string | null): void {
    this.selectedOption.set(value);
    this.onChange(value);
    this.onTouched(value);
  }

  registerOnChange(onChange: (value: string | null) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }
}
