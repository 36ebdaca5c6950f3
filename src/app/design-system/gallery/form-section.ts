import { Component } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Button } from '../button/button';
import { Checkbox } from '../checkbox/checkbox';
import { Dropdown } from '../dropdown/dropdown';
import { NumberInput } from '../number-input/number-input';
import { FormRadioGroupComponent } from '../radio-group/form-radio-group-component';
import { RichTextInput } from '../rich-text-input/rich-text-input';
import { TextInput } from '../text-input/text-input';
import { Textarea } from '../textarea/textarea';
import { TimeInput } from '../time-input/time-input';
import { Specimen } from './specimen';

@Component({
  selector: 'bxs-form-section',
  imports: [
    Button,
    Checkbox,
    Dropdown,
    FormRadioGroupComponent,
    NumberInput,
    ReactiveFormsModule,
    RichTextInput,
    Specimen,
    TextInput,
    Textarea,
    TimeInput,
  ],
  template: `
    <form [formGroup]="form" (ngSubmit)="showErrors()">
      <bxs-specimen name="Everything is required" stacked>
        <bxs-text-input label="Name" formControlName="name" />
        <tbx-form-rich-text-input formControlName="street" [config]="{ label: 'Street', required: true }" />
        <bxs-dropdown label="Country" noResultsKey="" [options]="countries" formControlName="country" />
        <bxs-number-input label="Years of experience" [max]="60" formControlName="years" />
        <bxs-time-input label="Start" formControlName="start" />
        <bxs-textarea label="Remark" [rows]="3" formControlName="remark" />
        <tbx-form-radio-group formControlName="answer" [config]="answers" />
        <bxs-checkbox text="I agree" formControlName="terms" />
        <bxs-button type="submit" expand="block">Save</bxs-button>
      </bxs-specimen>
    </form>
  `,
})
export class FormSection {
  readonly form = new FormGroup({
    name: new FormControl('', Validators.required),
    street: new FormControl('', Validators.required),
    country: new FormControl(null, Validators.required),
    years: new FormControl(0, [Validators.required, Validators.min(1)]),
    start: new FormControl('', Validators.required),
    remark: new FormControl('', Validators.required),
    answer: new FormControl(null, Validators.required),
    terms: new FormControl(false, Validators.requiredTrue),
  });
  readonly countries = [[{ label: 'België' }, { label: 'Nederland' }]];
  readonly answers = {
    label: 'Did you work?',
    required: true,
    options: [
      { value: 'yes', label: ' Yes' },
      { value: 'no', label: ' No' },
    ],
  };

  showErrors(): void {
    for (const control of Object.values(this.form.controls)) {
      control.markAsTouched();
      control.markAsDirty();
      control.updateValueAndValidity();
    }
  }
}
