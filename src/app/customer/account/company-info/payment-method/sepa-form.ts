import { Component, inject, input, output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, type ValidatorFn, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { isNonEmptyString } from '#core/common/values/values';
import { Trouble } from '#core/errors/trouble';
import { action } from '#core/pages/action';
import { Outdated } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { TextInput } from '#design-system/text-input/text-input';
import { bicValidator, ibanValidator, sharedTextValidator } from '#domain/forms/form-validators';
import { Mandates } from './mandates';

/** Banks print these numbers in groups, the provider wants them in one. */
const tidy = (number: string | null) => (number ?? '').replace(/\s/g, '').toUpperCase();

/** A right number is right while it is still being typed: the press that leaves the field has to count. */
const tidied =
  (check: ValidatorFn): ValidatorFn =>
  ({ value }) =>
    check(new FormControl(tidy(value as string | null)));

/** Lets the payment provider collect money from a bank account. */
@Component({
  selector: 'brx-payment-method-sepa-form',
  imports: [Button, Label, ReactiveFormsModule, TextInput, TranslatePipe],
  template: `
    <bxs-text-input
      autocomplete="name"
      [label]="'tk.customer.paymentMethod.sepaForm.owner.label' | translate"
      [placeholder]="'tk.customer.paymentMethod.sepaForm.owner.placeholder' | translate"
      [formControl]="sepaForm.controls.owner"
    />
    <bxs-text-input
      autocomplete="off"
      [label]="'tk.iban' | translate"
      [placeholder]="'tk.customer.paymentMethod.sepaForm.iban.placeholder' | translate"
      [formControl]="sepaForm.controls.iban"
      (blur)="tidy(sepaForm.controls.iban)"
    >
      <bxs-label
        supporting
        icon="circle-exclamation"
        iconType="thin"
        [status]="sepaForm.controls.iban.hasError('iban') ? 'danger' : 'default'"
      >
        {{ 'tk.customer.paymentMethod.sepaForm.iban.hint' | translate }}
      </bxs-label>
    </bxs-text-input>
    <bxs-text-input
      autocomplete="off"
      [label]="'tk.customer.paymentMethod.sepaForm.bic.label' | translate"
      [placeholder]="'tk.customer.paymentMethod.sepaForm.bic.placeholder' | translate"
      [formControl]="sepaForm.controls.bic"
      (blur)="tidy(sepaForm.controls.bic)"
    >
      <bxs-label
        supporting
        icon="circle-exclamation"
        iconType="thin"
        [status]="sepaForm.controls.bic.hasError('bic') ? 'danger' : 'default'"
      >
        {{ 'tk.customer.paymentMethod.sepaForm.bic.hint' | translate }}
      </bxs-label>
    </bxs-text-input>
    <bxs-button
      expand="block"
      [disabled]="sepaForm.pristine || sepaForm.invalid"
      [loading]="sending()"
      (click)="onMandateCreateSubmit()"
    >
      {{ 'tk.confirm' | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }
  `,
  host: { class: 'card' },
})
export class SepaForm {
  private readonly mandates = inject(Mandates);
  private readonly trouble = inject(Trouble);
  readonly customerId = input.required<number>();
  readonly created = output();
  /** Whether nothing is filled in, each time that changes. */
  readonly sepaFormEmptyEvent = output<boolean>();

  readonly sending = action();
  readonly sepaForm = new FormGroup({
    owner: new FormControl('', {
      nonNullable: true,
      validators: [Validators.required, Validators.maxLength(25_500), sharedTextValidator],
    }),
    iban: new FormControl('', { nonNullable: true, validators: [Validators.required, tidied(ibanValidator)] }),
    bic: new FormControl<string | null>(null, tidied(bicValidator)),
  });
  private isEmpty = true;

  constructor() {
    this.sepaForm.valueChanges.pipe(takeUntilDestroyed()).subscribe((values) => {
      const isEmpty = !Object.values(values).some(isNonEmptyString);
      if (isEmpty !== this.isEmpty) this.sepaFormEmptyEvent.emit(isEmpty);
      this.isEmpty = isEmpty;
    });
  }

  protected tidy(control: FormControl<string | null>): void {
    control.setValue(tidy(control.value));
  }

  onMandateCreateSubmit(): Promise<void> {
    const { owner, iban, bic } = this.sepaForm.getRawValue();
    return this.sending.run(
      () => this.mandates.create(this.customerId(), { owner, iban: tidy(iban), bic: tidy(bic) || null }),
      () => this.created.emit(),
      async (refusal) => {
        await this.trouble.tell(refusal);
        // A colleague's mandate takes the place of the form.
        if (refusal instanceof Outdated) this.created.emit();
      },
    );
  }
}
