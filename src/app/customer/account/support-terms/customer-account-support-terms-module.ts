import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CustomerSupportTermsPage } from './customer-support-terms-page';
import { SettingsSupportPage } from './settings-support-page';
import { SettingsTermsPage } from './settings-terms-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CustomerSupportTermsPage },
      { path: 'support', component: SettingsSupportPage },
      { path: 'terms', component: SettingsTermsPage },
    ]),
  ],
})
export class CustomerAccountSupportTermsModule {}
