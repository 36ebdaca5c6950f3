import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { BasePage } from '#core/pages/base-page';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { DocumentLink } from '#shared/account/settings/document-link';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** The terms, the privacy statement, and under which numbers the regions know the company. */
@Component({
  selector: 'brx-settings-terms',
  imports: [DocumentLink, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.terms' | translate">
      <brx-document-link text="settings.termstext" address="settings.termsurl" />
      <brx-document-link text="settings.privacytext" address="settings.privacyurl" />
      @if (showErkenningsNr) {
        <p class="soft">
          {{ 'terms.erkenningsnr.VL' | translate }}<br />
          {{ 'terms.erkenningsnr.BR' | translate }}<br />
          {{ 'terms.erkenningsnr.WL' | translate }}
        </p>
      }
    </brx-screen>
  `,
  styles: `
    .soft {
      font-size: var(--text-s);
      text-align: center;
    }
  `,
})
export class SettingsTermsPage extends BasePage {
  readonly screenName = 'sub-setting-customer';
  override readonly route = CustomerRoutes.terms;
  override readonly ctrl = inject(CustomerAccountController);
  protected readonly showErkenningsNr = this.ctrl.customer.country !== Country.Germany;
}
