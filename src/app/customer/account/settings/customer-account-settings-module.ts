import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CustomerAccountSettingsPage } from './customer-account-settings-page';
import { CustomerForgetMePage } from './customer-forget-me-page';
import { CustomerPasswordPage } from './customer-password-page';
import { NotificationsCustomerPage } from './notifications-customer-page';
import { SettingsCustomerAppLanguagePage } from './settings-customer-app-language-page';
import { TimeRegistrationPreferencePage } from './time-registration-preference-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CustomerAccountSettingsPage },
      { path: 'password', component: CustomerPasswordPage },
      { path: 'notifications', component: NotificationsCustomerPage },
      { path: 'time-registration', component: TimeRegistrationPreferencePage },
      { path: 'applanguage', component: SettingsCustomerAppLanguagePage },
      { path: 'delete-account', component: CustomerForgetMePage },
    ]),
  ],
})
export class CustomerAccountSettingsModule {}
