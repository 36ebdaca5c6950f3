import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** The terms inside a sentence, to read. */
@Component({
  selector: 'brx-terms-link',
  imports: [TranslatePipe],
  template: `<button type="button" (click)="openTerms()">{{ 'CreateJob.terms' | translate }}</button>`,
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
export class TermsLink {
  private readonly texts = inject(AppTranslateService);
  private readonly urls = inject(OpenUrlService);

  protected openTerms(): void {
    void this.urls.openUrl(this.texts.translate('settings.termsurl'));
  }
}
