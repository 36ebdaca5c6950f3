import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Icon } from '#design-system/icon/icon';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** What has to stand where reCAPTCHA works unseen. */
@Component({
  selector: 'brx-recaptcha-terms-and-policy',
  imports: [Icon, TranslatePipe],
  template: `
    <bxs-icon name="circle-info" />
    <span>
      {{ 'recaptcha.legaltext' | translate }}
      <a data-testid="text-privacy-policy" [href]="privacyPolicy" (click)="open($event, privacyPolicy)">{{
        'recaptcha.privacypolicy' | translate
      }}</a>
      {{ 'recaptcha.and' | translate }}
      <a data-testid="text-terms" [href]="terms" (click)="open($event, terms)">{{
        'recaptcha.termsofservice' | translate
      }}</a>
      {{ 'recaptcha.apply' | translate }}
    </span>
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
      font-size: var(--text-s);
      color: var(--ink-soft);
    }

    bxs-icon {
      flex: none;
      margin-top: 2px;
    }

    a {
      color: inherit;
    }
  `,
})
export class RecaptchaTermsAndPolicyComponent {
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);

  protected readonly privacyPolicy = 'https://policies.google.com/privacy';
  protected readonly terms = 'https://policies.google.com/terms';

  protected open(event: Event, url: string): void {
    event.preventDefault();
    void this.openUrlWithLanguageQueryParam(url);
  }

  openUrlWithLanguageQueryParam(url: string): Promise<void> {
    return this.openUrlService.openUrl(`${url}?hl=${this.translateService.getCurrentLanguage()}`);
  }
}
