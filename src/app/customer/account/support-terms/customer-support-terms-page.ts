import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** Leads to help and to the small print. */
@Component({
  selector: 'brx-customer-support-terms',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'supportandterms.title' | translate">
      <brx-menu-rows [entries]="entries" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class CustomerSupportTermsPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-support&terms';
  override readonly ctrl = inject(CustomerAccountController);
  protected readonly entries: readonly MenuEntry<CustomerRoutes>[] = [
    { icon: 'headset', label: 'settings.support', route: CustomerRoutes.support },
    { id: 'btnTerms', icon: 'file-lines', label: 'settings.terms', route: CustomerRoutes.terms },
  ];

  /** Nothing here shows the customer. */
  protected override async brxGetData(): Promise<void> {}

  protected goTo(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goTo(route);
  }
}
