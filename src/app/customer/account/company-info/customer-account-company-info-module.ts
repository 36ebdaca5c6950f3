import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CompanyAddressPage } from './address/company-address-page';
import { SettingsCompanyPage } from './company/settings-company-page';
import { SettingsDescriptionPage } from './description/settings-description-page';
import { SettingsInvoicesPage } from './invoices/settings-invoices-page';
import { SettingsCreateSfxPage } from './job-sheets/settings-create-sfx-page';
import { CustomerCompanyInfoPage } from './menu/customer-company-info-page';
import { OpeningHoursPage } from './opening-hours/opening-hours-page';
import { PaymentMethodPage } from './payment-method/payment-method-page';
import { AccountCompanyPicturePage } from './pictures/account-company-picture-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CustomerCompanyInfoPage },
      { path: 'company', component: SettingsCompanyPage },
      { path: 'pictures', component: AccountCompanyPicturePage },
      { path: 'description', component: SettingsDescriptionPage },
      { path: 'invoices', component: SettingsInvoicesPage },
      { path: 'create-sfx', component: SettingsCreateSfxPage },
      { path: 'openinghours', component: OpeningHoursPage },
      { path: 'address', component: CompanyAddressPage },
      { path: 'payment-method', component: PaymentMethodPage },
      {
        path: 'functions/subfunction-defaults',
        loadComponent: () =>
          import('./contract-defaults/default-job-sheets/settings-subfunction-defaults-page').then(
            (m) => m.SettingsSubfunctionDefaultsPage,
          ),
      },
      {
        path: 'functions',
        loadChildren: () =>
          import('./contract-defaults/contract-defaults-module').then((m) => m.ContractDefaultsModule),
      },
    ]),
  ],
})
export class CustomerAccountCompanyInfoModule {}
