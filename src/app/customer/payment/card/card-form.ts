import { Component, computed, input, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Label } from '#design-system/label/label';
import { TextInput } from '#design-system/text-input/text-input';
import { isFieldOk, type PaymentCard, type PaymentCardForm } from './payment-card';

interface CardField {
  readonly name: keyof PaymentCard;
  readonly autocomplete: string;
  readonly type: 'text' | 'tel';
  readonly placeholder: string;
}

const code: CardField = { name: 'cvc', autocomplete: 'cc-csc', type: 'tel', placeholder: '123' };
const fields: readonly CardField[] = [
  { name: 'number', autocomplete: 'cc-number', type: 'tel', placeholder: '1234 1234 1234 1234' },
  { name: 'name', autocomplete: 'cc-name', type: 'text', placeholder: '' },
  { name: 'expiry', autocomplete: 'cc-exp', type: 'text', placeholder: '04/28' },
  code,
];

/** The card with which a customer pays: a new one, or the code of one that is known. */
@Component({
  selector: 'brx-card-form',
  imports: [Label, ReactiveFormsModule, TextInput, TranslatePipe],
  template: `
    @for (field of shown(); track field.name) {
      <bxs-text-input
        [class]="field.name"
        [label]="'payment.card.' + field.name | translate"
        [type]="field.type"
        [autocomplete]="field.autocomplete"
        [placeholder]="field.placeholder"
        [status]="isWrong(field.name) ? 'danger' : 'default'"
        [formControl]="form().controls[field.name]"
        (blur)="leave(field.name)"
      >
        @if (isWrong(field.name)) {
          <bxs-label supporting role="alert" icon="circle-exclamation" status="danger">
            {{ 'payment.card.wrong.' + field.name | translate }}
          </bxs-label>
        }
      </bxs-text-input>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(min(100%, 8rem), 1fr));
      gap: var(--space-3);
    }

    .number,
    .name {
      grid-column: 1 / -1;
    }
  `,
})
export class CardForm {
  readonly form = input.required<PaymentCardForm>();
  readonly isNew = input(true);

  protected readonly shown = computed(() => (this.isNew() ? fields : [code]));
  private readonly left = signal<ReadonlySet<keyof PaymentCard>>(new Set());

  /** Nobody is told of a mistake before they have finished. */
  protected isWrong(field: keyof PaymentCard): boolean {
    return this.left().has(field) && !isFieldOk(this.form().getRawValue(), field);
  }

  protected leave(field: keyof PaymentCard): void {
    if (this.form().controls[field].value) this.left.update((left) => new Set(left).add(field));
  }
}
