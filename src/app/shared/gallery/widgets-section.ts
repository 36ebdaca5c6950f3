import { JsonPipe } from '@angular/common';
import { Component, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Specimen } from '#design-system/gallery/specimen';
import { ContractTypeFilter } from '../forms/contract-type-filter';
import { NumberPickerComponent } from '../forms/number-picker';
import { PasswordValidationComponent } from '../forms/password-validation';
import { SharedPhoneInput } from '../forms/shared-phone-input';
import { SmsCodeVerifierComponent } from '../forms/sms-code-verifier';

@Component({
  selector: 'brx-widgets-section',
  imports: [
    ContractTypeFilter,
    JsonPipe,
    NumberPickerComponent,
    PasswordValidationComponent,
    ReactiveFormsModule,
    SharedPhoneInput,
    SmsCodeVerifierComponent,
    Specimen,
  ],
  template: `
    <output>{{ last() | json }}</output>
    <bxs-specimen name="Code" stacked>
      <brx-sms-code-verifier [amountOfFields]="5" (changeCode)="last.set($event)" />
    </bxs-specimen>
    <bxs-specimen name="New password" stacked>
      <brx-password-validation headerText="Password" (onPasswordValidation)="last.set($event.isValid)" />
    </bxs-specimen>
    <bxs-specimen name="Phone number" stacked>
      <brx-shared-phone-input (phoneNumberChanged)="last.set($event)" />
    </bxs-specimen>
    <bxs-specimen name="Number of people">
      <brx-nr field="people" [model]="job" [end]="168" (onNrChanged)="last.set($event)" />
    </bxs-specimen>
    <bxs-specimen name="Contract type" stacked>
      <brx-contract-type-filter [formControl]="contractType" />
      <brx-contract-type-filter [disabledKeys]="['Freelance']" />
    </bxs-specimen>
  `,
})
export class WidgetsSection {
  readonly last = signal<unknown>(null);
  readonly job = { people: 3 };
  readonly contractType = new FormControl('Interim');
}
