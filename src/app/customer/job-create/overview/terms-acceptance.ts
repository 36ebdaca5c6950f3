import { Component, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { Missing } from '#shared/forms/missing';

/** Nothing goes out before the customer agrees with it. What else they have to promise is the content. */
@Component({
  selector: 'brx-terms-acceptance',
  imports: [Button, Checkbox, Missing, TranslatePipe],
  template: `
    <section class="card">
      <bxs-checkbox required name="termsAccepted" [value]="accepted()" (valueChanged)="accepted.set(!!$event)">
        {{ 'CreateJob.acceptour' | translate }} {{ 'CreateJob.terms' | translate }}
      </bxs-checkbox>
      <bxs-button class="text-only no-padding" (click)="openTerms()">{{
        'CreateJob.termsLink' | translate
      }}</bxs-button>
      <brx-missing [when]="!accepted()">{{ 'CreateJob.missing.terms' | translate }}</brx-missing>
      <ng-content />
    </section>
  `,
  styles: `
    section {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-3);
    }

    bxs-button {
      justify-self: start;
    }
  `,
})
export class TermsAcceptance {
  private readonly texts = inject(AppTranslateService);
  private readonly urls = inject(OpenUrlService);
  readonly accepted = model(false);

  protected async openTerms(): Promise<void> {
    await this.urls.openUrl(this.texts.translate('settings.termsurl'));
  }
}
