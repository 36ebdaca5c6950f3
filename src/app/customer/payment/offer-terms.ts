import { Component, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { TermsLink } from './terms-link';

/** Whoever makes an offer accepts the terms, and can read them. */
@Component({
  selector: 'brx-offer-terms',
  imports: [Checkbox, TermsLink, TranslatePipe],
  template: `
    <bxs-checkbox [value]="accepted()" (valueChanged)="accepted.set(!!$event)">
      {{ 'CreateJob.acceptour' | translate }}
      <brx-terms-link />
    </bxs-checkbox>
  `,
})
export class OfferTerms {
  readonly accepted = model.required<boolean>();
}
