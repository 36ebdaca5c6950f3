import { Component, DestroyRef, forwardRef, inject, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  type AbstractControl,
  type ControlValueAccessor,
  FormControl,
  NG_VALIDATORS,
  NG_VALUE_ACCESSOR,
  ReactiveFormsModule,
  type ValidationErrors,
  type Validator,
} from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';

const format = /^\d{2}( \d{3}){3}$/;

/** Most people type or paste the digits alone. */
const group = (text: string | null) =>
  text?.replace(/\s/g, '').replace(/^(\d{2})(\d{3})(\d{3})(\d{3})$/, '$1 $2 $3 $4') ?? null;

/** An empty field is the business of the form around it. */
const mustMatchFormat = ({ value }: AbstractControl<string | null>): ValidationErrors | null =>
  !value || format.test(value) ? null : { mustMatchFormat: true };

/** The tax number of somebody who works in Germany. */
@Component({
  selector: 'brx-candidate-tax-id-input',
  imports: [FormErrors, ReactiveFormsModule, TextInput, TranslatePipe],
  template: `
    <bxs-text-input
      id="candidateTaxIdInput"
      type="tel"
      autocomplete="off"
      placeholder="00 000 000 000"
      [label]="'settings.taxinfo.taxid.label' | translate"
      [status]="hasParentFormControlErrors() && wasLeft() ? 'danger' : 'default'"
      [formControl]="taxIdFormControl"
      (blur)="wasLeft.set(true)"
    />
    @if (wasLeft() && isMalformed()) {
      <tbx-form-errors [errors]="['candidatetaxid.mustmatchformat' | translate]" />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }
  `,
  providers: [
    { provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => CandidateTaxIdInput), multi: true },
    { provide: NG_VALIDATORS, useExisting: forwardRef(() => CandidateTaxIdInput), multi: true },
  ],
})
export class CandidateTaxIdInput implements ControlValueAccessor, OnInit, Validator {
  private readonly destroyed = inject(DestroyRef);
  private tellValue: (value: string | null) => void = () => {};
  private tellTouched = () => {};
  private tellValidity = () => {};

  readonly taxIdFormControl = new FormControl<string | null>('', mustMatchFormat);
  readonly hasParentFormControlErrors = signal(false);
  readonly isMalformed = signal(false);
  /** Mistakes show from then on, not while the number is still being typed. */
  protected readonly wasLeft = signal(false);

  ngOnInit(): void {
    this.taxIdFormControl.valueChanges.pipe(takeUntilDestroyed(this.destroyed)).subscribe((value) => {
      const grouped = group(value);
      if (grouped !== value && format.test(grouped ?? '')) return this.taxIdFormControl.setValue(grouped);
      this.tellValue(value);
      this.tellTouched();
      this.tellValidity();
    });
  }

  writeValue(value: string | null): void {
    this.taxIdFormControl.setValue(value);
  }

  registerOnChange(tell: (value: string | null) => void): void {
    this.tellValue = tell;
  }

  registerOnTouched(tell: () => void): void {
    this.tellTouched = tell;
  }

  registerOnValidatorChange(tell: () => void): void {
    this.tellValidity = tell;
  }

  setDisabledState(isDisabled: boolean): void {
    if (isDisabled) this.taxIdFormControl.disable({ emitEvent: false });
    else this.taxIdFormControl.enable({ emitEvent: false });
  }

  validate({ errors }: AbstractControl): ValidationErrors | null {
    const own = mustMatchFormat(this.taxIdFormControl);
    this.hasParentFormControlErrors.set(!!errors);
    this.isMalformed.set(!!own);
    return own;
  }
}
