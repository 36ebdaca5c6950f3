import { Component, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '../../core/texts/app-translate-service';
import { Checkbox } from '../../design-system/checkbox/checkbox';
import { OpenUrlService } from '../../shared/phone/open-url-service';

/** Whoever makes an offer accepts the terms, and can read them. */
@Component({
  selector: 'brx-offer-terms',
  imports: [Checkbox, TranslatePipe],
  template: `
    <bxs-checkbox [value]="accepted()" (valueChanged)="accepted.set(!!$event)">
      {{ 'CreateJob.acceptour' | translate }}
      <button type="button" (click)="openTerms()">{{ 'CreateJob.terms' | translate }}</button>
    </bxs-checkbox>
  `,
  styles: `
    button {
      padding: 0;
      color: inherit;
      font: inherit;
      text-decoration: underline;
      cursor: pointer;
      background: none;
      border: 0;
    }
  `,
})
export class OfferTerms {
  private readonly texts = inject(AppTranslateService);
  private readonly urls = inject(OpenUrlService);
  readonly accepted = model.required<boolean>();

  protected openTerms(): void {
    void this.urls.openUrl(this.texts.translate('settings.termsurl'));
  }
}
