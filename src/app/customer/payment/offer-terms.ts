import { Component, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Missing } from '#shared/forms/missing';
import { TermsLink } from './terms-link';

/** The terms that every offer depends on, to read and to accept. */
@Component({
  selector: 'brx-offer-terms',
  imports: [Checkbox, Missing, TermsLink, TranslatePipe],
  template: `
    <bxs-checkbox [value]="accepted()" (valueChanged)="accepted.set(!!$event)">
      {{ 'CreateJob.acceptour' | translate }}
      <brx-terms-link />
    </bxs-checkbox>
    <brx-missing [when]="!accepted()">{{ 'CreateJob.missing.terms' | translate }}</brx-missing>
  `,
})
export class OfferTerms {
  readonly accepted = model.required<boolean>();
}
