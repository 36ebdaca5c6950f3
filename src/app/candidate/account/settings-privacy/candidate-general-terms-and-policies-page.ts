/*
 * Shows two links, one to the general terms and one to the privacy policy, inside the common
 * screen frame. Heading, text and address are handed to each document link as translation keys, so
 * this page holds no address of its own and has no state beyond what BasePage brings. To point a
 * link elsewhere, change the text behind its address key.
 */
import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import { DocumentLink } from '#shared/account/settings/document-link';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** Where the terms and the privacy policy can be read. */
@Component({
  selector: 'brx-candidate-general-terms-and-policies',
  imports: [DocumentLink, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.generalTermsAndPolicies' | translate">
      <brx-document-link
        heading="account.settings.generalterms"
        text="account.settings.readterms"
        address="account.settings.termsurl"
      />
      <brx-document-link
        heading="account.settings.privacypolicy"
        text="account.settings.readprivacy"
        address="account.settings.privacypolicyurl"
      />
    </brx-screen>
  `,
})
export class CandidateGeneralTermsAndPoliciesPage extends BasePage {
  readonly screenName = 'Settings-general-terms-and-policies';
  override readonly route = CandidateRoutes.settingsprivacy;
}
