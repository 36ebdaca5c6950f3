import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '../../../core/common/customer-routes';
import { Row } from '../../../design-system/row/row';
import { CustomerAccountController } from '../../../shared/account/customer-account-controller';
import { CustomerSettingsBasePage } from '../../../shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '../../../shared/frame/screen-frame';

/** Leads to help and to the small print. */
@Component({
  selector: 'brx-customer-support-terms',
  imports: [Row, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'supportandterms.title' | translate">
      <div class="rows">
        <bxs-row [name]="'settings.support' | translate" (open)="goToPage('support')" />
        <bxs-row id="btnTerms" [name]="'settings.terms' | translate" (open)="goToPage('terms')" />
      </div>
    </brx-screen>
  `,
})
export class CustomerSupportTermsPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-support&terms';
  override readonly ctrl = inject(CustomerAccountController);

  /** Nothing here shows the customer. */
  protected override async brxGetData(): Promise<void> {}

  goToPage(page: 'support' | 'terms'): void {
    void this.ctrl.navManager.customer.goTo(CustomerRoutes[page]);
  }
}
