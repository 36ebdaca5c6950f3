import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import { CustomerFreelanceFinanceService } from '#domain/finance/customer-freelance-finance-service';
import { customerPageFlags, CustomerProfileSection, type PageFlags } from '#domain/profile/missing-flags';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { type MenuEntry, MenuRows } from '#shared/account/menu-rows';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { companyMenu } from './company-menu';

/** All that a company tells of itself, and where something is missing. */
@Component({
  selector: 'brx-customer-companyinfo',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'company.mainsectiontitle' | translate">
      <brx-menu-rows [entries]="entries()" [missing]="missingCompanyInfoGroup()" (choose)="goToRoute($event)" />
    </brx-screen>
  `,
})
export class CustomerCompanyInfoPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-companyinfo';
  override readonly route = CustomerRoutes.companyinfomain;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly customerFreelanceFinanceService = inject(CustomerFreelanceFinanceService);

  readonly entries = signal<readonly MenuEntry<CustomerRoutes>[]>([]);
  readonly missingCompanyInfoGroup = signal<PageFlags>({});

  protected override async brxGetData(): Promise<void> {
    const { id } = this.activeUser;
    const [finances] = await Promise.all([
      quietly(this.customerFreelanceFinanceService.getCustomerFreelanceFinanceState(id)),
      super.brxGetData(),
    ]);
    // The customer comes with the status of the profile, unless that could not be read.
    const { customerProfile } = this.customer;
    if (customerProfile)
      this.missingCompanyInfoGroup.set(customerPageFlags(customerProfile, CustomerProfileSection.companyInformation));
    this.entries.set(
      companyMenu(this.customer, {
        showJobSheets: customerProfile?.interim.hasIntention ?? true,
        showInvoices: this.showInvoices(),
        showPaymentMethod: !!customerProfile?.freelance?.hasIntention && !!finances?.isValidPaymentAccount,
      }),
    );
  }

  showInvoices(): boolean {
    const { showinvoices, country } = this.customer;
    const isElsewhere = country === Country.France || country === Country.Germany;
    return !!this.features['cusinvoices'] && !!showinvoices && !isElsewhere;
  }

  goToRoute(route: CustomerRoutes): void {
    void this.ctrl.navManager.customer.goTo(route);
  }
}
